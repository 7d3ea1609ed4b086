/*
 * Offers address suggestions under a street field and passes the chosen one on. Typing marks the
 * user as present and changes `value`, which starts a delayed search; the answers are listed as
 * long as the user is at the field, the clear button or the list. Choosing a row closes the list
 * first, then hands over the street at once together with a promise of the whole address. The
 * field itself is bound to the form by `name`, while `value` serves the search.
 */
import {useEffect, useRef, useState} from 'react'
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import type {FieldName} from '@/core/form/createFormStore'
import {Box} from '@/design-system/components/Box'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {Pressable} from '@/platform/pressable'
import {ZuntoInput} from '../fields/ZuntoInput'
import {extractAddressData, type AddressParts} from './extractAddressData'
import {fetchPlaceDetails, fetchSuggestions, type PlaceSuggestion} from './places'

/** Long enough for the focus to arrive where a press or the Tab key sends it. */
const ON_THE_WAY = 150

/** Whether someone is at a field or at what belongs to it. A press beside the field takes its focus first. */
const usePresence = (onLeave: () => void) => {
  const [isThere, setThere] = useState(false)
  // A ref, since starting or stopping the wait need not draw anything anew.
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Without this a wait that is still running would call `leave` after the field is gone.
  useEffect(() => () => clearTimeout(leaving.current), [])

  const leave = () => {
    // `leave` is also called directly, when a row is chosen; a pending wait would otherwise call
    // `onLeave` a second time.
    clearTimeout(leaving.current)
    setThere(false)
    onLeave()
  }

  return {
    isThere,
    stay: () => {
      clearTimeout(leaving.current)
      setThere(true)
    },
    leave,
    // A blur does not yet tell where the focus goes. If `stay` is called within the 150 ms, as
    // when the focus moves from the field to a row, the wait is cancelled and the list stays open.
    leaveSoon: () => {
      clearTimeout(leaving.current)
      leaving.current = setTimeout(leave, ON_THE_WAY)
    },
  }
}

const useSuggestions = (value = '', isActive: boolean) => {
  const [suggestions, setSuggestions] = useState<PlaceSuggestion[]>([])
  // If "12" becomes "123" within 150 ms, the cleanup stops the first timer and only "123" is asked
  // for. If the first request is already out, it is aborted instead.
  useEffect(() => {
    if (!isActive) return
    const request = new AbortController()
    // Ask when typing pauses, and forget the answers to what has been typed over.
    const pause = setTimeout(async () => {
      const found = await fetchSuggestions(value, request.signal)
      // `fetchSuggestions` turns a failure into an empty list, so an aborted request can still
      // resolve; without this check it could wipe out newer suggestions.
      if (!request.signal.aborted) setSuggestions(found)
    }, 150)
    return () => {
      clearTimeout(pause)
      request.abort()
    }
  }, [value, isActive])
  // The state keeps the last answer, so it is hidden here once the user has left or the field is
  // empty.
  return isActive && value ? suggestions : []
}

interface AddressAutoCompleteInputProps {
  name: FieldName
  label: string
  placeholder: string
  value?: string
  style?: StyleProp<ViewStyle>
  /** Given what the pressed suggestion says itself, and the whole address, which is still on its way. */
  setAddress: (known: AddressParts, whole: Promise<AddressParts>) => void
  clearValue: () => void
}

/** The street line, with suggestions that fill in the rest of the address. */
export const AddressAutoCompleteInput = ({
  name,
  label,
  placeholder,
  value,
  style,
  setAddress,
  clearValue,
}: AddressAutoCompleteInputProps) => {
  // True from the first change until the user leaves, clears the field or chooses a row, so a
  // prefilled address shows no clear button at first.
  const [isClearable, setClearable] = useState(false)
  const {isThere, stay, leave, leaveSoon} = usePresence(() => setClearable(false))
  const suggestions = useSuggestions(value, isThere)
  // Shared by the clear button and the rows, so that pressing or focusing them counts as being at
  // the field.
  const besideField = {onPressIn: stay, onFocus: stay, onBlur: leaveSoon}

  const choose = (suggestion: PlaceSuggestion) => {
    // Comes before `setAddress`: the new street changes `value`, and while the user still counted
    // as present that would start another search.
    leave()
    // Started once and not awaited, so the street can be filled in without a delay. When the
    // details fail this resolves to undefined, and the whole address then holds the street alone.
    const details = fetchPlaceDetails(suggestion)
    setAddress(
      extractAddressData(suggestion),
      details.then((found) => extractAddressData(suggestion, found)),
    )
  }

  const clear = (
    <Pressable
      {...besideField}
      accessibilityRole="button"
      accessibilityLabel="Clear address"
      hitSlop={10}
      onPress={() => {
        clearValue()
        setClearable(false)
      }}
    >
      <Image source="xIcon" width={20} height={20} />
    </Pressable>
  )

  return (
    <View style={[styles.above, style]}>
      <ZuntoInput
        name={name}
        label={label}
        placeholder={placeholder}
        autoComplete="off"
        onFocus={stay}
        onChangeCallback={() => {
          stay()
          setClearable(true)
        }}
        onBlurCallback={leaveSoon}
        rightIcon={isClearable ? clear : undefined}
      />
      {suggestions.length > 0 ? (
        <Box shadow="large" style={styles.list}>
          {suggestions.map((suggestion, index) => (
            <Pressable
              key={suggestion.place_id}
              {...besideField}
              accessibilityRole="button"
              accessibilityLabel={`${suggestion.structured_formatting.main_text}, ${suggestion.structured_formatting.secondary_text}`}
              onPress={() => choose(suggestion)}
              style={[styles.row, index > 0 ? styles.divided : null]}
            >
              <Image source="locationIcon" width={20} height={20} style={styles.pin} />
              <Box flexShrink={1}>
                <Text variant="body1" numberOfLines={1}>
                  {suggestion.structured_formatting.main_text}
                </Text>
                <Text variant="tiny">{suggestion.structured_formatting.secondary_text}</Text>
              </Box>
            </Pressable>
          ))}
        </Box>
      ) : null}
    </View>
  )
}

/**
 * The list is positioned absolutely and so covers the fields below instead of pushing them down;
 * the `zIndex` of the wrapper lifts it over the siblings that are drawn later.
 */
const styles = StyleSheet.create({
  above: {zIndex: 1},
  list: {
    position: 'absolute',
    top: 60,
    left: 0,
    width: 290,
    maxWidth: '100%',
    backgroundColor: 'white',
    borderRadius: 5,
  },
  row: {flexDirection: 'row', alignItems: 'center', marginHorizontal: 20, paddingVertical: 15},
  divided: {borderTopWidth: 1, borderColor: 'rgba(0, 0, 0, 0.2)'},
  pin: {marginRight: 10},
})
