import type {StackHeaderProps} from '@react-navigation/stack'
import {useAppSelector} from '@/store/hooks'
import {getBalance} from '@/store/cards/selectors'
import {currentUserState} from '@/store/members/selectors'
import {HeaderView} from './HeaderView'

/** The header of every stack screen. Screens shape it through their route's `HeaderParams`. */
export const Header = ({navigation, route}: StackHeaderProps) => (
  <HeaderView
    navigation={navigation}
    route={route}
    userBalance={useAppSelector(getBalance)}
    currentUser={useAppSelector(currentUserState)}
  />
)
