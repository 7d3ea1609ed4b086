/*
 * Maps link paths to screens nested in OnboardingStack. A segment with a colon becomes a route
 * parameter: "childacceptinvite/42" opens ChildAcceptInvitationScreen with memberId "42".
 */
import type {LinkingOptions, NavigatorScreenParams} from '@react-navigation/native'
import {Config} from '@/core/config/Config'

type LinkedStacks = {OnboardingStack: NavigatorScreenParams<Record<string, object | undefined>>}

/** Links reach screens of the signed-out stack, and no others. */
export const linkingConfig: LinkingOptions<LinkedStacks> = {
  prefixes: [Config.PREFIX ?? 'zunto://'],
  config: {
    screens: {
      OnboardingStack: {
        screens: {
          ResetPassword: 'signin/resetpassword/:token',
          ChildAcceptInvitationScreen: 'childacceptinvite/:memberId',
          SignIn: 'signin',
        },
      },
    },
  },
}
