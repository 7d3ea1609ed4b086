import {navigate} from '@/routing/navigation'

/** The card manager is open below, and keeps its child. */
export const backToCardManager = () => navigate('ManageCardsStack', {screen: 'ManageCards'})
