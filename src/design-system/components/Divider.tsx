/*
 * A full-width line, one unit high, whose defaults callers can override.
 */
import {Box, type BoxProps} from './Box'

export const Divider = (props: BoxProps) => (
  <Box height={1} width="100%" backgroundColor="black20" {...props} />
)
