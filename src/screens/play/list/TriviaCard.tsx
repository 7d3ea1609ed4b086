/*
 * Draws one trivia of a category and decides what a press on it does. The child's progress in the
 * store tells whether the trivia is completed, next or locked; the look follows from that alone,
 * while the press also depends on who is signed in. A child is stopped at a locked trivia by a
 * modal that offers the next one, plays an open one, and reviews a completed one. A parent is led
 * to the overview in each case.
 */
import {StyleSheet, View} from 'react-native'
import {Config} from '@/core/config/Config'
import {images} from '@/design-system/assets/images'
import {Box} from '@/design-system/components/Box'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {analyticsService} from '@/core/analytics/analyticsService'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserChild} from '@/store/members/selectors'
import {selectIsTriviaCompleted, selectLastCompletedAndNextAvailableTrivia} from '@/store/play/selectors'
import type {PlayTrivia} from '@/store/play/types'
import {BadgeNext} from '../BadgeNext'
import {openTrivia, openTriviaOverview} from '../openTrivia'
import {PlayCard} from '../PlayCard'

/**
 * Serves as the modal's name and as the title it shows.
 */
const NAME = 'This trivia is locked'

/** Explains a locked trivia, and leads to the one that has to come first. */
const useTriviaLockedModal = (childMemberId: string, nextAvailableTrivia?: PlayTrivia) => {
  // The slot comes from context, so the card has to be rendered below a provider of it.
  const {openModal} = useModalSlot()

  const contentFor = (next: PlayTrivia) => ({
    body: (
      <>
        It looks like you need to complete <Text variant="body1-bold">{next.title}</Text> before you can do
        this trivia.
      </>
    ),
    button: {
      label: "Let's Go!",
      // Leads to the next available trivia, not to the locked one that was pressed.
      onPress: () => openTrivia(childMemberId, next),
    },
    secondaryButton: {label: 'Close'},
  })
  // For a child with no next trivia there is nothing to lead to, so one closing button is left.
  const withoutNext = {body: "This trivia isn't available yet.", button: {label: 'Close'}}

  const openTriviaLockedModal = () =>
    openModal({
      name: NAME,
      component: (
        <ErrorModal
          imageSource={images.triviaLockedModalIcon}
          title={NAME}
          {...(nextAvailableTrivia ? contentFor(nextAvailableTrivia) : withoutNext)}
        />
      ),
    })
  return {openTriviaLockedModal}
}

interface Props {
  trivia: PlayTrivia
  /** Its place in its category, from 1. */
  number: number
  childMemberId: string
}

export const TriviaCard = ({trivia, number, childMemberId}: Props) => {
  const {triviaId, title, description} = trivia
  const isChild = useAppSelector(isCurrentUserChild)
  const isCompleted = useAppSelector((state) => selectIsTriviaCompleted(state, childMemberId, triviaId))
  // Progress is asked for the child named in the props, who needn't be the one signed in: a parent
  // sees the child's badge and locks.
  const next = useAppSelector(
    (state) => selectLastCompletedAndNextAvailableTrivia(state, childMemberId).nextAvailableTrivia,
  )
  const {openTriviaLockedModal} = useTriviaLockedModal(childMemberId, next)
  const isNext = triviaId === next?.triviaId
  // A trivia is open if it is completed or next, and lesson preview opens them all. With "done"
  // completed and "next" following it, "later" is locked.
  const isLocked = !Config.isLessonPreview && !isNext && !isCompleted

  const open = () => {
    // A lock stops a child only. A parent sees the same veil and lock on "later", yet gets to its
    // overview, and the event says locked: false.
    const isStopped = isChild && isLocked
    analyticsService.trackEvent('trivia_clicked', {
      childMemberId,
      completed: isCompleted,
      triviaId,
      triviaName: title,
      locked: isStopped,
    })
    // The order of the cases matters: a locked trivia is also uncompleted, so it would be played
    // if the second case were asked first.
    if (isStopped) openTriviaLockedModal()
    else if (isChild && !isCompleted) openTrivia(childMemberId, trivia)
    else openTriviaOverview(childMemberId, trivia)
  }

  return (
    <View>
      {isNext ? <BadgeNext /> : null}
      <PlayCard flexDirection="row" alignItems="center" p={20} borderRadius={20} onPress={open}>
        <Box style={styles.number}>
          <Text variant="hero">{number}</Text>
        </Box>
        <Box flex={1} ml={20}>
          <Text variant="body1" style={styles.title} mr={isLocked ? 20 : 0}>
            {title}
          </Text>
          <Text variant="body2-book">{description}</Text>
        </Box>
        {isLocked ? (
          <>
            <View style={styles.veil} />
            <Svg source="TriviaLock" accessibilityLabel="Locked" style={styles.lock} />
          </>
        ) : null}
      </PlayCard>
    </View>
  )
}

/**
 * The number's radius is half its side, 68 / 2 = 34, which makes it a circle. The veil and the
 * lock are taken out of the row's flow, so a locked card keeps its layout; the veil repeats the
 * card's radius of 20 to match its corners.
 */
const styles = StyleSheet.create({
  number: {
    width: 68,
    height: 68,
    borderRadius: 34,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#feda4a',
  },
  title: {textTransform: 'uppercase'},
  veil: {...StyleSheet.absoluteFill, borderRadius: 20, backgroundColor: 'rgba(255, 255, 255, 0.4)'},
  lock: {position: 'absolute', top: 10, right: 10},
})
