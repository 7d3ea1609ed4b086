/*
 * Defines the trivia stack, from the list through a game to its results and overview, each screen
 * with its own look. TriviaList, Trivia and TriviaOverview ask for a title transition, while
 * TriviaResults is bare and gives no header settings.
 */
import type {HeaderParams} from '@/routing/headerParams'
import {signedIn} from '../registry/signedInScreens'
import {StackNavigator} from './StackNavigator'
import {titled} from './titled'

/** The title fades in once the screen knows it. */
const untitled: HeaderParams = {...titled(' '), useTitleTransition: true}

/**
 * TriviaOverview starts from titled(), which leaves headerTitle out, where untitled sets it to a
 * blank. TriviaList zeroes shadow and elevation as well, because a transparent background does not
 * unset them.
 */
export const TriviaStackNavigator = () => (
  <StackNavigator<'TriviaStack'>
    background="lightGrey"
    screens={{
      TriviaList: {
        screen: signedIn.TriviaList,
        background: 'white',
        header: {
          ...untitled,
          headerContainerStyle: {
            backgroundColor: 'transparent',
            shadowRadius: 0,
            shadowOffset: {width: 0, height: 0},
            elevation: 0,
          },
        },
      },
      Trivia: {
        screen: signedIn.TriviaScreen,
        header: {...untitled, headerContainerStyle: {backgroundColor: 'transparent'}},
      },
      TriviaResults: {
        screen: signedIn.TriviaResultsScreen,
        bare: true,
        background: 'zuntoYellow',
        gesture: false,
        instant: true,
      },
      TriviaOverview: {
        screen: signedIn.TriviaOverview,
        header: {
          ...titled(),
          useTitleTransition: true,
          headerContainerStyle: {shadowOpacity: 0, elevation: 0},
        },
      },
    }}
  />
)
