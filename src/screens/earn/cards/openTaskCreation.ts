import {navigate} from '@/navigation/navigation'

export const openTaskCreation = (childMemberId: string) =>
  navigate('TaskCreationStack', {screen: 'TaskCreation', params: {childMemberId, navigatedFromTab: 'Earn'}})
