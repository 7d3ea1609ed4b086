import {View} from 'react-native'
import type {StackHeaderProps} from '@react-navigation/stack'
import {TitleContent} from '@/components/header/TitleContent'
import {WalletContent} from '@/components/header/WalletContent'
import type {Member} from '@/store/members/types'
import type {HeaderParams} from '../headerParams'
import {SETTINGS_SCREEN_STACK} from '../routes'
import {HeaderContainerStyle} from './HeaderContainerStyle'
import {routeTitle} from './routeTitle'
import {useHeaderParamsErrorHandling} from './useHeaderParamsErrorHandling'

type Props = Pick<StackHeaderProps, 'navigation' | 'route'> & {
  userBalance: number
  currentUser?: Member
}

export const HeaderView = ({navigation, route, userBalance, currentUser}: Props) => {
  const params: HeaderParams = route.params ?? {}
  useHeaderParamsErrorHandling(params, route.name)

  /** A second tap may come while the screen slides away already: the one beneath has to stay. */
  const once = (leave: () => void) => () => {
    if (navigation.isFocused()) leave()
  }

  return (
    <View style={[HeaderContainerStyle, params.headerContainerStyle]}>
      {params.showHeaderTitleContent ? (
        <TitleContent
          title={params.headerTitle || routeTitle(route.name)}
          showHeaderTitle={params.showHeaderTitle}
          useTitleTransition={params.useTitleTransition}
          showPrimaryElement={params.showTitlePrimaryElement}
          primaryElementOnPress={params.titlePrimaryElementOnPress ?? once(() => navigation.goBack())}
          showSecondaryElement={params.showTitleSecondaryElement}
          secondaryElement={params.titleSecondaryElementComponent}
          secondaryElementOnPress={params.titleSecondaryElementOnPress ?? once(() => navigation.pop())}
        />
      ) : null}
      {params.showWalletContent ? (
        <WalletContent
          userBalance={userBalance}
          user={currentUser}
          onNotificationPress={() => navigation.navigate('NotificationStack')}
          onSettingsPress={() => navigation.navigate(SETTINGS_SCREEN_STACK)}
        />
      ) : null}
    </View>
  )
}
