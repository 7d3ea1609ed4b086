/*
 * Explains the steps ahead and lets the parent go on with the document or turn to the bank. The
 * link in the disclaimer and the secondary button share one handler, so the button shows loading
 * and failure whichever of them was pressed.
 */
import {NumberedList} from '@/components/lists/markedLists'
import {InformationMessage} from '@/components/notice-cards/InformationMessage'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useVQLLoginIDVModal} from '../useVQLLoginIDVModal'
import {Container, DisclaimerLink, IDIcon, Paragraph, Title, Wrapper} from './layout'
import type {DocumentStepProps} from './types'

export const NextStepsCard = ({goToNextPage}: DocumentStepProps) => {
  const {t} = useTranslation(['mitekIDVerification', 'common'])
  // returnObjects makes t return the whole nextSteps branch, with verificationSteps as an array.
  // The text of a step is also its React key, so no two steps may read the same.
  const {title, description, verificationSteps, disclaimer, verifyWithVQL} = t('nextSteps', {
    returnObjects: true,
  })
  const {isLoading, isFailed, VQLAuthModal, handleNavigateToVQLLoginWebView} = useVQLLoginIDVModal()
  // The promise is dropped here; the outcome reaches the card through isLoading and isFailed.
  const askBank = () => void handleNavigateToVQLLoginWebView()
  return (
    <Wrapper>
      <Container>
        <IDIcon />
        <Title>{title}</Title>
        <Paragraph mb={30}>{description}</Paragraph>
        <NumberedList
          name="verification-steps"
          items={verificationSteps.map((step) => (
            <Text key={step} variant="body1-bold">
              {step}
            </Text>
          ))}
        />
        <Box my={20}>
          <InformationMessage>
            {disclaimer} <DisclaimerLink onPress={askBank}>{verifyWithVQL}</DisclaimerLink>
          </InformationMessage>
        </Box>
        <Box gap={10}>
          <ZuntoButton label={t('common:next')} onPress={goToNextPage} />
          <ZuntoButton
            theme="secondary"
            label={verifyWithVQL}
            isLoading={isLoading}
            isFailed={isFailed}
            onPress={askBank}
          />
        </Box>
      </Container>
      {VQLAuthModal}
    </Wrapper>
  )
}
