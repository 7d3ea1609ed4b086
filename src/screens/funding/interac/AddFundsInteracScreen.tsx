/*
 * Gathers a money request: whom to ask, how much, how they are notified and whether to remember
 * it. The inputs share one form and reach their values by field name, and the schema decides what
 * may be submitted. Picking a recipient also fills in that person's notification method. Nothing
 * is sent from here: submitting builds a payload and opens the confirm screen with it.
 */
import {useRef} from 'react'
import {type View, StyleSheet} from 'react-native'
import Decimal from 'decimal.js'
import {boolean, number, object, string} from 'yup'
import {ButtonAmounts} from '@/components/amounts/ButtonAmounts'
import {AddFundsAmounts} from '@/components/amounts/presets'
import {ModalSelectPicker} from '@/components/fields/ModalSelectPicker'
import {MoreInfoButton} from '@/components/help/MoreInfoButton'
import {SubmitButton} from '@/components/SubmitButton'
import type {FieldName} from '@/core/form/createFormStore'
import {useFormField, Form, useForm, useFormState} from '@/core/form/Form'
import {Box} from '@/design-system/components/Box'
import {Card} from '@/design-system/components/Card'
import {PaddingView} from '@/design-system/components/PaddingView'
import {Switch} from '@/design-system/components/Switch'
import {Text} from '@/design-system/components/Text'
import {navigate} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {useMessageBubble} from '@/overlays/message-bubble/MessageBubbleContext'
import {KeyboardAwareScroll} from '@/platform/keyboardAwareScroll'
import {useAppSelector} from '@/store/hooks'
import {
  interacLoadRequestTemplatesState,
  interacRecipientsState,
  selectInteracRecipientById,
} from '@/store/interac/selectors'
import type {NewLoadRequest} from '@/store/interac/types'
import {Italic} from '../emphasis'
import {notificationTypes} from './notificationTypes'

/** A form's sum of money, from a few usual ones or typed. */
const AmountInput = ({name}: {name: FieldName<number>}) => {
  // The form validates on mount and starts at 0, so an error exists before anything is entered. It
  // is shown only once the field has been touched.
  const {error, isTouched, setValue, touch} = useFormField(name)
  // "Custom" reports an empty entry first, which is nobody's mistake yet.
  const isCustomArmed = useRef(false)

  // Pressing "Custom" reports 0, which is dropped and sets the flag. Typing 25 then stores 25 and
  // touches the field. Clearing the entry reports 0 again, which now goes through and brings up
  // the minimum-amount message. The flag is not reset, so only the first 0 is ever dropped.
  const change = (amount: number) => {
    if (amount === 0 && !isCustomArmed.current) {
      isCustomArmed.current = true
      return
    }
    setValue(amount)
    touch()
  }

  return (
    <ButtonAmounts
      currencyStrings={AddFundsAmounts}
      onChange={change}
      error={isTouched ? error : undefined}
    />
  )
}

interface InfoSwitchProps {
  name: FieldName<boolean>
  label: string
  /** Explains the switch, also while it can't be used. */
  message?: string
  disabled?: boolean
}

/**
 * While disabled, the switch is drawn as off whatever the form holds. The stored value is not
 * cleared, so the submit handler has to apply the same limit itself.
 */
const InfoSwitch = ({name, label, message = '', disabled = false}: InfoSwitchProps) => {
  const {value, setValue} = useFormField(name)
  // The bubble is placed against the info button through this ref. That button exists only when
  // there is a message, so explain can't be triggered without one.
  const info = useRef<View>(null)
  const {openMessageBubble} = useMessageBubble()
  const explain = () =>
    openMessageBubble({ref: info, message, anchor: 'top-right', messageBackgroundColor: 'zuntoYellow'})

  return (
    <Box flexDirection="row" alignItems="center" gap={10} height={50}>
      <Text variant="body2" flex={1}>
        {label}
      </Text>
      {message ? <MoreInfoButton ref={info} about={label} size={30} onPress={explain} /> : null}
      <Switch
        accessibilityLabel={label}
        value={!!value && !disabled}
        disabled={disabled}
        onValueChange={(isOn) => setValue(!isOn)}
      />
    </Box>
  )
}

/**
 * The message on the switch repeats this number in words, so change both together.
 */
const MAX_SAVED_REQUESTS = 5

