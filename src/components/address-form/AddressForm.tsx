/*
 * Edits a postal address as one record of the surrounding form. On mounting, the default address
 * is written into the record. Choosing a suggestion then writes the street at once and the city,
 * province and postal code when they arrive, with `arriving` and `isArriving` tracking that wait.
 * A submit in between is held back by the promise in `arriving`, and the page is covered until it
 * ends.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {FieldName} from '@/core/form/createFormStore'
import {partOf, useFormContext, useFormField, useFormState} from '@/core/form/Form'
import {useTranslation} from '@/core/hooks/useTranslation'
import {ModalSelectPicker} from '../fields/ModalSelectPicker'
import {ZuntoInput} from '../fields/ZuntoInput'
import {useCoveredPage} from '../useCoveredPage'
import {AddressAutoCompleteInput} from './AddressAutoCompleteInput'
import type {AddressParts} from './extractAddressData'
import {CANADIAN_PROVINCE_OPTIONS} from './provinces'

interface Address extends AddressParts {
  /** No suggestion knows it. */
  secondaryAddress?: string
}

interface AddressFormProps {
  /** The form's record that holds the address. */
  addressType: FieldName<Address>
  /**
   * Read once, on mounting; a later change does not overwrite what the user has entered.
   */
  defaultAddress?: AddressParts
}

/**
 * The parts that have to wait for a place's details. The unit is not among them, so a chosen place
 * leaves it alone.
 */
const DETAILS = ['city', 'provinceState', 'postalCode'] as const

/**
 * Fills a chosen place in: its street at once, the rest as soon as it is known. A field that is typed in meanwhile
 * keeps what is typed, and whoever submits meanwhile waits.
 */
const useChosenPlace = (addressType: FieldName<Address>) => {
  const form = useFormContext()
  // The arrival of the latest choice, or undefined when none is pending. The ref serves
  // comparisons and the submit, the state beside it serves drawing.
  const arriving = useRef<Promise<void>>(undefined)
  const [isArriving, setArriving] = useState(false)
  const isSubmitting = useFormState(form, (state) => state.isSubmitting)
  useCoveredPage({isLoading: isSubmitting && isArriving})
  // The callback reads the ref when the form is submitted, so it waits for the choice that is
  // pending then, not for one from the time of registration.
  useEffect(() => form.tidyBeforeSubmit(() => arriving.current), [form])

  const read = () => (form.getValue(addressType) ?? {}) as AddressParts
  // Merges over the current record, so `secondaryAddress` survives. A key that is present with the
  // value undefined does overwrite.
  const fill = (parts: AddressParts) => form.setValue(addressType, {...read(), ...parts})

  const choose = ({primaryAddress}: AddressParts, whole: Promise<AddressParts>) => {
    fill({primaryAddress})
    // Taken before the wait, to tell later which details were edited meanwhile.
    const before = read()
    // `whole` has to resolve even when the details cannot be had, or the wait would not be ended
    // below; `fetchPlaceDetails` sees to that by answering undefined.
    const arrival = whole.then((address) => {
      // When a second place is chosen before the first has arrived, the ref already holds the
      // second promise. The first then changes nothing and leaves the wait to the second.
      if (arriving.current !== arrival) return
      // If the city was "Ottawa" at the choice and is "Hull" now, it is left out, while province
      // and postal code are still filled.
      const untouched = DETAILS.filter((field) => read()[field] === before[field])
      // A detail that the new place lacks becomes undefined here, so that nothing of an earlier
      // address remains beside the new street.
      fill(Object.fromEntries(untouched.map((field) => [field, address[field]])))
      // Marks the details that the place did not give as touched, though nobody has been in those
      // fields.
      for (const field of untouched) if (!address[field]) form.setTouched(partOf(addressType, field))
      arriving.current = undefined
      setArriving(false)
    })
    arriving.current = arrival
    setArriving(true)
  }

  return {fill, choose}
}

/** A postal address inside a form. */
export const AddressForm = ({addressType, defaultAddress}: AddressFormProps) => {
  const {t} = useTranslation('addressForm')
  const street = useFormField(partOf(addressType, 'primaryAddress'))
  const {fill, choose} = useChosenPlace(addressType)

  // An effect event sees the current props without being a dependency, which lets the effect below
  // run on mounting alone. Without a default the four parts are set to undefined.
  const start = useEffectEvent(() => {
    const {primaryAddress, city, provinceState, postalCode} = defaultAddress ?? {}
    fill({primaryAddress, city, provinceState, postalCode})
  })
  useEffect(() => start(), [])

  return (
    <View style={styles.form}>
      <AddressAutoCompleteInput
        name={partOf(addressType, 'primaryAddress')}
        label={t('streetName')}
        placeholder={t('enterAddress')}
        value={street.value}
        setAddress={choose}
        clearValue={() => street.setValue('')}
        style={styles.field}
      />
      <ZuntoInput
        name={partOf(addressType, 'secondaryAddress')}
        label={t('unit')}
        placeholder={t('enterUnit')}
        style={styles.field}
      />
      <ZuntoInput
        name={partOf(addressType, 'city')}
        label={t('city')}
        placeholder={t('enterCity')}
        style={styles.field}
      />
      <ModalSelectPicker
        name={partOf(addressType, 'provinceState')}
        label={t('province')}
        placeholder={t('selectProvince')}
        options={CANADIAN_PROVINCE_OPTIONS}
        style={styles.field}
      />
      <ZuntoInput
        name={partOf(addressType, 'postalCode')}
        label={t('postalCode')}
        placeholder={t('enterPostalCode')}
        autoCapitalize="characters"
        style={styles.field}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  form: {width: '100%'},
  field: {marginTop: 20, marginBottom: 10},
})
