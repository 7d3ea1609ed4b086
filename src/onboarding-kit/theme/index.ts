export {fontFaces as fonts} from '@/design-system/theme/fonts'
export {metrics} from '@/design-system/theme/metrics'
export {baseTheme as theme, colors} from '@/design-system/theme/baseTheme'
