import {ScrollView} from 'react-native'
import {object, string} from 'yup'
import {PageCard} from '@/components/PageCard'
import {PinCodeInput} from '@/components/pin-code/PinCodeInput'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {goBack, replace} from '@/navigation/navigation'
import {useScreenParams} from '@/navigation/screen'
import {activateCard} from '@/store/physicalCards/actions'
import {useServerAction} from '@/store/requests/useServerAction'
import {useActivationRefusals} from './useActivationRefusals'

const PIN_CODE_LENGTH = 4

// A box that was emptied holds a blank, and each wrong code costs one of five attempts.
const schema = object({pinCode: string().required().length(PIN_CODE_LENGTH).matches(/^\d+$/)})

/** Takes the code that a physical card comes with. */
export const ActivateCard = () => {
  const {cardId} = useScreenParams('ActivateCard')
  const {t} = useTranslation(['manageCards', 'common'])
  const request = useServerAction(activateCard)
  const form = useForm({
    initialValues: {pinCode: ''},
    schema,
    validateOnMount: true,
    onSubmit: ({pinCode}) => {
      refusals.onAttempt()
      return request.run({cardId, pinCode})
    },
  })
  const pinCode = useFormState(form, ({values}) => values.pinCode)
  const refusals = useActivationRefusals(cardId, () => form.setValue('pinCode', ''))

  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <Form form={form}>
        <PageCard>
          <PinCodeInput
            length={PIN_CODE_LENGTH}
            keyboardType="number-pad"
            readonly={request.isLoading}
            value={pinCode}
            onChange={(code) => form.setValue('pinCode', code)}
            onSubmitEditing={() => void form.submit()}
          />
          <Text variant="h2" accessibilityRole="header" textAlign="center" mt={30}>
            {t('activateCard.title')}
          </Text>
          <Text variant="body1-book" textAlign="center" mt={15} mb={30}>
            {t('activateCard.paragraph')}
          </Text>
          <SubmitButton
            label={t('common:activate')}
            request={request}
            onDone={() => replace('ActivateCardConfirmation')}
            onRefused={refusals.onRefused}
          />
          <ZuntoButton mt={10} theme="secondary" label={t('common:cancel')} onPress={goBack} />
        </PageCard>
      </Form>
    </ScrollView>
  )
}
