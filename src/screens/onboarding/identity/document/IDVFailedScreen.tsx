/*
 * Offers the ways on after a failed check: the document again, the bank's sign-in, or logging out.
 * The route parameter selects the explanation and takes the first way off the screen when the
 * attempts are used up. useVQLLoginIDVModal runs the bank's way and supplies the button's loading
 * and failure state.
 */
import {ScrollView} from 'react-native'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Svg} from '@/design-system/components/Svg'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useNoWayBack, useScreenParams} from '@/routing/screen'
import {useIDVExit} from '@/screens/session/sign-out/useLogout'
import {useVQLLoginIDVModal} from '../useVQLLoginIDVModal'
import {Container, Paragraph, Title, Wrapper} from './layout'
import {useResetIDVFlow} from './useResetIDVFlow'

/** The document or the selfie wasn't accepted: what a parent can do now. */
export const IDVFailedScreen = () => {
  const {t} = useTranslation(['mitekIDVerification', 'common'])
  const texts = t('idvFailed', {returnObjects: true})
  // Set by whoever navigates here: the processing card passes true after MAX_INVALID_ATTEMPTS and
  // false after INVALID_DATA.
  const {hasMaxFailedAttempt} = useScreenParams('IDVFailedScreen')
  const {resetIDVFlow} = useResetIDVFlow()
  const {logoutAndExit} = useIDVExit()
  // The hook hands back its modal as something to render; left out of the tree below, it could not
  // appear.
  const {isLoading, isFailed, VQLAuthModal, handleNavigateToVQLLoginWebView} = useVQLLoginIDVModal()
  useNoWayBack()

  return (
    <ScrollView>
      <Wrapper>
        <Container>
          <Svg source="AlertIDError" alignSelf="center" mb={30} />
          <Title>{texts.title}</Title>
          <Paragraph mb={30}>
            {hasMaxFailedAttempt ? texts.maxAttemptsDescription : texts.description}
          </Paragraph>
          <Box gap={10}>
            {hasMaxFailedAttempt ? null : <ZuntoButton label={texts.tryAgainID} onPress={resetIDVFlow} />}
            <ZuntoButton
              label={texts.tryAgainVQL}
              isLoading={isLoading}
              isFailed={isFailed}
              onPress={() => void handleNavigateToVQLLoginWebView()}
            />
            <ZuntoButton theme="secondary" label={t('common:logout')} onPress={() => void logoutAndExit()} />
          </Box>
        </Container>
        {VQLAuthModal}
      </Wrapper>
    </ScrollView>
  )
}
