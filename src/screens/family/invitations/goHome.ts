import {navigate} from '@/navigation/navigation'

export const goHome = () => navigate('AppTabNavigator', {screen: 'ParentHomeStack'})