/**
 * Both limits are inclusive: 1 and 500 pass, 0.99 and 500.01 don't. The initial 0 is a number, so
 * it fails the minimum rather than the required check.
 */
export const AddFundsInteracValidationSchema = object({
  recipientId: string().required('Required'),
  notificationType: string().oneOf(['SMS', 'EMAIL', '']),
  saveTemplate: boolean(),
  amount: number()
    .required('Required')
    .min(1, 'The minimum amount you can send to your wallet is $1.00.')
    .max(500, 'This amount exceeds the daily limit of $500.00. Please try again.'),
})

/** Whom the parent asks for money, how much, and how they hear of it. */
export const AddFundsInteracScreen = () => {
  // The params are set when the parent has just saved a new recipient. Without them the form
  // starts with nobody chosen.
  const {recipientId = '', notificationType = ''} = useScreenParams('AddFundsInterac')
  const recipients = Object.values(useAppSelector(interacRecipientsState))
  const savedCount = Object.keys(useAppSelector(interacLoadRequestTemplatesState)).length
  // Four saved requests leave room for one more; at five the switch is disabled and its message
  // changes.
  const canSave = savedCount < MAX_SAVED_REQUESTS

  const form = useForm({
    initialValues: {recipientId, notificationType, amount: 0, saveTemplate: false},
    schema: AddFundsInteracValidationSchema,
    validateOnMount: true,
    // toFixed without an argument writes the amount as a plain decimal string, unrounded and
    // without an exponent, so 25.5 becomes "25.5". saveTemplate is combined with canSave, because
    // the form's value can't be relied on once the limit is reached.
    onSubmit: ({amount, ...request}) => {
      const createInteracLoadRequestPayload = {
        ...request,
        amount: new Decimal(amount).toFixed(),
        saveTemplate: canSave && request.saveTemplate,
      } as NewLoadRequest
      navigate('AddFundsInteracConfirm', {createInteracLoadRequestPayload})
    },
  })
  // The form holds only an id, so the person is looked up for the contact details. The
  // notification picker is usable only if they have both an email and a phone number.
  const chosenId = useFormState(form, ({values}) => values.recipientId)
  const chosen = useAppSelector((state) => selectInteracRecipientById(state, chosenId))

  const people = recipients.map((recipient) => ({
    label: recipient.name,
    value: recipient.recipientId,
    // Both fields change together. If only the id changed, going from somebody notified by SMS to
    // somebody with just an email would leave SMS set, with the picker disabled and no way to
    // correct it.
    onPress: () =>
      form.setValues({
        recipientId: recipient.recipientId,
        notificationType: recipient.notificationType,
      }),
  }))
  // Carries no value, since it stands for no recipient; pressing it opens the screen that creates
  // one.
  const newcomer = {label: '+ Add new recipient', onPress: () => navigate('AddFundsInteracRecipient')}

  return (
    <Form form={form}>
      <KeyboardAwareScroll contentContainerStyle={styles.content}>
        <Card>
          <Text variant="h2" accessibilityRole="header" textAlign="center">
            <Italic>Interac</Italic> e-Transfer
          </Text>
          <Text variant="body1-book" textAlign="center" mt={10} mb={30}>
            How much would you like to add to your Wallet?
          </Text>
          <ModalSelectPicker
            name={form.name('recipientId')}
            label="Request from"
            placeholder="Select contact"
            options={[...people, newcomer]}
          />
          <Text variant="h2" textAlign="center" my={30}>
            How much would you like to add to your Wallet?
          </Text>
          <AmountInput name={form.name('amount')} />
          <PaddingView factor={2} />
          <ModalSelectPicker
            name={form.name('notificationType')}
            label="Notify Recipient by"
            placeholder="Add notification method"
            options={notificationTypes}
            disabled={!chosen?.email || !chosen.mobilePhoneNumber}
          />
          <PaddingView factor={2} />
          <InfoSwitch
            name={form.name('saveTemplate')}
            label="Remember transaction"
            message={
              canSave
                ? 'Remembered transactions will be saved for quick access so you can easily repeat them.'
                : 'You can only remember up to 5 transactions.'
            }
            disabled={!canSave}
          />
          <SubmitButton mt={30} label="Send Request" />
        </Card>
      </KeyboardAwareScroll>
    </Form>
  )
}

const styles = StyleSheet.create({
  content: {padding: 20},
})
