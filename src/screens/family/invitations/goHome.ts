/*
 * Leads from the invitation pages back to the parent's home tab.
 */
import {navigate} from '@/routing/navigation'

export const goHome = () => navigate('AppTabNavigator', {screen: 'ParentHomeStack'})
