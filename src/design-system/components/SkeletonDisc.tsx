import {useState} from 'react'
import {Box, type BoxProps} from './Box'

/** Stands for a picture that is still loading: a disc as large as fits. */
export const SkeletonDisc = (props: Omit<BoxProps, 'children' | 'backgroundColor'>) => {
  const [size, setSize] = useState(0)
  return (
    <Box
      {...props}
      alignItems="center"
      justifyContent="center"
      onLayout={({nativeEvent: {layout}}) => setSize(Math.min(layout.width, layout.height))}
    >
      {size > 0 ? <Box width={size} height={size} borderRadius={size} backgroundColor="skeleton" /> : null}
    </Box>
  )
}
