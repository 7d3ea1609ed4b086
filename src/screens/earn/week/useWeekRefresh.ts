/*
 * Joins three loading flags of the store into one, and pairs it with a callback that fetches the
 * active week.
 */
import {
  selectActiveTaskPayoutsLoading,
  selectAllowanceIsLoading,
  selectPayoutChildResultsLoading,
} from '@/store/earn/selectors'
import {fetchActiveWeek} from '@/store/earn/weekActions'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import type {RootState} from '@/store/types'

/**
 * None of the three selectors is told which child is meant, so one flag alone keeps the spinner
 * turning.
 */
const selectIsWeekLoading = (state: RootState) =>
  selectActiveTaskPayoutsLoading(state) ||
  selectAllowanceIsLoading(state) ||
  selectPayoutChildResultsLoading(state)

/** For a `PullToRefresh`: fetches the child's active week again. */
export const useWeekRefresh = (childMemberId: string) => {
  const dispatch = useAppDispatch()
  const refreshing = useAppSelector(selectIsWeekLoading)
  const onRefresh = () => {
    // An empty id sends no request.
    if (childMemberId) void dispatch(fetchActiveWeek(childMemberId))
  }
  return {refreshing, onRefresh}
}
