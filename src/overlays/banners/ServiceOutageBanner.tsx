/*
 * Slides a banner in from the top of the screen while the store holds an outage or a message is
 * passed in. A change of active or expanded starts a movement, and its arrival sets the text. Once
 * the whole message stands there, a timer turns expanded off, which starts the next movement, to
 * the title. A tap and a finished fetch steer the banner by way of expanded too.
 */
import {useEffect, useRef, useState, useEffectEvent} from 'react'
import {Animated, Pressable, StyleSheet, View} from 'react-native'
import {useReturnToApp} from '@/core/hooks/useReturnToApp'
import {Text} from '@/design-system/components/Text'
import {metrics} from '@/design-system/theme/metrics'
import {theme, type ColorName} from '@/design-system/theme/theme'
import {runAfterInteractions} from '@/platform/interactions'
import {colourClockBand} from '../clockBand'
import {useNativeDriver} from '@/platform/nativeDriver'
import {getAppConfig} from '@/store/appConfig/actions'
import {getServiceOutage} from '@/store/appConfig/selectors'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {LiveRegion} from '@/design-system/components/LiveRegion'

/** Fetches the server's configuration again at every return to the application. */
const useGetAppConfigOnOpen = (onFetched: () => void) => {
  const dispatch = useAppDispatch()
  useReturnToApp(() => void dispatch(getAppConfig()).then(onFetched))
}

const SERVICE_OUTAGE_OPEN_TEXT = 'Service Outage'
const SERVICE_OUTAGE_EXPAND_DURATION = 5000

/** What the outage banner says, and whether it shows the whole message or only its title. */
const useServiceOutageMessage = (titleOverride: string | undefined, messageOverride: string | undefined) => {
  const outage = useAppSelector(getServiceOutage)
  const [expanded, setExpanded] = useState(true)
  const [message, setMessage] = useState('')
  const collapse = useRef<ReturnType<typeof setTimeout>>(undefined)

  useEffect(() => () => clearTimeout(collapse.current), [])

  // A message that is passed in goes before the store's outage, for active as well as for the
  // text.
  return {
    active: Boolean(messageOverride ?? outage),
    expanded,
    message,
    expand: () => setExpanded(true),
    toggleExpanded: () => setExpanded((isExpanded) => !isExpanded),
    clearMessage: () => {
      // A timer left over from the last expansion would otherwise fold the banner during or after
      // a movement that it knows nothing of.
      clearTimeout(collapse.current)
      setMessage('')
    },
    openMessage: () => setMessage(titleOverride ?? SERVICE_OUTAGE_OPEN_TEXT),
    expandMessage: () => {
      setMessage(messageOverride ?? outage?.message ?? '')
      clearTimeout(collapse.current)
      // Counted from the arrival and not from the start of the slide, so the message can be read
      // for the full five seconds.
      collapse.current = setTimeout(() => setExpanded(false), SERVICE_OUTAGE_EXPAND_DURATION)
    },
  }
}

const SERVICE_OUTAGE_PADDING_TOP = metrics.statusBarHeight
const SERVICE_OUTAGE_HEIGHT = SERVICE_OUTAGE_PADDING_TOP + 80
const SERVICE_OUTAGE_COLLAPSE_VALUE = -SERVICE_OUTAGE_HEIGHT
/**
 * With a status bar of 20 the banner is 100 high: at -100 it is out of sight, and at -50 the lower
 * 50 remain, which is the status bar and the 30 of the strip.
 */
const SERVICE_OUTAGE_OPEN_VALUE = -50
const SERVICE_OUTAGE_EXPAND_VALUE = 0

const moveTo = (toValue: number): Animated.TimingAnimationConfig => ({
  toValue,
  duration: 250,
  useNativeDriver,
})
const SERVICE_OUTAGE_COLLAPSE_OPTIONS = moveTo(SERVICE_OUTAGE_COLLAPSE_VALUE)
const SERVICE_OUTAGE_OPEN_OPTIONS = moveTo(SERVICE_OUTAGE_OPEN_VALUE)
const SERVICE_OUTAGE_EXPAND_OPTIONS = moveTo(SERVICE_OUTAGE_EXPAND_VALUE)

type ServiceOutageBannerProps = {
  title?: string
  message?: string
  textColor?: ColorName
  backgroundColor?: ColorName
}

/** An outage that the back end declares: its message for a while, then its title, and the message on a tap. */
export const ServiceOutageBanner = ({
  title,
  message: messageOverride,
  textColor = 'white',
  backgroundColor = 'errorRed',
}: ServiceOutageBannerProps) => {
  const outage = useServiceOutageMessage(title, messageOverride)
  const {active, expanded, message} = outage
  const [offset] = useState(() => new Animated.Value(SERVICE_OUTAGE_COLLAPSE_VALUE))
  /** From the moment in which it comes until it has gone; only then it's there, and the application makes room. */
  const [isShown, setIsShown] = useState(false)
  // Every return that ends in a fetch unfolds the message again, even if a tap or the timer had
  // folded it.
  useGetAppConfigOnOpen(outage.expand)
  const colour = theme.colors[backgroundColor]
  // What colourClockBand returns goes to React as the cleanup, which runs when the banner goes or
  // its colour changes.
  useEffect(() => (isShown ? colourClockBand(colour) : undefined), [isShown, colour])

  // A movement that is stopped halfway ends with finished false, so its onArrived is dropped and
  // can't put an outdated text on the banner. The text is emptied while the banner travels and
  // filled in only on arrival.
  const start = (options: Animated.TimingAnimationConfig, onArrived?: () => void) => {
    offset.stopAnimation()
    Animated.timing(offset, options).start(({finished}) => finished && onArrived?.())
    outage.clearMessage()
  }
  // Reads the values of the latest render without being a dependency, so a new title or message
  // alone starts no movement.
  const move = useEffectEvent(() => {
    // The banner stays mounted until it has slid out; removed at once, it would vanish without a
    // movement.
    if (!active) return start(SERVICE_OUTAGE_COLLAPSE_OPTIONS, () => setIsShown(false))
    setIsShown(true)
    if (expanded) start(SERVICE_OUTAGE_EXPAND_OPTIONS, outage.expandMessage)
    else start(SERVICE_OUTAGE_OPEN_OPTIONS, outage.openMessage)
  })
  // A change that comes before the interactions have ended cancels the waiting movement, so only
  // the latest state is acted on.
  useEffect(() => runAfterInteractions(() => move()).cancel, [active, expanded])

  return (
    <>
      {isShown && (
        <Animated.View style={[styles.banner, {backgroundColor: colour, transform: [{translateY: offset}]}]}>
          <LiveRegion style={styles.fill} announcement={message}>
            {active && (
              <Pressable
                style={styles.touchable}
                accessibilityRole="button"
                aria-expanded={expanded}
                onPress={outage.toggleExpanded}
              >
                <Text variant="body2" color={textColor} textAlign="center" mx={20} my={10}>
                  {message}
                </Text>
              </Pressable>
            )}
          </LiveRegion>
        </Animated.View>
      )}
      {isShown && active && <View style={styles.strip} />}
    </>
  )
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 0,
    width: '100%',
    // A long message makes it higher.
    minHeight: SERVICE_OUTAGE_HEIGHT,
    paddingTop: SERVICE_OUTAGE_PADDING_TOP,
    zIndex: 1,
  },
  fill: {flexGrow: 1},
  touchable: {flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end'},
  strip: {height: 30, backgroundColor: theme.colors.zuntoYellow},
})
