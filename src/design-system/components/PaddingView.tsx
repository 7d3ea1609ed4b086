import {View, type ViewProps} from 'react-native'
import {metrics} from '../theme/metrics'

interface PaddingViewProps extends ViewProps {
  /** In steps of 10 pixels. */
  factor: number
  type?: 'vertical' | 'horizontal'
}

/** The gap between stacked elements. */
export const PaddingView = ({factor, type = 'vertical', style, ...view}: PaddingViewProps) => {
  const gap = metrics.spacing(factor)
  return <View {...view} style={[type === 'vertical' ? {paddingTop: gap} : {paddingRight: gap}, style]} />
}
