/*
 * Shows the chosen option in a field and opens a searchable list to change it. The selected key
 * lives here: searching, picking, clearing and a new default all set it, and useReported passes it
 * to onChange. Closing runs through one function, which resets the search and settles the label.
 */
import {useState, useEffect, useEffectEvent, type ReactNode} from 'react'
import {Animated, TouchableOpacity, View, type TextInputProps, type TouchableOpacityProps} from 'react-native'
import {useNativeDriver} from '@/platform/nativeDriver'
import {useTheme} from '../theme/ThemeProvider'
import {Typography} from '../widgets'
import {OptionList} from './OptionList'
import type {Option} from './RadioButton'
import {useReported} from './useReported'

/** A label that lies over an empty field and makes room for a value. */
const useFloatingLabel = () => {
  // Goes from 0, lying in the field, to 1, floating above it.
  const [height] = useState(() => new Animated.Value(0))
  const between = (resting: number, floating: number) =>
    height.interpolate({inputRange: [0, 1], outputRange: [resting, floating]})
  // At 1 the label stands 28.5 higher at 0.9 of its size; halfway it is 14.25 higher at 0.95.
  return {
    labelStyle: {transform: [{translateY: between(0, -28.5)}, {scale: between(1, 0.9)}]},
    float: (isUp: boolean) =>
      Animated.timing(height, {toValue: isUp ? 1 : 0, duration: 150, useNativeDriver}).start(),
  }
}

interface PickerState {
  /**
   * Empty when nothing is chosen.
   */
  keySelected: string
  isFocused: boolean
  setIsFocused: (isFocused: boolean) => void
}

interface DropListPickerProps extends Omit<TouchableOpacityProps, 'children' | 'onFocus' | 'onBlur'> {
  label?: string
  error?: string
  options: readonly Option[]
  /** The selected key; a new one replaces the selection. */
  defaultValue?: string
  onChange?: (key: string) => void
  onFocus?: () => void
  onBlur?: () => void
  /** The heading of the list. */
  placehoder?: string
  searchInputProps?: TextInputProps
  /** Draws something else in place of the field. */
  children?: (state: PickerState) => ReactNode
}

/**
 * Ignores case: "PPLE" is found in "Apple pie". An empty part is found in every text.
 */
const includes = (text: string, part: string) => text.toLowerCase().includes(part.toLowerCase())

export const DropListPicker = ({
  label,
  error,
  options,
  defaultValue = '',
  onChange,
  onFocus,
  onBlur,
  placehoder,
  searchInputProps,
  children,
  ...field
}: DropListPickerProps) => {
  const {colors} = useTheme()
  const [keySelected, setKeySelected] = useState(defaultValue)
  // Remembered only to notice when the owner passes another default.
  const [lastDefault, setLastDefault] = useState(defaultValue)
  const [isFocused, setIsFocused] = useState(false)
  const [search, setSearch] = useState('')
  const {labelStyle, float} = useFloatingLabel()

  // Setting state while rendering makes React render again before it draws, so the old choice
  // isn't shown for a moment. Recording the new default first ends the repetition. A choice made
  // by hand survives as long as the default stays the same.
  if (defaultValue !== lastDefault) {
    setLastDefault(defaultValue)
    setKeySelected(defaultValue)
  }
  useReported(keySelected, onChange)

  // Lifts the label for a value that came without a press, such as a default. It never lowers it;
  // that is left to closing.
  const floatOverValue = useEffectEvent(() => {
    if (keySelected) float(true)
  })
  useEffect(() => floatOverValue(), [keySelected])

  // An empty search leaves all options in the list.
  const found = options.filter(({value}) => includes(value, search))
  // Takes the key as an argument, since the state set here can't be read until the next render:
  // "Clear" passes an empty one, the other ways out pass the current one.
  const close = (selection: string) => {
    setKeySelected(selection)
    setSearch('')
    // Opening lifted the label even over an empty field, so it has to come down again if nothing
    // was chosen.
    if (!selection) float(false)
    setIsFocused(false)
    onBlur?.()
  }

  const hasError = !!error
  // An error outranks the focus.
  const edge = hasError ? colors.brandDanger : isFocused ? colors.brandSecondary : colors.brandMuted
  // Undefined for an empty or unknown key; the field then shows a no-break space, which keeps its
  // line height.
  const chosen = options.find(({key}) => key === keySelected)?.value
  return (
    <View style={{flexGrow: 1}}>
      {children ? (
        children({keySelected, isFocused, setIsFocused})
      ) : (
        <>
          <TouchableOpacity
            accessibilityRole="combobox"
            aria-label={label}
            aria-expanded={isFocused}
            {...field}
            onPress={() => {
              // Lifts the label on opening, before there is any value.
              float(true)
              setIsFocused(true)
              onFocus?.()
            }}
            style={{
              flexGrow: 1,
              marginTop: 12,
              paddingVertical: 17.5,
              paddingHorizontal: 8,
              borderWidth: 1,
              borderRadius: 4,
              borderColor: edge,
              backgroundColor: colors.brandPrimary,
            }}
          >
            <Typography mb={0} numberOfLines={1}>
              {chosen ?? '\u00a0'}
            </Typography>
            <Animated.View
              style={[
                {
                  position: 'absolute',
                  top: 17.5,
                  left: 4,
                  paddingHorizontal: 4,
                  backgroundColor: colors.brandPrimary,
                  transformOrigin: 'left',
                },
                labelStyle,
              ]}
            >
              <Typography mb={0} hasError={hasError} opacity={isFocused || hasError ? 1 : 0.8}>
                {label}
              </Typography>
            </Animated.View>
          </TouchableOpacity>
          {hasError && (
            <Typography variant="body2" hasError>
              {error}
            </Typography>
          )}
        </>
      )}
      <OptionList
        isOpen={isFocused}
        heading={placehoder}
        options={found}
        selected={keySelected}
        search={search}
        searchInputProps={searchInputProps}
        onSearch={(text) => {
          setSearch(text)
          // Searches all options with the new text, because the filtered list still belongs to the
          // previous one. The check for text matters: an empty search matches everything and would
          // choose the first option.
          const first = text && options.find(({value}) => includes(value, text))
          // With no match the last choice stays: "split" followed by "xyz" keeps "Banana split".
          if (first) setKeySelected(first.key)
        }}
        onSelect={setKeySelected}
        onClear={() => close('')}
        onClose={() => close(keySelected)}
      />
    </View>
  )
}
