/*
 * Shows tips for photographing one side of a document and opens the camera from its button. A
 * press first asks for the camera permission; when that request is over, the answer decides
 * between starting the capture and leaving the flow.
 */
import type {ReactElement} from 'react'
import {BulletList} from '@/components/lists/markedLists'
import {useCameraPermission} from '@/core/permissions/useCameraPermission'
import {useTranslation} from '@/core/hooks/useTranslation'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {Container, Paragraph, Title, Wrapper} from '../layout'
import type {DocumentStepProps} from '../types'
import {useResetIDVFlow} from '../useResetIDVFlow'
import {useMiSnapInFormFlow} from './useMiSnapInFormFlow'

/**
 * Only the two flow functions are taken from the step props; what differs between documents comes
 * in as texts, picture and docType.
 */
export interface CaptureInfoCardProps extends Pick<DocumentStepProps, 'addToFormData' | 'goToNextPage'> {
  texts: 'infoDLFronCard' | 'infoDLBackCard' | 'infoPassportFrontCard'
  picture: ReactElement
  docType: string
}

/** How to hold one side of a document; then the camera takes over. */
export const CaptureInfoCard = ({
  texts,
  picture,
  docType,
  addToFormData,
  goToNextPage,
}: CaptureInfoCardProps) => {
  const {t} = useTranslation(['mitekIDVerification', 'common'])
  const {title, subtitle, tipsHeading, tipsList} = t(texts, {returnObjects: true})
  // The answer isn't known at the press, so isGranted is read in onLoadingFinish, after
  // isRequesting has ended.
  const {isGranted, isRequesting, request} = useCameraPermission()
  const {exitIDVflow} = useResetIDVFlow()
  const {initializeCapture} = useMiSnapInFormFlow({
    successfulCallback: (captured) => {
      // The capture is stored before the page turns, so the next step can rely on it.
      addToFormData(captured)
      goToNextPage()
    },
  })

  return (
    <Wrapper>
      <Container>
        {picture}
        <Title>{title}</Title>
        <Paragraph mb={20}>{subtitle}</Paragraph>
        <Paragraph mb={10}>{tipsHeading}</Paragraph>
        <BulletList
          name={texts}
          items={tipsList.map((tip) => (
            <Paragraph key={tip} textAlign="left">
              {tip}
            </Paragraph>
          ))}
        />
        <ZuntoButton
          label={t('common:next')}
          style={{marginTop: 30}}
          isLoading={isRequesting}
          isFailed={!isGranted}
          onPress={() => void request()}
          onLoadingFinish={() => (isGranted ? void initializeCapture(docType) : exitIDVflow())}
        />
      </Container>
    </Wrapper>
  )
}
