/*
 * Wraps children in a View with the same margin and padding on all sides, or on one axis only.
 */
import {View, type ViewProps} from 'react-native'

interface SpacingProps extends ViewProps {
  margin?: number
  padding?: number
  /** Only on the left and right. */
  isHorizontal?: boolean
  /** Only above and below. */
  isVertical?: boolean
}

/**
 * Each flag clears the other axis, so setting both leaves no spacing at all. The caller's style
 * comes last and can override the result.
 */
export const Spacing = ({
  margin = 0,
  padding = 0,
  isHorizontal = false,
  isVertical = false,
  style,
  ...view
}: SpacingProps) => (
  <View
    {...view}
    style={[
      {
        marginVertical: isHorizontal ? 0 : margin,
        paddingVertical: isHorizontal ? 0 : padding,
        marginHorizontal: isVertical ? 0 : margin,
        paddingHorizontal: isVertical ? 0 : padding,
      },
      style,
    ]}
  />
)
