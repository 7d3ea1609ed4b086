/*
 * Lets the parent choose between a driver's licence and a passport. The choice records consent,
 * sets the shared verification path and moves on. Two links sit inside the translated texts: one
 * leads to the bank's sign-in instead, the other opens a PDF.
 */
import {Trans} from 'react-i18next'
import {InformationMessage} from '@/components/notice-cards/InformationMessage'
import {APP_TERMS_PDF_URL} from '@/core/config/documents'
import {usePDFLink} from '@/overlays/document-viewer/usePDFLink'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Spinner} from '@/design-system/components/Spinner'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useVQLLoginIDVModal} from '../useVQLLoginIDVModal'
import {MiSnapDocTypes} from '@/platform/documentCapture/MiSnapDocTypes'
import {Container, IDIcon, Paragraph, Title, Wrapper} from './layout'
import type {DocumentStepProps} from './types'

const PAGE_ABOUT_PICTURES = 3

/**
 * Trans puts these elements in place of the tags named body and hyperlink in a translation, so the
 * keys must match the tag names in the texts.
 */
const spans = (onPress: () => void) => ({
  body: <></>,
  hyperlink: <Text role="link" textDecoration="underline" onPress={onPress} />,
})

export const IDVerificationChoiceCard = ({
  addToFormData,
  setVerificationPath,
  goToNextPage,
}: DocumentStepProps) => {
  const {t} = useTranslation('mitekIDVerification')
  const texts = t('idVerificationChoidCard', {returnObjects: true})
  // The link in the paragraph can't show progress itself, so isLoading drives a spinner below it.
  // The box around the spinner keeps its height of 40, and the buttons don't jump when it appears.
  const {isLoading, VQLAuthModal, handleNavigateToVQLLoginWebView} = useVQLLoginIDVModal()
  const {handleViewPDF} = usePDFLink(APP_TERMS_PDF_URL, PAGE_ABOUT_PICTURES)

  // Returns a handler for one document type; nothing is stored until the button is pressed.
  const choose = (documentType: string) => () => {
    addToFormData({consent: true})
    // IDVerificationScreen derives its steps from this path, so it is set before the page changes.
    setVerificationPath(documentType)
    goToNextPage()
  }

  return (
    <Wrapper>
      <Container>
        <IDIcon />
        <Title>{texts.title}</Title>
        <Paragraph>
          <Trans
            defaults={texts.paragraph}
            components={spans(() => void handleNavigateToVQLLoginWebView())}
          />
        </Paragraph>
        <Box height={40} justifyContent="center" alignItems="center">
          {isLoading ? <Spinner isLoading size={25} variant="secondary" /> : null}
        </Box>
        <Box gap={10}>
          <ZuntoButton label={texts.cta1} onPress={choose(MiSnapDocTypes.DRIVERS_FRONT_DOCTYPE)} />
          <Paragraph>{texts.or}</Paragraph>
          <ZuntoButton label={texts.cta2} onPress={choose(MiSnapDocTypes.PASSPORT_DOCTYPE)} />
        </Box>
        <Box mt={20}>
          <InformationMessage textStyle={{fontSize: 13, fontStyle: 'italic', lineHeight: 19}}>
            <Trans defaults={texts.infoMessage} components={spans(() => void handleViewPDF())} />
          </InformationMessage>
        </Box>
      </Container>
      {VQLAuthModal}
    </Wrapper>
  )
}
