/*
 * Builds the home card from two facts: whether the reader is a parent, and whether the child has a
 * trivia waiting. Those pick one of four small components, which differ in wording, picture and
 * button but share one paper layout. The chosen trivia, the child's name and a press handler are
 * worked out once and passed down alike. A press is tracked first, then leads a child into the
 * trivia and a parent to its overview.
 */
import type {ReactNode} from 'react'
import {analyticsService} from '@/core/analytics/analyticsService'
import {nickNameOrFirstName} from '@/core/format/names'
import {Box} from '@/design-system/components/Box'
import {Button} from '@/design-system/components/Button'
import {Card, type CardProps} from '@/design-system/components/Card'
import {Image, type PictureSource, type ImageName} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {useIsSkeletonLoading} from '@/design-system/skeleton/SkeletonArea'
import {useAppSelector} from '@/store/hooks'
import {getMemberById, isCurrentUserParent} from '@/store/members/selectors'
import {selectLastCompletedAndNextAvailableTrivia} from '@/store/play/selectors'
import type {PlayTrivia} from '@/store/play/types'
import {openTrivia, openTriviaOverview} from '../openTrivia'
import {PopIn} from '../PopIn'
import {richTextNodeToJSX} from '../rich-text/richTextNodeToJSX'

/** The card that calls a child to its next trivia. */
const Paper = (props: CardProps) => (
  <Card shadow="small" justifyContent="center" alignItems="center" m={10} {...props} />
)

const PaperPicture = ({source}: {source: PictureSource}) => (
  <Box width="100%" height={100} mt={20} mb={10}>
    <Image source={source} width="100%" height="100%" />
  </Box>
)

/**
 * Without an action the paper has no button, as for a child that is done.
 */
interface PaperProps {
  heading: string
  children: ReactNode
  picture: ImageName
  action?: {label: string; onPress: () => void}
}

const CallToActionPaper = ({heading, children, picture, action}: PaperProps) => {
  // It also serves as the key of PopIn: when loading ends, the key goes from "true" to "false", so
  // React mounts PopIn afresh instead of updating the one shown during loading.
  const isLoading = useIsSkeletonLoading()
  return (
    <Paper>
      <Text variant="hero" fontSize={16} textAlign="center" mb={20} accessibilityRole="header">
        {heading}
      </Text>
      {children}
      {/* Whoever stands there comes in once the call is real. */}
      <PopIn key={`${isLoading}`} style={{width: '100%'}}>
        <PaperPicture source={picture} />
      </PopIn>
      {action ? (
        <Button width="100%" mt={10} onPress={action.onPress}>
          {action.label}
        </Button>
      ) : null}
    </Paper>
  )
}

interface CallProps {
  /** Absent while it loads. */
  trivia?: PlayTrivia
  childName: string
  open: () => void
}

const Body = ({children}: {children: ReactNode}) => (
  <Text variant="body1-book" textAlign="center">
    {children}
  </Text>
)

const Name = ({children}: {children: ReactNode}) => (
  <Text variant="body0" disableLoading>
    {children}
  </Text>
)

/**
 * The rich text is drawn through these two looks, so its bold parts match the trivia names in the
 * sentences around it.
 */
const contentLook = {
  NORMAL: (content: ReactNode) => <Body>{content}</Body>,
  BOLD: (content: ReactNode) => <Name>{content}</Name>,
}

/**
 * The title and the content are read with "?." because this version is also drawn while the trivia
 * is still loading.
 */
const ChildsNext = ({trivia, open}: CallProps) => (
  <CallToActionPaper
    heading="New trivia!"
    picture="bookWormMonster"
    action={{label: 'Get Started', onPress: open}}
  >
    <Body>
      <Name>{trivia?.title}</Name> is now available.
    </Body>
    {richTextNodeToJSX(trivia?.childTopCardContent, contentLook)}
  </CallToActionPaper>
)

/**
 * Takes no props, though it is rendered with the same ones as the other three, which is why it
 * also suits a child that has no trivia at all.
 */
const ChildIsDone = () => (
  <CallToActionPaper heading="You're all caught up!" picture="TOO_EASY">
    <Body>A new trivia will be released soon.</Body>
  </CallToActionPaper>
)

const ParentsNext = ({trivia, childName, open}: CallProps) => (
  <CallToActionPaper
    heading="What's new?"
    picture="bookWormMonster"
    action={{label: "See What Your Child's Learning", onPress: open}}
  >
    <Body>
      Next up for {childName} is <Name>{trivia?.title}</Name>. While your child learns through the trivia,
      here are some tips for you to continue the conversation at home.
    </Body>
  </CallToActionPaper>
)

const ParentsChildIsDone = ({trivia, childName, open}: CallProps) => (
  <CallToActionPaper
    heading="All caught up!"
    picture="TOO_EASY"
    action={{label: 'See Results', onPress: open}}
  >
    <Body>
      {childName} has recently completed the trivia <Name>{trivia?.title}</Name>.
    </Body>
  </CallToActionPaper>
)

/** Calls a child to its next trivia, and its parent to talk about it. */
export const TriviaCallToActionCard = ({childMemberId}: {childMemberId: string}) => {
  const isLoading = useIsSkeletonLoading()
  const isParent = useAppSelector(isCurrentUserParent)
  const childName = useAppSelector((state) => nickNameOrFirstName(getMemberById(state, childMemberId)))
  const {nextAvailableTrivia: next, lastCompletedTrivia: last} = useAppSelector((state) =>
    selectLastCompletedAndNextAvailableTrivia(state, childMemberId),
  )
  // The next trivia wins over the last completed one, so the two "caught up" versions get the
  // completed trivia, if there is one.
  const trivia = next ?? last
  // Loading counts as having a next trivia. A parent whose data is still on its way, with both
  // trivias undefined, so gets the "What's new?" layout and not an empty place.
  const hasNext = isLoading || !!next

  // Does nothing until there is a trivia to open. As the next trivia is preferred, a missing one
  // means that the pressed trivia is the last completed one, hence "completed" is the negation of
  // "next".
  const open = () => {
    if (!trivia) return
    analyticsService.trackEvent('trivia_CTA_clicked', {
      triviaId: trivia.triviaId,
      completed: !next,
      triviaName: trivia.title,
      childMemberId,
    })
    if (isParent) openTriviaOverview(childMemberId, trivia)
    else openTrivia(childMemberId, trivia)
  }

  // No trivia at all: there is nothing to tell a parent.
  if (isParent && !hasNext && !last) return null
  // Both versions are chosen by reader first, then by progress: a parent with a next trivia gets
  // ParentsNext, a child without one gets ChildIsDone. This stands after the early return, and the
  // hooks stand before it, so they run in the same order on each render.
  const [Next, IsDone] = isParent ? [ParentsNext, ParentsChildIsDone] : [ChildsNext, ChildIsDone]
  const Call = hasNext ? Next : IsDone
  return <Call trivia={trivia} childName={childName} open={open} />
}
