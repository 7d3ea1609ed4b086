/*
 * Draws the buttons below the child's card. Android gets one plain button for the details;
 * elsewhere the Apple Wallet button and a look-alike stand side by side. Both of those sit in an
 * AspectRatio that turns its measured width into a height, so two columns of equal width come out
 * equally high.
 */
import {useEffectEvent, useLayoutEffect, useRef, useState, type ReactNode} from 'react'
import type {View} from 'react-native'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {colors} from '@/design-system/theme/colors'
import {metrics} from '@/design-system/theme/metrics'
import {measureWithin} from '@/platform/measure'
import {AddToAppleWalletButton} from '../phone-wallet/AddToAppleWalletButton'

const BUTTON_HEIGHT = 48
const APPLE_BUTTON_ASPECT_RATIO = [15, 4] as const
const APPLE_BUTTON_BORDER_RADIUS = 12

interface AspectRatioProps {
  /** Width to height. */
  ratio: readonly [number, number]
  /**
   * Left out, the height grows with the width without end.
   */
  maxHeight?: number
  children: ReactNode
}

/** As high as its own width allows. */
const AspectRatio = ({ratio: [across, down], maxHeight = Infinity, children}: AspectRatioProps) => {
  const box = useRef<View>(null)
  // Zero until the first measurement, so the box takes up no height before its width is known.
  const [height, setHeight] = useState(0)
  // Rounds down, then caps. With 15 to 4 and a cap of 48, a width of 160 gives 42 (42.67 rounded
  // down), and 200 gives 48 instead of 53. The cap is reached at a width of 180.
  const fit = (width: number) => setHeight(Math.min(Math.floor((width * down) / across), maxHeight))
  // An effect event may be called from the effect below without being one of its dependencies, so
  // the measuring stays a single run on mount.
  const fitAtOnce = useEffectEvent((_left: number, _top: number, width: number) => fit(width))
  // Before anything is drawn: what stands below must not jump.
  useLayoutEffect(() => {
    if (box.current) measureWithin(box.current, box.current, fitAtOnce)
  }, [])
  // The effect measures once; onLayout follows later changes of the width, such as a turned phone.
  // Setting the height it already has causes no further change.
  return (
    <Box ref={box} height={height} onLayout={({nativeEvent}) => fit(nativeEvent.layout.width)}>
      {children}
    </Box>
  )
}

/** Stands beside the wallet's own button and looks like it. */
const WalletButton = ({label, children, ...press}: TouchableBoxProps & {label?: string}) => (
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

/** What a child can do with the card: see its details, and add it to the phone's wallet where there is one. */
export const CardButtons = ({onSeeDetails}: {onSeeDetails: () => void}) => {
  const {t} = useTranslation('childWallet')
  const label = t('seeCardDetailsBtn')
  // Leaves before the wallet button is reached, so AddToAppleWalletButton is never rendered on
  // Android.
  if (metrics.isAndroid) {
    return <ZuntoButton label={label} onPress={onSeeDetails} style={{width: '75%', alignSelf: 'center'}} />
  }
  // One shape for both columns: changing it for one alone would make the buttons differ in height.
  const shape = {ratio: APPLE_BUTTON_ASPECT_RATIO, maxHeight: BUTTON_HEIGHT}
  return (
    <Box flexDirection="row" gap={10}>
      <Box flex={1}>
        <AspectRatio {...shape}>
          <AddToAppleWalletButton />
        </AspectRatio>
      </Box>
      <Box flex={1}>
        <AspectRatio {...shape}>
          <WalletButton label={label} onPress={onSeeDetails} />
        </AspectRatio>
      </Box>
    </Box>
  )
}
