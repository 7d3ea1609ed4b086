export * from './BottomSheetContext'
export {BottomSheetProvider} from './BottomSheetProvider'
