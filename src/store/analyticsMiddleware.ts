/*
 * Watches the actions on their way to the store and reports three of them: a change of screen, a
 * login and a sent child invite. The others pass without a report.
 */
import type {Middleware} from 'redux'
import {NAVIGATION_SCREEN_CHANGED} from '@/core/tracking/screenReport'
import type {StoreAction} from './actionTypes'
import {analyticsService} from '@/core/analytics/analyticsService'

const track = (action: StoreAction) => {
  switch (action.type) {
    case NAVIGATION_SCREEN_CHANGED: {
      const {screenName, path, params} = action.payload
      return analyticsService.trackScreen(screenName, {path, params: analyticsService.getSafeValues(params)})
    }
    case 'CURRENT_USER/LOGIN_USER_SUCCESS':
      return analyticsService.trackIdentity(action.payload.memberId, {userType: action.payload.userType})
    case 'CHILDREN/POST_CHILD_INVITE_SUCCESS':
      return analyticsService.trackAttribution('child_invite_sent', {
        childId: action.payload.childMember.memberId,
      })
  }
}

export const analyticsMiddleware: Middleware = () => (next) => (action) => {
  // Runs before `next`, so the reducers haven't seen the action yet: a report must take its values
  // from the action, not from the state. An exception thrown here would keep the action from the
  // reducers.
  track(action as StoreAction)
  return next(action)
}
