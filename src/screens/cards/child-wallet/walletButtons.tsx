import {useState, type ReactNode} from 'react'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'
import {colors} from '@/design-system/theme/colors'

export const BUTTON_HEIGHT = 48
export const APPLE_BUTTON_ASPECT_RATIO = [15, 4] as const
const APPLE_BUTTON_BORDER_RADIUS = 12

interface AspectRatioProps {
  /** Width to height. */
  ratio: readonly [number, number]
  maxHeight?: number
  children: ReactNode
}

/** As high as its own width allows. */
export const AspectRatio = ({ratio: [across, down], maxHeight = Infinity, children}: AspectRatioProps) => {
  const [height, setHeight] = useState(0)
  return (
    <Box
      height={height}
      onLayout={({nativeEvent}) =>
        setHeight(Math.min(Math.floor((nativeEvent.layout.width * down) / across), maxHeight))
      }
    >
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
