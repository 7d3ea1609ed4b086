export * from '@/design-system/components/Box'
export {StyledBoxCss as BoxStyle} from '@/design-system/components/Box'
export * from '@/design-system/components/ReanimatedBox'
export * from '@/design-system/components/TouchableBox'
