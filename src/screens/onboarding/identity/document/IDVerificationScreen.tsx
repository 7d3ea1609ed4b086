import {useState} from 'react'
import {StepFlow} from '@/components/form-flow/StepFlow'
import {TitleHeader} from '@/components/header/TitleHeader'
import {useTranslation} from '@/core/hooks/useTranslation'
import {useComponentData} from './useComponentData'
import {useLeaveGuard} from './useLeaveGuard'

/** A parent proves who they are with a document and a selfie, and becomes a customer. */
export const IDVerificationScreen = () => {
  const {t} = useTranslation('idVerification')
  const [verificationPath, setVerificationPath] = useState('')
  const [pageNumber, setPageNumber] = useState(0)
  const {componentData} = useComponentData(verificationPath)
  useLeaveGuard(pageNumber > 0 && pageNumber < componentData.length - 1)

  return (
    <StepFlow
      title={t('headerTitle')}
      steps={componentData}
      shared={{verificationPath, setVerificationPath}}
      Header={TitleHeader}
      progressStepper={{
        selectedKey: 'scan',
        steps: [
          {key: 'scan', label: t('progressSteps.scan')},
          {key: 'selfie', label: t('progressSteps.selfie')},
          {key: 'about', label: t('progressSteps.about')},
        ],
      }}
      leavesByBackButton
      onPage={setPageNumber}
    />
  )
}
