import {navigate} from '@/routing/navigation'

/** By the name of its tab: a tab that wasn't opened yet doesn't know its screen. */
export const goToPlay = () => navigate('ChildPlayStack')
