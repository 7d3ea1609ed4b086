import {navigate} from '@/navigation/navigation'

/** The card manager is open below, and keeps its child. */
export const backToCardManager = () => navigate('ManageCardsStack', {screen: 'ManageCards'})
