import {Svg, type SvgProps} from '@/design-system/components/Svg'

/** A vector drawing in a box of the older kit; both kits draw from one registry. */
export const SvgBox = (props: SvgProps) => <Svg {...props} />
