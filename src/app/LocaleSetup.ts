import {LogBox} from 'react-native'

LogBox.ignoreLogs(['Non-serializable values were found in the navigation state', 'Expected style'])
