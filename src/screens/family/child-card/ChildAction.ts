import type {ImageName} from '@/design-system/components/Image'
import type {SvgName} from '@/design-system/components/Svg'

/** One button of a child's card. */
export interface ChildAction {
  label: string
  /** Drawn instead of a picture when present. */
  svg?: SvgName
  icon?: ImageName
  onPress: () => void
  disabled?: boolean
  /** Told on a press in place of the action. */
  disabledReason?: string
  hasUpdate?: boolean
}
