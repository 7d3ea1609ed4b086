import {useEffect, useState, useEffectEvent, useRef} from 'react'
import {
  Animated,
  Easing,
  useWindowDimensions,
  Pressable,
  StyleSheet,
  type BlurEvent,
  type FocusEvent,
  type TextInput as NativeTextInput,
} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {noOutline} from '@/design-system/style/noOutline'
import {fontFaces} from '@/design-system/theme/fonts'
import {theme} from '@/design-system/theme/theme'
import {LiveRegion, useSpokenError} from '@/design-system/components/LiveRegion'
import {useEased} from '@/platform/layoutAnimation/useEased'
import {Input, type InputProps} from '../atoms/Input'
import {SvgBox} from '../atoms/SvgBox'

const FLOATED = {offset: 12, size: 12}

/** A field's label lies in the empty field and floats above what is typed. */
const useFloatingLabelStyle = (isFloated: boolean) => {
  const {fontScale} = useWindowDimensions()
  const restingOffset = 12 + (19 * fontScale) / 2
  const target = isFloated ? FLOATED : {offset: restingOffset, size: 14}
  const [offset] = useState(() => new Animated.Value(target.offset))
  const [size] = useState(() => new Animated.Value(target.size))

  useEffect(() => {
    const move = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, {
        toValue,
        duration: 150,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: false,
      })
    Animated.parallel([move(offset, target.offset), move(size, target.size)]).start()
  }, [target.offset, target.size, offset, size])

  return {transform: [{translateY: offset}], fontSize: size}
}

/**
 * A field's own text. Its owner hears of all that a person does to it, but not of the texts that the owner gave; one
 * that gave none hears at once that the field is empty.
 */
const useFieldText = (given: string | undefined, onChange?: TextInputProps['onChangeText']) => {
  const [text, setText] = useState(given ?? '')
  const [lastGiven, setLastGiven] = useState(given)
  if (given !== lastGiven) {
    setLastGiven(given)
    setText(given ?? '')
  }

  const reportStart = useEffectEvent(() => {
    if (given === undefined) onChange?.('')
  })
  useEffect(() => reportStart(), [])

  const change = (next: string) => {
    if (onChange?.(next) !== false) setText(next)
  }
  return [text, change] as const
}

export interface TextInputProps extends Omit<InputProps, 'value' | 'onChangeText'> {
  label: string
  /** False: the text isn't taken. */
  onChangeText?: (text: string) => boolean | void
  /** The text to start from; a later one takes the place of what is shown. */
  defaultValue?: string
  error?: string
  disclaimer?: string
  trimWhiteSpace?: boolean
}

/** The older kit's text field with a floating label. It holds its own text. */
export const TextInput = ({
  label,
  defaultValue,
  onChangeText,
  error,
  disclaimer,
  placeholder,
  onFocus,
  onBlur,
  trimWhiteSpace = false,
  editable = true,
  secureTextEntry = false,
  style,
  ref,
  ...input
}: TextInputProps) => {
  const field = useRef<NativeTextInput>(null)
  const {fontScale} = useWindowDimensions()
  const [value, change] = useFieldText(defaultValue, onChangeText)
  const [isFocused, setFocused] = useState(false)
  const [isRevealed, setRevealed] = useState(false)
  const labelStyle = useFloatingLabelStyle(isFocused || value !== '')
  const shownError = useEased(error || undefined)
  const spoken = useSpokenError(error || undefined)
  const color = !editable ? 'textDisabled' : error ? 'errorRed' : 'black'
  const borderColor = error ? 'errorRed' : isFocused ? 'black' : 'borderColor'

  const focus = (event: FocusEvent) => {
    setFocused(true)
    onFocus?.(event)
  }

  const blur = (event: BlurEvent) => {
    setFocused(false)
    if (trimWhiteSpace && value !== value.trim()) change(value.trim())
    onBlur?.(event)
  }

  const setRefs = (element: NativeTextInput | null) => {
    field.current = element
    if (typeof ref === 'function') ref(element)
    else if (ref) ref.current = element
  }

  return (
    <Box>
      {/* Not an element of its own for a screen reader, which would hide the field in it. */}
      <Pressable accessible={false} tabIndex={-1} disabled={!editable} onPress={() => field.current?.focus()}>
        <Box
          my={10}
          py={10}
          borderWidth={editable ? 1 : 0}
          borderRadius={8}
          borderColor={borderColor}
          backgroundColor={editable ? 'white' : 'lightGrey'}
        >
          <Animated.Text
            aria-hidden
            numberOfLines={1}
            style={[styles.label, {color: theme.colors[color]}, labelStyle]}
          >
            {label}
          </Animated.Text>
          <Input
            fontSize={14}
            lineHeight={19}
            weight="bold"
            px={15}
            pr={secureTextEntry ? 54 : undefined}
            pt={19 * fontScale - 2.4}
            pb={0}
            color={color}
            allowFontScaling
            {...input}
            // A browser may send what it spell-checks to its maker, and a revealed password is plain text.
            {...(secureTextEntry ? {autoCorrect: false, spellCheck: false} : null)}
            ref={setRefs}
            value={value}
            onChangeText={change}
            onFocus={focus}
            onBlur={blur}
            editable={editable}
            secureTextEntry={secureTextEntry && !isRevealed}
            placeholder={isFocused ? placeholder : ''}
            accessibilityLabel={label}
            aria-disabled={!editable}
            {...spoken.field}
            style={[styles.input, style]}
          />
          {secureTextEntry ? (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={`Tap to ${isRevealed ? 'hide' : 'show'} password`}
              onPress={() => setRevealed(!isRevealed)}
              style={styles.eye}
            >
              <SvgBox source={isRevealed ? 'EyeClosed' : 'EyeOpen'} width={24} height={24} />
            </Pressable>
          ) : null}
        </Box>
      </Pressable>
      {disclaimer ? (
        <Box flexDirection="row" alignItems="center" mb={10}>
          <SvgBox source="Disclaimer" width={20} height={20} mr={10} />
          <Text fontFamily="regular" fontSize={12} lineHeight={16} flexShrink={1}>
            {disclaimer}
          </Text>
        </Box>
      ) : null}
      <LiveRegion {...spoken.region}>
        {shownError ? (
          <Text fontFamily="bold" fontSize={12} lineHeight={15.6} color="errorRed" mb={10}>
            {shownError}
          </Text>
        ) : null}
      </LiveRegion>
    </Box>
  )
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    // A line has more air above its letters than below: so they, and not it, lie in the middle of an empty field.
    top: -3,
    left: 15,
    right: 15,
    fontFamily: fontFaces.bold,
    pointerEvents: 'none',
  },
  input: {minHeight: 36, ...noOutline},
  eye: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    paddingHorizontal: 15,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
