/*
 * Asks how much to withdraw, shows the security answer and the available funds, and hands the
 * amount to the next step through formData. useWithdrawalData loads the answer and the limits when
 * the page shows and tells of failures one after the other; useHowItWorks opens the explanation
 * unasked until it has been closed once. Limits and funding configuration may arrive after the
 * form has mounted, so the schema works without them and the form is validated again when they
 * change.
 */
import {object} from 'yup'
import {useEffect, useEffectEvent, useState} from 'react'
import {amountField} from '@/components/amounts/amountField'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {MoreInfoButton} from '@/components/help/MoreInfoButton'
import {BulletList} from '@/components/lists/markedLists'
import {InformationMessage} from '@/components/notice-cards/InformationMessage'
import {PageCard} from '@/components/PageCard'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm} from '@/core/form/Form'
import {formatAmountToCurrency} from '@/core/format/money'
import {useIntercom} from '@/store/members/useIntercom'
import {useTranslation} from '@/core/hooks/useTranslation'
import {images} from '@/design-system/assets/images'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {SkeletonArea} from '@/design-system/skeleton/SkeletonArea'
import {goBack} from '@/routing/navigation'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {InformationModal} from '@/overlays/modal-contents/InformationModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useWhenFailed} from '@/overlays/modal-slot/useWhenFailed'
import {keyboard} from '@/platform/keyboard'
import type {FundingLimitsConfig} from '@/store/appConfig/types'
import {useFundingLimits} from '@/store/appConfig/useFundingLimits'
import {getMinimumWithdrawalAmount, getWithdrawFundsDailyLimit} from '@/store/cards/fundingAccounts'
import {useAppSelector, useAppDispatch} from '@/store/hooks'
import {useServerAction} from '@/store/requests/useServerAction'
import {setStorageItem} from '@/store/storage/actions'
import {pluckStorageData} from '@/store/storage/selectors'
import {requestWithdrawalLimitsData, requestWithdrawalSecurityAnswer} from '@/store/withdrawFunds/actions'
import {getWithdrawFundsSecurityAnswer, selectRequestWithdrawalLimits} from '@/store/withdrawFunds/selectors'
import type {WithdrawalLimit} from '@/store/withdrawFunds/slice'
import {Row, SecurityAnswer} from '../pageParts'
import {UnsuccessfulErrorModal} from './errorModals'
import type {WithdrawStep} from './steps'

const items = [
  <Text key="email" variant="body1-book">
    You'll receive an <Text fontStyle="italic">Interac</Text> e-Transfer to the email address registered with
    your Zunto account.
  </Text>,
  <Text key="answer" variant="body1-book">
    Copy the security answer and use it to accept your withdrawn funds.
  </Text>,
]

const HowItWorksModal = ({onPress}: {onPress: () => void}) => (
  <InformationModal
    imageSource={images.withdrawLarge}
    title="How it Works"
    body={
      <>
        <BulletList name="howWithdrawFundsWorks" items={items} />
        <Text variant="body1-book" mt={20}>
          Note: You won’t need your security answer if you have autodeposit setup.
        </Text>
      </>
    }
    button={{label: 'Close', onPress}}
  />
)

interface Bounds {
  /** Missing until the back end has told its configuration. */
  FUNDING_CONFIG?: FundingLimitsConfig
  withdrawalLimits: WithdrawalLimit
}

/**
 * Missing data counts as 0, which refuses amounts above zero until it has come: without limits
 * nothing is available, and without the configuration the daily limit is 0. Once loaded, with 80
 * available, a minimum of 5 and a daily limit of 500, an amount of 100 breaks only the first rule
 * and 3 only the second.
 */
export const RequestWithdrawalCardValidation = ({FUNDING_CONFIG, withdrawalLimits}: Bounds) => {
  // The limit is null until it has been read. Number turns it into something the comparisons below
  // can use, just as toNumber does for the Decimals.
  const available = Number(withdrawalLimits.maxWithdrawalLimit ?? 0)
  const minimum = FUNDING_CONFIG ? getMinimumWithdrawalAmount(FUNDING_CONFIG).toNumber() : 0
  const dailyLimit = FUNDING_CONFIG ? getWithdrawFundsDailyLimit(FUNDING_CONFIG).toNumber() : 0

  return object({
    withdrawalAmount: amountField((amount) => [
      [amount <= available, `Amount cannot exceed available funds of ${formatAmountToCurrency(available)}.`],
      [amount >= minimum, `The minimum amount you can withdraw is ${formatAmountToCurrency(minimum)}`],
      [
        amount <= dailyLimit,
        `This amount exceeds the daily limit of ${formatAmountToCurrency(dailyLimit)}. Please try again.`,
      ],
    ]),
  })
}

/**
 * The security answer, fetched once, and what may be withdrawn, fetched anew whenever the page shows. Once a withdrawal
 * is on its way, their failure would be taken for its own.
 */
