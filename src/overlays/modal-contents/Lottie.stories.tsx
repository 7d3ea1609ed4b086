/*
 * Makes one catalogue story for each listed animation, playing by itself in an endless loop inside
 * a full-screen frame. The name does double duty: it finds the animation's source and labels its
 * story.
 */
import {Lottie} from './Lottie'
import {lottieAnimations, type AnimationName} from '@/design-system/assets/lottieAnimations'
import {Box} from '@/design-system/components/Box'
import {centred, fullScreen} from '@/component-catalogue/frames'
import {story, type StoryGroup} from '@/component-catalogue/story'

const shown: readonly AnimationName[] = [
  'addfunds',
  'cardwiggle',
  'checklist',
  'invitekids',
  'notifications',
  'onlineShopping',
  'reactions',
  'retail',
  'tasks',
  'timeline',
  'wallet',
  'uhoh',
  'roundLoader',
  'roundLoaderCheck',
  'roundLoaderFail',
  'checkMark',
  'playComingSoon',
  'playOnboardingInterstitial',
  'whatIsPlayMonster',
  'physicalCardComingSoon',
  'spinner',
  'fingerprint',
  'Zloader',
  'facialrecognition',
]

/**
 * Only the label is respelt: 'Zloader' is listed as 'ZLoader', while the lookup keeps the key
 * 'Zloader'.
 */
export const lottieStories: StoryGroup = {
  kind: 'Lottie',
  Frame: centred(fullScreen),
  stories: shown.map((name) =>
    story(name === 'Zloader' ? 'ZLoader' : name, () => (
      <Box>
        <Lottie source={lottieAnimations[name]} autoPlay loop />
      </Box>
    )),
  ),
}
