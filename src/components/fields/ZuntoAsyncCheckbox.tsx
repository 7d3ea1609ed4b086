import type {ReactNode, Ref} from 'react'
import {StyleSheet, View} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Spinner} from '@/design-system/components/Spinner'
import {useLoadingCycle} from '@/design-system/components/useLoadingCycle'
import {ZuntoCheckbox} from './ZuntoCheckbox'

export interface ZuntoAsyncCheckboxProps {
  isChecked: boolean
  onPress: () => void
  /** The change runs: a spinner takes the box's place until its ending has played. */
  isLoading?: boolean
  hasError?: boolean
  /** Can't be ticked for a moment, and looks as before. */
  isResting?: boolean
  onLoadingFinish?: () => void
  accessibilityLabel?: string
  box?: Ref<View>
  /** Stands beside the box and may be pressed by itself. */
  children: ReactNode
}

/** A box to tick whose change has to reach the server first. */
export const ZuntoAsyncCheckbox = ({
  isChecked,
  onPress,
  isLoading = false,
  hasError = false,
  isResting = false,
  onLoadingFinish,
  accessibilityLabel = 'Done',
  box,
  children,
}: ZuntoAsyncCheckboxProps) => {
  const {isBusy, finish} = useLoadingCycle(isLoading, onLoadingFinish)
  return (
    <Box flexDirection="row" alignItems="center" width="100%">
      <View style={styles.place}>
        {/* It stays while it is busy, and keeps the focus. */}
        <ZuntoCheckbox
          ref={box}
          accessibilityLabel={accessibilityLabel}
          isChecked={isChecked}
          aria-busy={isBusy || isResting}
          disabled={isBusy || isResting}
          onPress={onPress}
          hitSlop={12}
          checkBoxStyles={[styles.box, isBusy && styles.away]}
        />
        {isBusy ? (
          <Spinner
            size={30}
            variant="secondary"
            isLoading={isLoading}
            isFailed={hasError}
            onLoadingFinish={finish}
            style={styles.spinner}
          />
        ) : null}
      </View>
      <Box flex={1}>{children}</Box>
    </Box>
  )
}

const styles = StyleSheet.create({
  place: {width: 36, height: 50, justifyContent: 'center'},
  box: {marginHorizontal: 0},
  away: {opacity: 0},
  /** Around the middle of the box. */
  spinner: {position: 'absolute', left: -5, pointerEvents: 'none'},
})
