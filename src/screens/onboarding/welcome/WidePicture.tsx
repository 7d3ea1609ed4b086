import {useSafeAreaFrame} from 'react-native-safe-area-context'
import {Svg, type SvgName} from '@/design-system/components/Svg'
import {useScreenWidth} from '@/design-system/theme/metrics'

interface WidePictureProps {
  source: SvgName
  /** Width to height. */
  ratio: number
  /** How much of the screen's height it may take. */
  share: number
}

/** Reaches from edge to edge. On a short phone it's smaller, and its land goes on at both sides. */
export const WidePicture = ({source, ratio, share}: WidePictureProps) => {
  const width = useScreenWidth()
  const {height} = useSafeAreaFrame()
  return <Svg source={source} width={width} height={Math.min(width / ratio, height * share)} aria-hidden />
}
