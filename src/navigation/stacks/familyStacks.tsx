/*
 * Defines four stacks for allowances, child invitations, new tasks and task details, each handing
 * StackNavigator a map from route name to screen and options. The screens with gesture: false also
 * get noBack, because taking away just one would leave the other way back to the step before. Two
 * of the stacks read their own route's params and use them as the header of their first screen.
 */
import {useRoute} from '@react-navigation/native'
import {signedIn} from '../registry/signedInScreens'
import {TASK_DETAILS, TASK_DETAILS_AFTER_DELETION} from '@/routing/routes'
import {StackNavigator} from './StackNavigator'
import {noBack, titled, withClose} from './titled'

export const AllowanceNavigator = () => (
  <StackNavigator<'AllowanceStack'>
    header={titled('Allowance')}
    screens={{
      ViewAllowance: {screen: signedIn.ViewAllowance},
      SetAllowance: {screen: signedIn.SetAllowance, bare: true},
      SetAllowanceAfterConfirm: {
        screen: signedIn.SetAllowanceAfterConfirm,
        header: noBack,
        gesture: false,
      },
      DeleteAllowanceConfirmation: {
        screen: signedIn.DeleteAllowanceConfirmation,
        header: noBack,
        gesture: false,
      },
    }}
  />
)

/**
 * useRoute runs in the stack's own component, so it returns the route under which the stack is
 * mounted, and params given to the stack become header settings of InviteAChild; without params
 * that header is undefined. The later screens set only what differs: InvitationEdit gets its
 * title, no back element and a close element.
 */
export const InviteAChildNavigator = () => (
  <StackNavigator<'InviteAChildStack'>
    header={titled('Invite a Child', {showTitlePrimaryElement: true})}
    screens={{
      InviteAChild: {screen: signedIn.InviteAChild, bare: true, header: useRoute().params},
      InvitationSent: {
        screen: signedIn.InvitationSent,
        header: {headerTitle: 'Invitation Sent', ...noBack},
        gesture: false,
      },
      InvitationCancelled: {
        screen: signedIn.InvitationCancelled,
        header: {headerTitle: 'Invitation Cancelled', ...noBack},
        gesture: false,
      },
      InvitationEdit: {
        screen: signedIn.InvitationEdit,
        header: {headerTitle: 'Edit Invite', ...noBack, ...withClose},
      },
      InvitationCode: {
        screen: signedIn.InvitationCode,
        header: {headerTitle: 'Invite Code', ...withClose},
      },
    }}
  />
)

/**
 * There is no shared header: TaskCreation passes 'own' in place of header settings, so the titled
 * header belongs to TaskCreationAfterConfirm alone.
 */
export const TaskCreationNavigator = () => (
  <StackNavigator<'TaskCreationStack'>
    screens={{
      TaskCreation: {screen: signedIn.TaskCreation, header: 'own'},
      TaskCreationAfterConfirm: {
        screen: signedIn.TaskCreationAfterConfirm,
        header: titled('New Task', noBack),
        gesture: false,
      },
    }}
  />
)

/** Callers name the stack alone, so its parameters are those of the first screen. */
export const TaskDetailsStackNavigator = () => (
  <StackNavigator<'TaskDetails'>
    header={titled()}
    first={TASK_DETAILS}
    screens={{
      [TASK_DETAILS]: {screen: signedIn.TaskDetails, header: useRoute().params},
      [TASK_DETAILS_AFTER_DELETION]: {
        screen: signedIn.TaskDetailsAfterDeletion,
        header: noBack,
        gesture: false,
      },
    }}
  />
)
