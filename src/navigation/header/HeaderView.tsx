/*
 * Draws the header band and, as the route's parameters ask, a title row, a wallet row, both or
 * neither. Balance and member come in as props, so it needs no store of its own. Presses go to the
 * screen's own handlers where given, otherwise to the navigation object. Contradicting parameters
 * are logged after rendering and don't change what is drawn.
 */
import {View} from 'react-native'
import {useEffect, useEffectEvent} from 'react'
import type {StackHeaderProps} from '@react-navigation/stack'
import {HeaderContainerStyle, TitleContent} from '@/components/header/TitleContent'
import {WalletContent} from '@/components/header/WalletContent'
import type {Member} from '@/store/members/types'
import type {HeaderParams} from '@/routing/headerParams'
import {SETTINGS_SCREEN_STACK} from '@/routing/routes'

/** "SendMoney" reads "Send Money". */
const routeTitle = (routeName: string) => routeName.replace(/([A-Z])/g, ' $1').trim()

/** Tells the developer of parameters that contradict each other; the header draws them as asked. */
const useHeaderParamsErrorHandling = (params: HeaderParams, screen: string) => {
  const {showHeaderTitleContent, showWalletContent} = params

  // An effect event sees the params and screen name of the latest render without making them
  // dependencies of the effect.
  const check = useEffectEvent(() => {
    const context = {component: 'Header', screen}
    if (showHeaderTitleContent && showWalletContent) {
      console.error(
        'Can not display both the Title content and the Wallet content within the Header.',
        context,
      )
    }
    if (params.showTitleSecondaryElement && !showHeaderTitleContent) {
      console.error(
        "Can not display Title content secondary element as 'showHeaderTitleContent' was marked as false.\n Please enable the 'showHeaderTitleContent' property as well.",
        context,
      )
    }
  })

  // Runs after the first render and again when one of these two flags changes, so an ordinary
  // redraw doesn't repeat the message.
  useEffect(() => check(), [showHeaderTitleContent, showWalletContent])
}

type Props = Pick<StackHeaderProps, 'navigation' | 'route'> & {
  userBalance: number
  currentUser?: Member
}

export const HeaderView = ({navigation, route, userBalance, currentUser}: Props) => {
  // A route opened without parameters has none at all; the empty object then leaves both rows out.
  const params: HeaderParams = route.params ?? {}
  useHeaderParamsErrorHandling(params, route.name)

  /** A second tap may come while the screen slides away already: the one beneath has to stay. */
  const once = (leave: () => void) => () => {
    // Focus is asked at the press, since it can change without a new render here. Handlers
    // supplied by the screen aren't wrapped and have to guard themselves against a second tap.
    if (navigation.isFocused()) leave()
  }

  // An empty title falls back to the route name, in which every capital starts a new word:
  // "OTPError" would read "O T P Error". While isHeld is set, both title buttons are passed as
  // false, whatever the screen asked for; otherwise an unset flag is handed on as undefined for
  // TitleContent to settle.
  return (
    <View style={[HeaderContainerStyle, params.headerContainerStyle]}>
      {params.showHeaderTitleContent ? (
        <TitleContent
          title={params.headerTitle || routeTitle(route.name)}
          showHeaderTitle={params.showHeaderTitle}
          useTitleTransition={params.useTitleTransition}
          showPrimaryElement={params.isHeld ? false : params.showTitlePrimaryElement}
          primaryElementOnPress={params.titlePrimaryElementOnPress ?? once(() => navigation.goBack())}
          showSecondaryElement={params.isHeld ? false : params.showTitleSecondaryElement}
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
