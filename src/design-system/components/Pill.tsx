/*
 * Draws a short label on a rounded background that is never wider than its parent, and swaps that
 * background for the skeleton colour while loading.
 */
import type {ReactNode} from 'react'
import {useIsSkeletonLoading} from '../skeleton/SkeletonArea'
import type {Color} from '../theme/theme'
import {Box, type BoxProps} from './Box'
import {Label} from './Label'

interface PillProps extends BoxProps {
  children?: ReactNode
  color?: Color
}

/** A small round label. */
export const Pill = ({children, color = 'white', backgroundColor = 'confirmGreen', ...box}: PillProps) => {
  // `backgroundColor` is taken out of `box`, so the later spread can't undo the loading colour.
  const isLoading = useIsSkeletonLoading()
  return (
    <Box
      backgroundColor={isLoading ? 'skeleton' : backgroundColor}
      px={10}
      py={5}
      borderRadius={20}
      maxWidth="100%"
      {...box}
    >
      <Label variant="tiny-bold" textAlign="center" color={color}>
        {children}
      </Label>
    </Box>
  )
}