const useWithdrawalData = ({isPageShowing, formData, addToFormData}: WithdrawStep) => {
  const {openModal} = useModalSlot()
  const {displayMessenger} = useIntercom()
  const answer = useAppSelector(getWithdrawFundsSecurityAnswer)
  const limits = useAppSelector(selectRequestWithdrawalLimits)
  const answerRequest = useServerAction(requestWithdrawalSecurityAnswer)
  const limitsRequest = useServerAction(requestWithdrawalLimitsData)

  // Read from formData and not from local state, because confirming happens in another step. It is
  // true again as soon as load has reset isConfirmed.
  const mayTell = !formData.isConfirmed
  // Holds the failure of the answer request that was shown last, not just a flag, so a later,
  // different failure counts as not yet told.
  const [told, setTold] = useState<unknown>()
  const tellOfAnswer = () => {
    // Marks this failure as told, which at the next render frees the way for the message about the
    // limits.
    setTold(answerRequest.failure)
    openModal({
      name: 'Withdraw Unsuccessful',
      component: (
        <UnsuccessfulErrorModal
          onPress={() => void answerRequest.run()}
          onSecondaryPress={() => {
            void displayMessenger()
            void answerRequest.run()
          }}
        />
      ),
    })
  }
  // Comes before the call for the limits on purpose: when both requests have failed, the answer's
  // message has the first turn.
  useWhenFailed(answerRequest.failure, tellOfAnswer, mayTell)

  // Both may fail while something else is being read, and one message would take the other's place.
  const isAnswerNext = answerRequest.isFailed && told !== answerRequest.failure
  // Say both requests failed and no limit is known. While the answer's failure is untold this is
  // false, and the hook below gets false in place of a failure. Once told holds that failure, this
  // turns true and the limits get their turn. If a limit from an earlier read is still there, a
  // failed refresh stays silent.
  const areLimitsMissing = limits.maxWithdrawalLimit === null && !isAnswerNext
  // Offers no second try, unlike the message about the answer: without limits there is nothing to
  // withdraw against, so the button leaves the screen.
  const tellOfLimits = () =>
    openModal({
      name: 'Unable to fetch withdrawal limits data',
      component: (
        <ErrorModal {...defaultErrorContent.uhoh} button={{label: 'Back to Settings', onPress: goBack}} />
      ),
    })
  useWhenFailed(areLimitsMissing && limitsRequest.failure, tellOfLimits, mayTell)

  // As an effect event it sees the current answer without being a dependency, so an arriving
  // answer doesn't start another load. Resetting isConfirmed comes first, so that failures of the
  // requests started here may be told. The answer is skipped when the store has it; the limits are
  // read on each showing, since a withdrawal may have changed them.
  const load = useEffectEvent(() => {
    addToFormData({isConfirmed: false})
    if (!answer) void answerRequest.run()
    void limitsRequest.run()
  })
  useEffect(() => {
    if (isPageShowing) load()
  }, [isPageShowing])

  // Counts as loading from the first render on, even before the request has started, and ends with
  // an answer or a failure. After a failure the fields therefore show without an answer.
  return {answer, limits, isLoadingAnswer: !answer && !answerRequest.isFailed}
}

/** Explains itself until it has been closed once on this device. */
const useHowItWorks = () => {
  const dispatch = useAppDispatch()
  const {openModal} = useModalSlot()
  // Comparing with false makes a value that was never stored count as new.
  const isNew = useAppSelector((state) => pluckStorageData(state).showWithdrawFundsModal !== false)

  // Writes to the storage only the first time. When the explanation is opened again by its button
  // later, closing it has nothing left to remember.
  const close = () => {
    if (isNew) dispatch(setStorageItem({key: 'showWithdrawFundsModal', value: false}))
  }
  const explain = () => openModal({name: 'How it works', component: <HowItWorksModal onPress={close} />})
  const welcome = useEffectEvent(() => {
    if (isNew) explain()
  })
  // The empty dependencies let this run for the mount alone, so a later change of isNew doesn't
  // open the modal again.
  useEffect(() => welcome(), [])
  return explain
}

/**
 * Joins the loaded data to the form. Continue stays disabled without the funding configuration,
 * whatever the amount. The notice at the bottom needs unspent credits above zero; a missing value
 * doesn't show it, as Number gives 0 or NaN and neither is greater than 0.
 */
export const RequestWithdrawal = (page: WithdrawStep) => {
  const {t} = useTranslation('referAFriend')
  const explain = useHowItWorks()
  const FUNDING_CONFIG = useFundingLimits()
  const {answer, limits, isLoadingAnswer} = useWithdrawalData(page)
  const form = useForm<{withdrawalAmount?: string}>({
    initialValues: {},
    schema: RequestWithdrawalCardValidation({FUNDING_CONFIG, withdrawalLimits: limits}),
    validateOnMount: true,
    // The amount is stored before the page changes, so that the next step finds it in formData.
    onSubmit: ({withdrawalAmount}) => {
      page.addToFormData({withdrawalAmount})
      keyboard.dismiss()
      page.goToNextPage()
    },
  })
  // The check on mount may have used bounds of 0. Without this one, an amount typed before the
  // limits arrived could keep an outdated error. The void keeps the promise from being returned to
  // React, which expects a cleanup function or nothing.
  useEffect(() => void form.validate(), [form, limits, FUNDING_CONFIG])

  return (
    <Form form={form}>
      <PageCard>
        <Box alignItems="flex-end" mt={-20} mr={-20}>
          <MoreInfoButton about="How withdrawals work" size={30} onPress={explain} />
        </Box>
        <SkeletonArea connect={isLoadingAnswer}>
          <Row
            picture="walletSmall"
            label="Available Funds"
            value={formatAmountToCurrency(limits.maxWithdrawalLimit)}
          />
          <SecurityAnswer answer={answer} />
          <ZuntoInput
            name={form.name('withdrawalAmount')}
            label="Withdrawal Amount"
            placeholder="$1.00"
            keyboardType="numeric"
            returnKeyType="next"
            onSubmitEditing={() => void form.submit()}
            isCurrency
          />
        </SkeletonArea>
        <SubmitButton mt={30} label="Continue" disabled={!FUNDING_CONFIG} />
        {Number(limits.unspentCredits) > 0 ? (
          <Box mt={20}>
            <InformationMessage>{t('requestWithdrawalScreen.information')}</InformationMessage>
          </Box>
        ) : null}
      </PageCard>
    </Form>
  )
}
