export {ModalContext} from './RouteModalContext'
export {ModalScreen} from './ModalScreen'
export * from './useModal'
