/*
 * Lets one pick a preset sum or type one after "Custom", and hands the owner a plain number either
 * way. The chosen label and the typed text are the whole state; a press or a keystroke changes one
 * of them, and a single effect then reports the sum. The number itself isn't kept here, and the
 * error comes from the owner, who judges the amount.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {Pressable, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {currencyStringToNumber} from '@/core/format/money'
import {useSpokenError} from '@/design-system/components/LiveRegion'
import {Text} from '@/design-system/components/Text'
import {TextBox} from '@/design-system/components/TextBox'
import {colors} from '@/design-system/theme/colors'
import {fontFaces} from '@/design-system/theme/fonts'
import {analyticsService} from '@/core/analytics/analyticsService'
import {ErrorMessage} from '../ErrorMessage'
import {focusLine} from '../fields/focusLine'
import {formatCurrencyAmount} from './formatCurrencyAmount'
import {CUSTOM_TEXT, largeAmounts, smallAmounts} from './presets'

interface ButtonAmountsProps {
  /**
   * Takes precedence over "large". A list without CUSTOM_TEXT offers no typing, and since labels
   * serve as keys and as the selection, they must differ from one another.
   */
  currencyStrings?: readonly string[]
  large?: boolean
  /**
   * Gets 0 when what is typed can't be read as a sum.
   */
  onChange: (amount: number) => void
  onBlur?: () => void
  /** Enter was pressed after a typed amount. */
  onSubmitEditing?: () => void
  error?: string
  style?: StyleProp<ViewStyle>
}

/** A sum of money from a few usual ones, or typed after "Custom". */
export const ButtonAmounts = ({
  currencyStrings,
  large = false,
  onChange,
  onBlur,
  onSubmitEditing,
  error,
  style,
}: ButtonAmountsProps) => {
  const labels = currencyStrings ?? (large ? largeAmounts : smallAmounts)
  const [selected, setSelected] = useState<string>()
  // Kept apart from the selection, so a typed sum survives a change to "$10" and is reported again
  // on the return to "Custom".
  const [typed, setTyped] = useState('')
  const isCustom = selected === CUSTOM_TEXT
  const spoken = useSpokenError(error)

  // An effect event sees the latest callbacks without being a dependency, so an owner that passes
  // new functions on each render doesn't set off another report.
  const report = useEffectEvent(() => {
    // "$1.5." is read as NaN, which "|| 0" turns into 0; "$1250.00" gives 1250.
    const value = currencyStringToNumber(isCustom ? typed : selected) || 0
    // A preset has no field to leave, so choosing it counts as leaving. With "Custom" the text box
    // calls onBlur itself.
    if (!isCustom) onBlur?.()
    if (selected) analyticsService.trackEvent('fund_amount_changed', {selectedButton: selected, value})
    onChange(value)
  })
  const isFirst = useRef(true)
  // The first run is skipped, or mounting would report 0 before anything was chosen. Pressing the
  // selected button again changes no state and so reports nothing.
  useEffect(() => {
    if (isFirst.current) isFirst.current = false
    else report()
  }, [selected, typed])

  return (
    <View style={style}>
      <View style={styles.buttons} accessibilityRole="radiogroup" accessibilityLabel="How much?">
        {labels.map((label) => {
          const isSelected = label === selected
          return (
            <Pressable
              key={label}
              accessibilityRole="radio"
              accessibilityLabel={label}
              aria-checked={isSelected}
              accessibilityState={{checked: isSelected}}
              onPress={() => setSelected(label)}
              style={[styles.button, isSelected && styles.selected]}
            >
              <Text
                fontFamily="regular"
                fontSize={14}
                lineHeight={18}
                textAlign="center"
                color={isSelected ? 'white' : 'black'}
              >
                {label}
              </Text>
            </Pressable>
          )
        })}
      </View>
      {isCustom ? (
        <TextBox
          autoFocus
          accessibilityLabel="Amount"
          {...spoken.field}
          placeholder="$0.00"
          keyboardType="decimal-pad"
          value={typed}
          onChangeText={(text) => setTyped(formatCurrencyAmount(text))}
          onBlur={onBlur}
          onSubmitEditing={onSubmitEditing}
          style={[styles.typed, {borderColor: error ? colors.errorRed : colors.black}, focusLine(false)]}
        />
      ) : null}
      <View style={[styles.error, {paddingTop: isCustom ? 10 : 20}]}>
        <ErrorMessage {...spoken.region} message={error} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  buttons: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around', backgroundColor: 'white'},
  button: {
    flexBasis: '25%',
    flexGrow: 1,
    height: 48,
    margin: 5,
    borderRadius: 25,
    borderWidth: 1,
    borderColor: 'black',
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: {backgroundColor: 'black'},
  typed: {
    margin: 5,
    marginBottom: 0,
    paddingTop: 30,
    paddingBottom: 2,
    borderBottomWidth: 1,
    fontSize: 14,
    fontFamily: fontFaces.bold,
    textAlign: 'center',
  },
  error: {margin: 5},
})
