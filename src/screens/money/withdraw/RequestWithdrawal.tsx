import {useEffect, useEffectEvent} from 'react'
import {PageCard} from '@/components/PageCard'
import {MoreInfoButton} from '@/components/help/MoreInfoButton'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {InformationMessage} from '@/components/notice-cards/InformationMessage'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm} from '@/core/form/Form'
import {formatAmountToCurrency} from '@/core/format/money'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {SkeletonArea} from '@/design-system/skeleton/SkeletonArea'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {keyboard} from '@/platform/keyboard'
import {useFundingLimits} from '@/store/appConfig/useFundingLimits'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {setStorageItem} from '@/store/storage/actions'
import {pluckStorageData} from '@/store/storage/selectors'
import {Row, SecurityAnswer} from '../pageParts'
import {HowItWorksModal} from './HowItWorksModal'
import {RequestWithdrawalCardValidation} from './RequestWithdrawalCardValidation'
import type {WithdrawStep} from './steps'
import {useWithdrawalData} from './useWithdrawalData'

/** Explains itself until it has been closed once on this device. */
const useHowItWorks = () => {
  const dispatch = useAppDispatch()
  const {openModal} = useModalSlot()
  const isNew = useAppSelector((state) => pluckStorageData(state).showWithdrawFundsModal !== false)

  const close = () => {
    if (isNew) dispatch(setStorageItem({key: 'showWithdrawFundsModal', value: false}))
  }
  const explain = () => openModal({name: 'How it works', component: <HowItWorksModal onPress={close} />})
  const welcome = useEffectEvent(() => {
    if (isNew) explain()
  })
  useEffect(() => welcome(), [])
  return explain
}

export const RequestWithdrawal = ({isPageShowing, addToFormData, goToNextPage}: WithdrawStep) => {
  const {t} = useTranslation('referAFriend')
  const explain = useHowItWorks()
  const FUNDING_CONFIG = useFundingLimits()
  const {answer, limits, isLoadingAnswer} = useWithdrawalData(isPageShowing)
  const form = useForm<{withdrawalAmount?: string}>({
    initialValues: {},
    schema: RequestWithdrawalCardValidation({FUNDING_CONFIG, withdrawalLimits: limits}),
    validateOnMount: true,
    onSubmit: ({withdrawalAmount}) => {
      addToFormData({withdrawalAmount})
      keyboard.dismiss()
      goToNextPage()
    },
  })
  useEffect(() => void form.validate(), [form, limits, FUNDING_CONFIG])

  return (
    <Form form={form}>
      <PageCard>
        <Box alignItems="flex-end" mt={-20} mr={-20}>
          <MoreInfoButton size={30} onPress={explain} />
        </Box>
        <SkeletonArea connect={isLoadingAnswer}>
          <Row
            picture="walletSmall"
            label="Available Funds"
            value={formatAmountToCurrency(limits.maxWithdrawalLimit)}
          />
          <SecurityAnswer answer={answer} />
          <ZuntoInput
            name="withdrawalAmount"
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
