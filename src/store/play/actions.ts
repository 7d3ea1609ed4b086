import {playService} from './service'
import {getCurrentUserMemberId} from '../members/selectors'
import {changeOnce, nobodyToAsk} from '../orders/changeOnce'
import {asPayload, freshId, track, wholeFailure, type Outcome} from '../requests/serverAction'
import type {AppThunk} from '../types'
import type {PlayData} from './types'

/** All lessons, trivias and tips. */
export const getPlayData =
  (requestId = freshId()): AppThunk<Promise<Outcome<PlayData>>> =>
  (dispatch) =>
    track(
      dispatch,
      {type: 'GET_PLAY_DATA', requestId, errorOf: wholeFailure},
      playService.getPlayData,
      asPayload,
    )

/** The answers that a child, or whoever is signed in, has saved. */
export const getChildTriviaAnswers =
  (childMemberId?: string, requestId = freshId()): AppThunk<Promise<Outcome<string[]>>> =>
  (dispatch, getState) => {
    const memberId = childMemberId || getCurrentUserMemberId(getState())
    return track(
      dispatch,
      {type: 'CHILDREN/GET_CHILD_TRIVIA_ANSWERS', memberId, requestId, errorOf: wholeFailure},
      async () => (await playService.getCmsAnswers(childMemberId)).map(({cmsAnswerId}) => cmsAnswerId),
      (cmsAnswerIds) => ({memberId, cmsAnswerIds}),
    )
  }

/** A trivia played again after a lost answer would be saved with two answers to each question. */
const saveOnce = (answerIds: string[]) => {
  const look = async () => {
    const saved = new Set((await playService.getCmsAnswers()).map(({cmsAnswerId}) => cmsAnswerId))
    return answerIds.every((answerId) => saved.has(answerId)) ? {value: undefined} : undefined
  }
  const send = async () => void (await playService.saveCmsAnswerIds(answerIds))
  return changeOnce<void>({name: `trivia ${answerIds.join()}`, look, customer: nobodyToAsk}, send)
}

/** What a child chose in a trivia that it has just finished for the first time. */
export const saveChildTriviaAnswers =
  (answerIds: string[], requestId = freshId()): AppThunk<Promise<Outcome>> =>
  (dispatch, getState) =>
    track(
      dispatch,
      {type: 'CHILDREN/SAVE_CHILD_TRIVIA_ANSWERS', requestId, errorOf: wholeFailure},
      () => dispatch(saveOnce(answerIds)),
      () => ({memberId: getCurrentUserMemberId(getState()), cmsAnswerIds: answerIds}),
    )

/** What every screen of Play needs, side by side. */
export const loadPlay =
  (memberId?: string): AppThunk<Promise<Outcome[]>> =>
  (dispatch) =>
    Promise.all([dispatch(getPlayData()), dispatch(getChildTriviaAnswers(memberId))])
