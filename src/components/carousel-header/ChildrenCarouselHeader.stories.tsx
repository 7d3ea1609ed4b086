import Decimal from 'decimal.js'
import {useRef} from 'react'
import {ScrollView} from 'react-native'
import {Provider} from 'react-redux'
import {legacy_createStore as createStore, type Reducer} from 'redux'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {story, type StoryGroup} from '@/design-system/catalogue/story'
import {useAppSelector} from '@/store/hooks'
import {getMemberById} from '@/store/members/selectors'
import {RegistrationStatus, UserType, type Member} from '@/store/members/types'
import {rootReducer} from '@/store/rootReducer'
import type {RootState} from '@/store/types'
import {inStack} from '../storyFrames'
import {withChildrenCarouselHeader, type CarouselScreenProps} from './withChildrenCarouselHeader'

const member = (firstName: string, own: Partial<Member>): Member => ({
  memberId: firstName,
  firstName,
  lastName: 'Tremblay',
  email: `${firstName.toLowerCase()}@example.com`,
  dateOfBirth: '2014-05-01',
  userType: UserType.Child,
  registrationStatus: RegistrationStatus.activated,
  card: firstName,
  ...own,
})

const members = [
  member('Claire', {userType: UserType.Parent, accentColor: 'blue'}),
  member('Maya', {createdAt: '2025-01-01T12:00:00Z', accentColor: 'purple'}),
  member('Noah', {createdAt: '2025-02-01T12:00:00Z', accentColor: 'green'}),
  member('Zoe', {createdAt: '2025-03-01T12:00:00Z', accentColor: 'pink'}),
]

const family = () => {
  const empty = (rootReducer as unknown as Reducer<RootState>)(undefined, {type: 'START'})
  const state = {
    ...empty,
    currentUser: {...empty.currentUser, memberId: 'Claire'},
    members: Object.fromEntries(members.map((each) => [each.memberId, each])),
    cards: Object.fromEntries(
      members.map(({memberId}, index) => [
        memberId,
        {accountId: memberId, balance: new Decimal('12.50').times(index + 1)},
      ]),
    ),
  }
  return createStore(() => state)
}

const Days = ({selectedChildMemberId, getScrollViewOffset, useExpandCarouselHeader}: CarouselScreenProps) => {
  const list = useRef<ScrollView>(null)
  const child = useAppSelector((state) => getMemberById(state, selectedChildMemberId))
  useExpandCarouselHeader(() => list.current?.scrollTo({y: 0, animated: true}))
  return (
    <ScrollView
      ref={list}
      style={{width: '100%'}}
      onScroll={getScrollViewOffset}
      scrollEventThrottle={16}
      tabIndex={0}
    >
      <Text variant="h2" accessibilityRole="header" m={20}>
        {child?.firstName}’s days
      </Text>
      {Array.from({length: 40}, (_, day) => (
        <Box key={day} p={20} borderTopWidth={1} borderColor="lightGrey">
          <Text variant="body1-book">Day {day + 1}</Text>
        </Box>
      ))}
    </ScrollView>
  )
}

const Tab = inStack(withChildrenCarouselHeader(Days))
const store = family()

export const carouselHeaderStories: StoryGroup = {
  kind: 'ChildrenCarouselHeader',
  Frame: ({children}) => <Provider store={store}>{children}</Provider>,
  stories: [story('on a tab', Tab)],
}
