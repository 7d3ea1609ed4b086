/*
 * Gives a browser the refresh control that it lacks, wrapped around the list that it receives as
 * its child. `usePull` supplies the state of the pull and of the button, and this component draws
 * either the spinner or the button from it. The spinner takes precedence: while it shows, the
 * button is unseen and out of the layout, but stays mounted.
 */
import {cloneElement} from 'react'
import type {ReactElement} from 'react'
import {ActivityIndicator, Pressable, StyleSheet, View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import type {PullToRefreshProps} from './types'
import {usePull} from './usePull'

const Arrow = ({color}: {color: string}) => (
  <svg
    width={20}
    height={20}
    viewBox="0 0 20 20"
    fill="none"
    stroke={color}
    strokeWidth={2.5}
    strokeLinecap="round"
  >
    <path d="M17 10a7 7 0 1 1-2.05-4.95L17 7" />
    <path d="M17 2.5V7h-4.5" strokeLinejoin="round" />
  </svg>
)

/**
 * A finger pulls the list down. A mouse finds a button after turning its wheel beyond the top,
 * a keyboard finds the same button with Tab.
 */
export function PullToRefresh({
  refreshing,
  onRefresh,
  tintColor = '#1a1a1a',
  label = 'Refresh',
  style,
  children,
}: PullToRefreshProps) {
  // `setFocused` is told true only when the focus matches `:focus-visible`, so a focus for which
  // the browser shows no ring, as after a click, doesn't count.
  const {area, distance, isTurning, ask, isButtonShown, hideButton, setFocused} = usePull(
    onRefresh,
    refreshing,
  )
  // The scroll view puts its own style on this control. That style goes to the surrounding area,
  // and the list gets one that makes it fill the area and scroll inside it.
  const list = children as ReactElement<{style?: StyleProp<ViewStyle>}> | undefined
  // Until the spinner turns, it follows `distance`: at 0.5 it is half opaque with its top at 0,
  // and at 1 it is opaque at 8, the `top` of its resting style, so it doesn't jump when it starts
  // turning.
  const isPulled = isTurning || distance > 0
  return (
    <View ref={area} style={[style, styles.area]}>
      <View pointerEvents="box-none" style={styles.top}>
        {isPulled ? (
          <View
            role="progressbar"
            aria-label={label}
            style={[styles.spinner, !isTurning && {opacity: distance, top: distance * 16 - 8}]}
          >
            <ActivityIndicator animating={isTurning} hidesWhenStopped={false} color={tintColor} />
          </View>
        ) : null}
        <Pressable
          role="button"
          aria-label={label}
          onFocus={({target}) => setFocused((target as unknown as Element).matches(':focus-visible'))}
          onBlur={() => setFocused(false)}
          onPress={() => {
            hideButton()
            ask()
          }}
          style={[
            styles.button,
            isPulled && styles.behind,
            isButtonShown && !isPulled ? null : styles.unseen,
          ]}
        >
          <Arrow color={tintColor} />
        </Pressable>
      </View>
      {list ? cloneElement(list, {style: styles.list}) : null}
    </View>
  )
}

const floating = {
  borderRadius: 20,
  backgroundColor: 'white',
  boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)',
} as const

/**
 * `unseen` hides the button by opacity instead of removing it, because Tab must still reach it.
 * `behind` takes it out of the flow, so that it needs no room beside the spinner.
 */
const styles = StyleSheet.create({
  // The button lies above the title that a long list keeps at its top, beside this area.
  area: {overflow: 'hidden', zIndex: 'auto' as unknown as number, transform: 'none'},
  top: {position: 'absolute', top: 0, left: 0, right: 0, zIndex: 3, alignItems: 'center'},
  spinner: {...floating, top: 8, padding: 8},
  button: {...floating, borderRadius: 22, top: 8, padding: 12},
  behind: {position: 'absolute'},
  unseen: {opacity: 0, pointerEvents: 'none'},
  list: {flexGrow: 1, flexShrink: 1, overflowX: 'hidden', overflowY: 'auto'} as ViewStyle,
})
