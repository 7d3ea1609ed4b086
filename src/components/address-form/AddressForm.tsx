import {useEffect, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useFormContext, useFormField} from '@/core/form/Form'
import {useTranslation} from '@/core/hooks/useTranslation'
import {ModalSelectPicker} from '../fields/ModalSelectPicker'
import {ZuntoInput} from '../fields/ZuntoInput'
import {AddressAutoCompleteInput} from './AddressAutoCompleteInput'
import type {AddressParts} from './extractAddressData'
import {CANADIAN_PROVINCE_OPTIONS} from './provinces'

interface AddressFormProps {
  /** The form's record that holds the address. */
  addressType: string
  defaultAddress?: AddressParts
}

const FILLED_IN = ['primaryAddress', 'city', 'provinceState', 'postalCode']

/** What has been chosen or typed since a suggestion was pressed stays, however late its details come. */
const useLatestChoice = (addressType: string) => {
  const form = useFormContext()
  const choices = useRef(0)
  const read = () => JSON.stringify(FILLED_IN.map((field) => form.getValue(`${addressType}.${field}`)))
  return () => {
    const choice = ++choices.current
    const before = read()
    return () => choice === choices.current && before === read()
  }
}

/** A postal address inside a form. */
export const AddressForm = ({addressType, defaultAddress}: AddressFormProps) => {
  const {t} = useTranslation('addressForm')
  const form = useFormContext()
  const street = useFormField(`${addressType}.primaryAddress`)
  const beginChoice = useLatestChoice(addressType)
  const [chosen, setChosen] = useState<AddressParts>(defaultAddress ?? {})

  useEffect(() => {
    const {primaryAddress, city, provinceState, postalCode} = chosen
    form.setValue(addressType, {
      ...(form.getValue(addressType) as object | undefined),
      primaryAddress,
      city,
      provinceState,
      postalCode,
    })
  }, [chosen, addressType, form])

  return (
    <View style={styles.form}>
      <AddressAutoCompleteInput
        name={`${addressType}.primaryAddress`}
        label={t('streetName')}
        placeholder={t('enterAddress')}
        value={street.value}
        setAddress={setChosen}
        beginChoice={beginChoice}
        clearValue={() => street.setValue('')}
        style={styles.field}
      />
      <ZuntoInput
        name={`${addressType}.secondaryAddress`}
        label={t('unit')}
        placeholder={t('enterUnit')}
        style={styles.field}
      />
      <ZuntoInput
        name={`${addressType}.city`}
        label={t('city')}
        placeholder={t('enterCity')}
        style={styles.field}
      />
      <ModalSelectPicker
        name={`${addressType}.provinceState`}
        label={t('province')}
        placeholder={t('selectProvince')}
        options={CANADIAN_PROVINCE_OPTIONS}
        style={styles.field}
      />
      <ZuntoInput
        name={`${addressType}.postalCode`}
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
