/*
 * Thanks the child with a picture of the feedback just given, then leads on. If a child is signed
 * in and a next trivia is available, the footer button opens a modal that introduces it; otherwise
 * the button goes straight to Play. From the modal, the child can start that trivia or return to
 * Play. Both ways change the navigation first and then close the modal.
 */
import type {ReactNode} from 'react'
import {Card} from '@/design-system/components/Card'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useScreenWidth} from '@/design-system/theme/metrics'
import {rootNavigation} from '@/routing/rootNavigation'
import {DialogCard} from '@/overlays/modal-contents/DialogCard'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserChild} from '@/store/members/selectors'
import {selectPlayCategoryByTriviaId, selectLastCompletedAndNextAvailableTrivia} from '@/store/play/selectors'
import type {PlayTrivia} from '@/store/play/types'
import {goToPlay} from '../goToPlay'
import {richTextNodeToJSX} from '../rich-text/richTextNodeToJSX'
import {WizardScreen} from '../WizardScreen'
import {Feedback} from './Feedback'
import type {ResultsPageProps} from './types'

/**
 * Centres the text of the next trivia's card, with a heavier variant for bold than for normal
 * text.
 */
const look = {
  NORMAL: (content: ReactNode) => (
    <Text variant="body1-book" textAlign="center">
      {content}
    </Text>
  ),
  BOLD: (content: ReactNode) => (
    <Text variant="body1" textAlign="center">
      {content}
    </Text>
  ),
}

interface NextUpModalProps {
  childMemberId: string
  nextAvailableTrivia: PlayTrivia
}

const NextUpModal = ({childMemberId, nextAvailableTrivia}: NextUpModalProps) => {
  const {closeModal} = useModalSlot()
  const {triviaId, title, childTopCardContent} = nextAvailableTrivia
  // The category is looked up from the trivia, since the list screen beneath it needs a category
  // id and the props carry none.
  const categoryId = useAppSelector(
    (state) => selectPlayCategoryByTriviaId(state, triviaId)?.categoryId ?? '',
  )

  // Replaces the whole stack. Index 1 puts the trivia in front with its list at index 0, so going
  // back from the trivia leads to the list.
  const start = () => {
    // The next trivia lies on the list of its topic; the finished one and its results are gone.
    rootNavigation.reset({
      index: 1,
      routes: [
        {name: 'TriviaList', params: {categoryId, childMemberId}},
        {name: 'Trivia', params: {triviaId, triviaTitle: title, childMemberId}},
      ],
    })
    closeModal()
  }
  // Closes the modal too, as it would otherwise be left open over Play.
  const backToPlay = () => {
    goToPlay()
    closeModal()
  }

  return (
    <DialogCard>
      <Text variant="h2" accessibilityRole="header" textAlign="center">
        Next Up!
      </Text>
      <Text variant="body1" textAlign="center">
        {title}
      </Text>
      {richTextNodeToJSX(childTopCardContent, look)}
      <Image source="bookWormMonster" height={95} my={20} />
      <ZuntoButton label="Let's Go!" onPress={start} />
      <ZuntoButton theme="secondary" label="Back to Play" mt={10} onPress={backToPlay} />
    </DialogCard>
  )
}

/** Thanks for the feedback, and leads to the next trivia where there is one. */
export const FeedbackSent = ({childMemberId, formData: {enumFeedback}}: ResultsPageProps) => {
  const {openModal} = useModalSlot()
  // The card's width, and the base for its height below.
  const width = useScreenWidth() - 40
  const isChild = useAppSelector(isCurrentUserChild)
  // Selected for the child in the params, so the offer follows that child's progress.
  const {nextAvailableTrivia} = useAppSelector((state) =>
    selectLastCompletedAndNextAvailableTrivia(state, childMemberId),
  )
  // Undefined for anyone but a child, even if a trivia is available. The button's label and its
  // action both read this one value, so they can't disagree.
  const next = isChild ? nextAvailableTrivia : undefined
  const goOn = () => {
    // Nothing to offer, so this returns before any modal is opened.
    if (!next) return goToPlay()
    openModal({
      name: 'Next Up Modal',
      component: <NextUpModal childMemberId={childMemberId} nextAvailableTrivia={next} />,
    })
  }

  // The card starts from a height of 140 and grows into free space, up to a limit in the ratio 274
  // to 335: a screen 375 wide gives a width of 335 and a limit of 274. The feedback key serves
  // both as the picture's name and to look up the words, so the form must hold it before this page
  // is drawn.
  return (
    <WizardScreen
      background="zuntoYellow"
      footer={<ZuntoButton theme="secondary" label={next ? 'Next' : 'Back to Play'} onPress={goOn} />}
    >
      {/* On a short phone it gives way to the words below. */}
      <Card
        width={width}
        flexGrow={1}
        flexBasis={140}
        maxHeight={(width * 274) / 335}
        alignItems="center"
        justifyContent="center"
      >
        <Image source={enumFeedback} flex={1} width="100%" maxHeight={240} mb={10} />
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
