/*
 * Building blocks for buttons that stand beside Apple's wallet button: a box that derives its
 * height from its measured width, and a black button to put inside. The exported height and ratio
 * are meant to go into AspectRatio as props, since it has no ratio of its own and no cap by
 * default.
 */
import {useEffectEvent, useLayoutEffect, useRef, useState, type ReactNode} from 'react'
import type {View} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'
import {colors} from '@/design-system/theme/colors'
import {measureWithin} from '@/platform/measure'

export const BUTTON_HEIGHT = 48
export const APPLE_BUTTON_ASPECT_RATIO = [15, 4] as const
const APPLE_BUTTON_BORDER_RADIUS = 12

interface AspectRatioProps {
  /** Width to height. */
  ratio: readonly [number, number]
  /**
   * Infinity stands in when it is left out, so the ratio alone decides.
   */
  maxHeight?: number
  children: ReactNode
}

/** As high as its own width allows. */
export const AspectRatio = ({ratio: [across, down], maxHeight = Infinity, children}: AspectRatioProps) => {
  const box = useRef<View>(null)
  // Nothing has been measured yet, so the box begins without height.
  const [height, setHeight] = useState(0)
  // For 15 to 4 capped at 48, a width of 150 gives 40, and 300 gives 48 instead of 80.
  const fit = (width: number) => setHeight(Math.min(Math.floor((width * down) / across), maxHeight))
  // Lets the mount effect reach the current `fit` while its dependency list stays empty.
  const fitAtOnce = useEffectEvent((_left: number, _top: number, width: number) => fit(width))
  // Before anything is drawn: what stands below must not jump.
  useLayoutEffect(() => {
    if (box.current) measureWithin(box.current, box.current, fitAtOnce)
  }, [])
  // Later changes of width arrive through onLayout, as the effect doesn't run again.
  return (
    <Box ref={box} height={height} onLayout={({nativeEvent}) => fit(nativeEvent.layout.width)}>
      {children}
    </Box>
  )
}

/** Stands beside the wallet's own button and looks like it. */
export const WalletButton = ({label, children, ...press}: TouchableBoxProps & {label?: string}) => (
  <TouchableBox
    flex={1}
    flexDirection="row"
    height={BUTTON_HEIGHT}
    borderRadius={APPLE_BUTTON_BORDER_RADIUS}
    alignItems="center"
    justifyContent="center"
    backgroundColor={colors.addToApplePayBlack}
    {...press}
  >
    {label ? (
      <Text fontFamily="bold" fontSize={14} color="white" textAlign="center">
        {label}
      </Text>
    ) : null}
    {children}
  </TouchableBox>
)
