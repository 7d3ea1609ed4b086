/*
 * Opens task creation for a child, marked as coming from the Earn tab.
 */
import {navigate} from '@/routing/navigation'

export const openTaskCreation = (childMemberId: string) =>
  navigate('TaskCreationStack', {screen: 'TaskCreation', params: {childMemberId, navigatedFromTab: 'Earn'}})
