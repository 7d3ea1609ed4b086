export {StatusBar as SystemBar} from 'react-native'
