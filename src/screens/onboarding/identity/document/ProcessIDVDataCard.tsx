/*
 * Shows the waiting page while useIDVerify checks the captured data. The card owns the animated
 * value and gives it to both the hook and the player, so the hook can move the animation without
 * rendering the card again. Once the hook reports a failure, an explanation and a button for
 * another try replace the waiting text.
 */
import {useState} from 'react'
import {Animated} from 'react-native'
import {lottieAnimations} from '@/design-system/assets/lottieAnimations'
import {Box} from '@/design-system/components/Box'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {LottiePlayer} from '@/platform/lottie'
import {Container, Paragraph, Title, Wrapper} from './layout'
import type {DocumentStepProps} from './types'
import {useIDVerify} from './useIDVerify'

const {uhoh} = defaultErrorContent

export const ProcessIDVDataCard = (page: DocumentStepProps) => {
  // The initializer runs on the first render only; a new value on each render would set the
  // animation back.
  const [loaderAnimatedValue] = useState(() => new Animated.Value(0))
  // The hook gets all of the step's props, since it also sends the form data and turns the page.
  const {hasFailed, tryAgain} = useIDVerify({...page, loaderAnimatedValue})
  return (
    <Wrapper>
      <Container>
        <Box width={135} height={120} top={-5} alignSelf="center">
          <LottiePlayer
            source={lottieAnimations.idvLoader}
            progress={loaderAnimatedValue}
            style={{width: '100%', height: '100%'}}
          />
        </Box>
        {hasFailed ? (
          // What explained the failure can be put aside with the back button.
          <>
            <Title>{uhoh.title}</Title>
            <Paragraph mb={30}>{uhoh.body}</Paragraph>
            <ZuntoButton label="Try Again" onPress={tryAgain} />
          </>
        ) : (
          <>
            <Title>Processing</Title>
            <Paragraph>{'This won’t take long! Please wait while we process your information. '}</Paragraph>
          </>
        )}
      </Container>
    </Wrapper>
  )
}
