/*
 * Lets a parent choose how much a child gets, and passes the amount with the child's id to the
 * confirmation screen; no money moves here. The child comes from the route parameter, while the
 * parent, the balance and the limits come from the store. Balance and limits make up the schema,
 * which judges the form from the moment it mounts, before anything has been chosen.
 */
import {object} from 'yup'
import {amountField} from '@/components/amounts/amountField'
import {ButtonAmounts} from '@/components/amounts/ButtonAmounts'
import {CUSTOM_TEXT} from '@/components/amounts/presets'
import {ProfilesWithArrow} from '@/components/family/ProfilesWithArrow'
import {PageCard} from '@/components/PageCard'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {formatAmountToCurrency} from '@/core/format/money'
import {Text} from '@/design-system/components/Text'
import {navigate} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {KeyboardAwareScroll} from '@/platform/keyboardAwareScroll'
import {getTransferLimitsConfig} from '@/store/appConfig/selectors'
import {transferBounds} from '@/store/appConfig/transferBounds'
import type {TransferLimitsConfig} from '@/store/appConfig/types'
import {getBalance} from '@/store/cards/selectors'
import {useAppSelector} from '@/store/hooks'
import {currentUserState, getChildById} from '@/store/members/selectors'

interface Bounds {
  transferLimits: TransferLimitsConfig
  parentBalance: number
}

/**
 * Pairs each condition that must hold with the message for when it doesn't. Take a max of 200.
 * With a balance of 50, an amount of 60 breaks the funds rule. With a balance of 300, an amount of
 * 350 passes that rule because 300 >= 200, and breaks the limit rule alone, so just one upper
 * bound is named.
 */
export const SendMoneyValidationSchema = ({transferLimits, parentBalance}: Bounds) => {
  const {min, max} = transferBounds(transferLimits)
  return object({
    amount: amountField(
      (amount) => [
        [amount >= min, `Amount cannot be less than ${formatAmountToCurrency(min)}.`],
        // Where the limit is the lower bound, it is the one to name.
        [
          amount <= parentBalance || parentBalance >= max,
          `Amount cannot exceed available funds of ${formatAmountToCurrency(parentBalance)}.`,
        ],
        [amount <= max, `Amount exceeds your limit of ${formatAmountToCurrency(max)} per transfer.`],
      ],
      'Amount is required',
    ),
  })
}

/**
 * These presets are fixed and don't follow the balance or the limits. One that is too high can
 * still be chosen, and it is the schema that refuses it.
 */
const AMOUNTS = ['$10', '$30', '$50', '$100', '$200', CUSTOM_TEXT]

/** How much a child gets. */
export const SendMoney = () => {
  const {childMemberId} = useScreenParams('SendMoney')
  const parentData = useAppSelector(currentUserState)
  const childData = useAppSelector((state) => getChildById(state, childMemberId))
  const parentBalance = useAppSelector(getBalance)
  const transferLimits = useAppSelector(getTransferLimitsConfig)
  // The form starts without an amount, so the type leaves it optional and onSubmit needs its
  // default of 0. The schema requires an amount, so that default isn't meant to travel on.
  const form = useForm<{amount?: number}>({
    initialValues: {},
    schema: SendMoneyValidationSchema({transferLimits, parentBalance}),
    validateOnMount: true,
    onSubmit: ({amount = 0}) => navigate('SendMoneyConfirm', {amount, childMemberId}),
  })
  const amount = useFormState(form, ({values}) => values.amount)
  // Validation on mount reports the missing amount at once. The error is therefore held back below
  // while amount is undefined, and the parent isn't greeted with a complaint.
  const error = useFormState(form, ({errors}) => errors.amount)
  // This has to stay below the hooks: React needs the same hooks in the same order on every
  // render, also while a profile is missing.
  if (!parentData || !childData) return null

  return (
    <KeyboardAwareScroll>
      <PageCard>
        <ProfilesWithArrow parentData={parentData} childData={childData} />
        <Text variant="h2" textAlign="center" mb={20} accessibilityRole="header">
          I want to send
        </Text>
        <Form form={form}>
          <ButtonAmounts
            currencyStrings={AMOUNTS}
            onChange={(chosen) => form.setValue('amount', chosen)}
            onSubmitEditing={() => void form.submit()}
            error={amount === undefined ? undefined : error}
          />
          <SubmitButton mt={10} label="Next" disabled={!amount} />
        </Form>
      </PageCard>
    </KeyboardAwareScroll>
  )
}
