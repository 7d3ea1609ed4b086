import {batch} from '../batch'
import {fetchFamilyNews} from '../members/familyNews'
import {isCurrentUserParent, sortedChildrenState} from '../members/selectors'
import type {Outcome} from '../requests/serverAction'
import {readNow} from '../requests/stale'
import type {AppThunk} from '../types'
import {getChildAllowance} from './allowanceActions'
import {selectIsPayDayRunning} from './historySelectors'
import {getActiveTaskPayouts} from './taskActions'

/** Every child's tasks, side by side. Screens hear once that they are on their way, not once a child. */
export const fetchChildrensTasks = (): AppThunk<Promise<Outcome<void>[]>> => (dispatch, getState) =>
  batch(() =>
    Promise.all(
      sortedChildrenState(getState()).map(({memberId}) => dispatch(getActiveTaskPayouts(memberId))),
    ),
  )

/**
 * A child's allowance and tasks of this week. One child's unsettled pay day holds up the whole family's week, so a
 * parent asks for everybody's tasks until it is over. Then the money has moved, too.
 */
export const fetchActiveWeek =
  (memberId: string): AppThunk<Promise<Outcome<unknown>[]>> =>
  async (dispatch, getState) => {
    const wasPayDayRunning = selectIsPayDayRunning(getState())
    const isForAll = isCurrentUserParent(getState()) && wasPayDayRunning
    const [allowance, tasks] = await Promise.all([
      dispatch(getChildAllowance(memberId)),
      isForAll ? dispatch(fetchChildrensTasks()) : dispatch(getActiveTaskPayouts(memberId)),
    ])
    if (wasPayDayRunning && !selectIsPayDayRunning(getState()))
      void dispatch(readNow(fetchFamilyNews, 'family', 'money'))
    return [allowance, tasks].flat()
  }
