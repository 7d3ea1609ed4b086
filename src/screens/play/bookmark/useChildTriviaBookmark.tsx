/*
 * Compares the age of the stored bookmark with a range of hours when the screen mounts. If it
 * fits, play starts loading, a modal offers the way back to the trivia, and the bookmark is
 * deleted so that it is offered once. One outside the range stays in the store, where a screen
 * with another range can still take it.
 */
import {useEffect, useEffectEvent} from 'react'
import {moment} from '@/core/format/dates'
import {Text} from '@/design-system/components/Text'
import {ChoicesModal} from '@/overlays/modal-contents/ChoicesModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import {loadPlay} from '@/store/play/actions'
import {useStorage} from '@/store/storage/useStorage'
import {openTrivia} from '../openTrivia'

interface UnfinishedTriviaProps {
  childMemberId: string
  triviaId: string
  triviaTitle: string
}

const UnfinishedTriviaModal = ({childMemberId, triviaId, triviaTitle}: UnfinishedTriviaProps) => (
  <ChoicesModal
    image="confusedMonster"
    body={
      <>
        <Text variant="h2">Uh oh!</Text>
        {'\n\n'}
        <Text variant="body0-book">
          You closed the app before we could save your answers! Go back to the trivia and try again.
        </Text>
      </>
    }
    buttons={[
      {
        label: 'Go to Trivia',
        onPress: () => openTrivia(childMemberId, {triviaId, title: triviaTitle}),
      },
      {label: 'Close', theme: 'secondary'},
    ]}
  />
)

/**
 * Leads a child back to a trivia during which the application was closed. Looks once, when the screen opens, and only
 * at a trivia that was left so many whole hours ago.
 */
export const useChildTriviaBookmark = (fromHours = 0, beforeHours = 999) => {
  const dispatch = useAppDispatch()
  const {openModal} = useModalSlot()
  const {storage, deleteValue, StorageType} = useStorage()
  const childMemberId = useAppSelector(getCurrentUserMemberId)

  // As an effect event it sees the current storage and member, though the effect below lists no
  // dependencies.
  const check = useEffectEvent(() => {
    const {triviaBookmark} = storage
    if (!triviaBookmark) return
    const milliseconds = moment().diff(triviaBookmark.date)
    const hours = moment().diff(triviaBookmark.date, 'hours')
    // Whole hours are cut towards zero, so a date one minute ahead gives 0 and would pass a range
    // from 0; the milliseconds, being negative, rule it out. The lower bound is included, the
    // upper one isn't.
    if (milliseconds < 0 || hours < fromHours || hours >= beforeHours) return
    void dispatch(loadPlay())
    openModal({
      name: 'App closed before completing trivia',
      component: <UnfinishedTriviaModal {...triviaBookmark} childMemberId={childMemberId} />,
    })
    deleteValue({key: StorageType.TRIVIA_BOOKMARK})
  })
  useEffect(() => check(), [])
}
