import type {LinkingOptions, NavigatorScreenParams} from '@react-navigation/native'
import {Config} from '@/core/config/Config'

type LinkedStacks = {OnboardingStack: NavigatorScreenParams<Record<string, object | undefined>>}

const drop = () => undefined

/** Links reach screens of the signed-out stack, and no others. */
export const linkingConfig: LinkingOptions<LinkedStacks> = {
  prefixes: [Config.PREFIX ?? 'zunto://'],
  config: {
    screens: {
      OnboardingStack: {
        screens: {
          ResetPassword: 'signin/resetpassword/:token',
          // Whose account it becomes, the invitation says, and not whoever wrote the link.
          ChildAcceptInvitationScreen: {
            path: 'childacceptinvite/:memberId',
            parse: {email: drop, dateOfBirth: drop},
          },
          SignIn: 'signin',
        },
      },
    },
  },
}
