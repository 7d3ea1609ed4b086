import type {HeaderParams} from '../headerParams'
import {StackNavigator} from './StackNavigator'
import {titled} from './titled'

/** The title fades in once the screen knows it. */
const untitled: HeaderParams = {...titled(' '), useTitleTransition: true}

export const TriviaStackNavigator = () => (
  <StackNavigator
    screens={[
      {
        route: 'TriviaList',
        screen: 'TriviaList',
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
        screen: 'TriviaScreen',
        header: {...untitled, headerContainerStyle: {backgroundColor: 'transparent'}},
      },
      {route: 'TriviaResults', screen: 'TriviaResultsScreen', bare: true, gesture: false, instant: true},
      {
        route: 'TriviaOverview',
        screen: 'TriviaOverview',
        header: {
          ...titled(),
          useTitleTransition: true,
          headerContainerStyle: {shadowOpacity: 0, elevation: 0},
        },
      },
    ]}
  />
)
