import type {ReactNode} from 'react'
import {richTextNodeToJSX} from '@/components/rich-text/richTextNodeToJSX'
import {nickNameOrFirstName} from '@/core/format/names'
import {Text} from '@/design-system/components/Text'
import {useIsSkeletonLoading} from '@/design-system/skeleton/SkeletonArea'
import {navigate} from '@/navigation/navigation'
import {analyticsService} from '@/services/analytics/analyticsService'
import {useAppSelector} from '@/store/hooks'
import {getMemberById, isCurrentUserParent} from '@/store/members/selectors'
import {selectLastCompletedAndNextAvailableTrivia} from '@/store/play/selectors'
import type {PlayTrivia} from '@/store/play/types'
import {CallToActionPaper} from './CallToActionPaper'

interface CallProps {
  childMemberId: string
  next?: PlayTrivia
  last?: PlayTrivia
}

const Body = ({children}: {children: ReactNode}) => (
  <Text variant="body1-book" textAlign="center">
    {children}
  </Text>
)

const TriviaName = ({children}: {children?: string}) => (
  <Text variant="body0" disableLoading>
    {children}
  </Text>
)

const contentStyles = {
  NORMAL: (content: ReactNode) => <Body>{content}</Body>,
  BOLD: (content: ReactNode) => (
    <Text variant="body0" textAlign="center" disableLoading>
      {content}
    </Text>
  ),
}

const track = (childMemberId: string, trivia: PlayTrivia, completed: boolean) =>
  analyticsService.trackEvent('trivia_CTA_clicked', {
    triviaId: trivia.triviaId,
    completed,
    triviaName: trivia.title,
    childMemberId,
  })

const ChildsCall = ({childMemberId, next}: CallProps) => {
  const isLoading = useIsSkeletonLoading()
  if (!next && !isLoading)
    return (
      <CallToActionPaper heading="You're all caught up!" picture="TOO_EASY">
        <Body>A new trivia will be released soon.</Body>
      </CallToActionPaper>
    )
  const start = () => {
    if (!next) return
    const {triviaId, title} = next
    track(childMemberId, next, false)
    navigate('TriviaStack', {screen: 'Trivia', params: {triviaId, triviaTitle: title, childMemberId}})
  }
  return (
    <CallToActionPaper
      heading="New trivia!"
      picture="bookWormMonster"
      action={{label: 'Get Started', onPress: start}}
    >
      <Body>
        <TriviaName>{next?.title}</TriviaName> is now available.
      </Body>
      {richTextNodeToJSX(next?.childTopCardContent, contentStyles)}
    </CallToActionPaper>
  )
}

const ParentsCall = ({childMemberId, next, last}: CallProps) => {
  const isLoading = useIsSkeletonLoading()
  const child = useAppSelector((state) => nickNameOrFirstName(getMemberById(state, childMemberId)))
  const trivia = next ?? last
  if (!trivia && !isLoading) return null

  const open = () => {
    if (!trivia) return
    track(childMemberId, trivia, !next)
    navigate('TriviaStack', {
      screen: 'TriviaOverview',
      params: {triviaId: trivia.triviaId, childMemberId},
    })
  }
  if (!next && !isLoading)
    return (
      <CallToActionPaper
        heading="All caught up!"
        picture="TOO_EASY"
        action={{label: 'See Results', onPress: open}}
      >
        <Body>
          {child} has recently completed the trivia <TriviaName>{trivia?.title}</TriviaName>.
        </Body>
      </CallToActionPaper>
    )
  return (
    <CallToActionPaper
      heading="What's new?"
      picture="bookWormMonster"
      action={{label: "See What Your Child's Learning", onPress: open}}
    >
      <Body>
        Next up for {child} is <TriviaName>{next?.title}</TriviaName>. While your child learns through the
        trivia, here are some tips for you to continue the conversation at home.
      </Body>
    </CallToActionPaper>
  )
}

/** Calls a child to its next trivia, and its parent to talk about it. */
export const TriviaCallToActionCard = ({childMemberId}: {childMemberId: string}) => {
  const {nextAvailableTrivia, lastCompletedTrivia} = useAppSelector((state) =>
    selectLastCompletedAndNextAvailableTrivia(state, childMemberId),
  )
  const Call = useAppSelector(isCurrentUserParent) ? ParentsCall : ChildsCall
  return <Call childMemberId={childMemberId} next={nextAvailableTrivia} last={lastCompletedTrivia} />
}
