/*
 * Sends a few events through the helpers and compares the whole trail, so order, level and dropped
 * fields all count.
 */
import {errorTracking} from '@/platform/errorTracking'
import {
  addModalBreadcrumb,
  addNetworkBreadcrumb,
  addScreenBreadcrumb,
  addStoreActionBreadcrumb,
} from './breadcrumbs'

test('the trail tells what happened, and of nobody anything but ids', () => {
  addScreenBreadcrumb('', 'Welcome')
  addModalBreadcrumb(true, {type: 'emoji'})
  addNetworkBreadcrumb(null)
  addStoreActionBreadcrumb('MEMBERS/ADD', {memberId: 'm1', inviteCode: 'AB12', nickName: 'Em', balance: 5})
  // The key m1 is no known field and its value is a record, so nothing passes the filter and data
  // ends up undefined.
  addStoreActionBreadcrumb('MEMBERS/SET_MEMBERS', {m1: {memberId: 'm1', dateOfBirth: '2011-04-05'}})
  expect(errorTracking.getBreadcrumbs()).toEqual([
    {category: 'screen_view', message: ' changed to Welcome', level: 'info'},
    {category: 'modal', message: 'Modal opened', level: 'info', data: {type: 'emoji'}},
    {category: 'network', message: 'Network status changed to disconnected', level: 'info'},
    {category: 'store_action', message: 'MEMBERS/ADD', level: 'debug', data: {memberId: 'm1'}},
    {category: 'store_action', message: 'MEMBERS/SET_MEMBERS', level: 'debug', data: undefined},
  ])
})
