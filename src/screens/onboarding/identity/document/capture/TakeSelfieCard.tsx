import {useTranslation} from '@/core/hooks/useTranslation'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {Container, Paragraph, SelfieIcon, Title, Wrapper} from '../layout'
import type {DocumentStepProps} from '../types'
import {useFacialCaptureInFormFlow} from './useFacialCaptureInFormFlow'

const ADVICE = `Keep your face within the circle and blink when prompted.

We'll only use this to compare your face to your photo ID.`

export const TakeSelfieCard = ({addToFormData, goToNextPage}: DocumentStepProps) => {
  const {t} = useTranslation('common')
  const {initializeFacialCapture} = useFacialCaptureInFormFlow({
    successfulCallback: (captured) => {
      addToFormData(captured)
      goToNextPage()
    },
  })
  return (
    <Wrapper>
      <Container>
        <SelfieIcon />
        <Title>Take A Selfie</Title>
        <Paragraph mb={30}>{ADVICE}</Paragraph>
        <ZuntoButton label={t('next')} onPress={() => void initializeFacialCapture()} />
      </Container>
    </Wrapper>
  )
}
