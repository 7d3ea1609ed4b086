import type {HeaderParams} from '@/routing/headerParams'
import {signedIn} from '../registry/signedInScreens'
import {StackNavigator} from './StackNavigator'
import {titled} from './titled'

/** The title fades in once the screen knows it. */
const untitled: HeaderParams = {...titled(' '), useTitleTransition: true}

export const TriviaStackNavigator = () => (
  <StackNavigator
    background="lightGrey"
    screens={[
      {
        route: 'TriviaList',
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
      {
        route: 'Trivia',
        screen: signedIn.TriviaScreen,
        header: {...untitled, headerContainerStyle: {backgroundColor: 'transparent'}},
      },
      {
        route: 'TriviaResults',
        screen: signedIn.TriviaResultsScreen,
        bare: true,
        gesture: false,
        instant: true,
      },
      {
        route: 'TriviaOverview',
        screen: signedIn.TriviaOverview,
        header: {
          ...titled(),
          useTitleTransition: true,
          headerContainerStyle: {shadowOpacity: 0, elevation: 0},
        },
      },
    ]}
  />
)
