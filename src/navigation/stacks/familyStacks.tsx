import {useRoute} from '@react-navigation/native'
import {signedIn} from '../registry/signedInScreens'
import {TASK_DETAILS, TASK_DETAILS_AFTER_DELETION} from '@/routing/routes'
import {StackNavigator} from './StackNavigator'
import {noBack, titled, withClose} from './titled'

export const AllowanceNavigator = () => (
  <StackNavigator
    header={titled('Allowance')}
    screens={[
      {route: 'ViewAllowance', screen: signedIn.ViewAllowance},
      {route: 'SetAllowance', screen: signedIn.SetAllowance, bare: true},
      {
        route: 'SetAllowanceAfterConfirm',
        screen: signedIn.SetAllowanceAfterConfirm,
        header: noBack,
        gesture: false,
      },
      {
        route: 'DeleteAllowanceConfirmation',
        screen: signedIn.DeleteAllowanceConfirmation,
        header: noBack,
        gesture: false,
      },
    ]}
  />
)

export const InviteAChildNavigator = () => (
  <StackNavigator
    header={titled('Invite a Child', {showTitlePrimaryElement: true})}
    screens={[
      {route: 'InviteAChild', screen: signedIn.InviteAChild, bare: true, header: useRoute().params},
      {
        route: 'InvitationSent',
        screen: signedIn.InvitationSent,
        header: {headerTitle: 'Invitation Sent', ...noBack},
        gesture: false,
      },
      {
        route: 'InvitationCancelled',
        screen: signedIn.InvitationCancelled,
        header: {headerTitle: 'Invitation Cancelled', ...noBack},
        gesture: false,
      },
      {
        route: 'InvitationEdit',
        screen: signedIn.InvitationEdit,
        header: {headerTitle: 'Edit Invite', ...noBack, ...withClose},
      },
      {
        route: 'InvitationCode',
        screen: signedIn.InvitationCode,
        header: {headerTitle: 'Invite Code', ...withClose},
      },
    ]}
  />
)

export const TaskCreationNavigator = () => (
  <StackNavigator
    screens={[
      {route: 'TaskCreation', screen: signedIn.TaskCreation, header: 'own'},
      {
        route: 'TaskCreationAfterConfirm',
        screen: signedIn.TaskCreationAfterConfirm,
        header: titled('New Task', noBack),
        gesture: false,
      },
    ]}
  />
)

/** Callers name the stack alone, so its parameters are those of the first screen. */
export const TaskDetailsStackNavigator = () => (
  <StackNavigator
    header={titled()}
    first={TASK_DETAILS}
    screens={[
      {route: TASK_DETAILS, screen: signedIn.TaskDetails, header: useRoute().params},
      {
        route: TASK_DETAILS_AFTER_DELETION,
        screen: signedIn.TaskDetailsAfterDeletion,
        header: noBack,
        gesture: false,
      },
    ]}
  />
)
