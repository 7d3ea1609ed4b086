import {metrics} from '../theme/metrics'
import {Box, type BoxProps} from './Box'

interface PaddingViewProps extends Omit<BoxProps, 'children'> {
  /** In steps of 10 pixels. */
  factor: number
  type?: 'vertical' | 'horizontal'
}

/** The gap between stacked elements. */
export const PaddingView = ({factor, type = 'vertical', ...box}: PaddingViewProps) => {
  const gap = metrics.spacing(factor)
  return <Box {...(type === 'vertical' ? {pt: gap} : {pr: gap})} {...box} />
}
