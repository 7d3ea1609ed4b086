import {Card} from '@/design-system/components/Card'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useScreenWidth} from '@/design-system/theme/metrics'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserChild} from '@/store/members/selectors'
import {selectLastCompletedAndNextAvailableTrivia} from '@/store/play/selectors'
import {goToPlay} from '../goToPlay'
import {WizardScreen} from '../WizardScreen'
import {Feedback} from './Feedback'
import {NextUpModal} from './NextUpModal'
import type {ResultsPageProps} from './types'

/** Thanks for the feedback, and leads to the next trivia where there is one. */
export const FeedbackSent = ({childMemberId, formData: {enumFeedback}}: ResultsPageProps) => {
  const {openModal} = useModalSlot()
  const width = useScreenWidth() - 40
  const isChild = useAppSelector(isCurrentUserChild)
  const {nextAvailableTrivia} = useAppSelector((state) =>
    selectLastCompletedAndNextAvailableTrivia(state, childMemberId),
  )
  const next = isChild ? nextAvailableTrivia : undefined
  const goOn = () => {
    if (!next) return goToPlay()
    openModal({
      name: 'Next Up Modal',
      component: <NextUpModal childMemberId={childMemberId} nextAvailableTrivia={next} />,
    })
  }

  return (
    <WizardScreen
      footer={<ZuntoButton theme="secondary" label={next ? 'Next' : 'Back to Play'} onPress={goOn} />}
    >
      <Card width={width} height={(width * 274) / 335} alignItems="center" justifyContent="center">
        <Image source={enumFeedback} flex={1} width="100%" mb={10} />
        <Text variant="body0">{Feedback[enumFeedback]}</Text>
      </Card>
      <Text variant="h2" accessibilityRole="header" textAlign="center" my={20}>
        Thanks for helping us!
      </Text>
      <Text variant="h2" fontFamily="regular" textAlign="center" mb={30}>
        We’ll send your feedback to the lab where we make new trivia.
      </Text>
      <Text variant="h2" fontFamily="regular" textAlign="center">
        Please note as you complete more trivia, they'll increase in difficulty.
      </Text>
    </WizardScreen>
  )
}
