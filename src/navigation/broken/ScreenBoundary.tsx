/*
 * Catches errors thrown while the screens beneath it render and shows an error page with a retry
 * button instead. One flag in the boundary's state decides which of the two is drawn: an error
 * sets it and the button clears it. As with any React error boundary, errors from event handlers
 * or later asynchronous work don't get here.
 */
import {ScrollView, StyleSheet} from 'react-native'
import {Component, type PropsWithChildren} from 'react'
import {useTranslation} from '@/core/hooks/useTranslation'
import {captureException} from '@/core/tracking/breadcrumbs'
import {lottieAnimations} from '@/design-system/assets/lottieAnimations'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {theme} from '@/design-system/theme/theme'
import {Lottie} from '@/overlays/modal-contents/Lottie'
import {canGoBack, goBack} from '@/routing/navigation'

/** In place of a screen that couldn't be drawn. */
const BrokenScreen = ({onRetry}: {onRetry: () => void}) => {
  const {t} = useTranslation(['components', 'common'])
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
      <Lottie source={lottieAnimations.uhoh} autoPlay />
      <Text variant="h2" accessibilityRole="header" textAlign="center" mb={10}>
        {t('genericErrorModal.title')}
      </Text>
      <Text variant="body1-book" textAlign="center" mb={30}>
        {t('genericErrorModal.body')}
      </Text>
      <ZuntoButton label={t('common:tryAgain')} onPress={onRetry} />
      {canGoBack() ? (
        <ZuntoButton theme="secondary" label={t('common:back')} onPress={goBack} style={styles.back} />
      ) : null}
    </ScrollView>
  )
}

interface State {
  isBroken: boolean
}

/** Keeps the rest of the application alive when a screen breaks, and gives that screen a way on. */
export class ScreenBoundary extends Component<PropsWithChildren, State> {
  override state: State = {isBroken: false}

  /**
   * React calls this while rendering, so it may only return the new state. Reporting is a side
   * effect and waits for componentDidCatch.
   */
  static getDerivedStateFromError = (): State => ({isBroken: true})

  override componentDidCatch(error: unknown) {
    captureException(error)
  }

  /**
   * The error page replaces the children, which unmounts them. A retry therefore mounts them
   * afresh, without their earlier local state, and if they throw again the error page returns.
   */
  override render() {
    if (!this.state.isBroken) return this.props.children
    return <BrokenScreen onRetry={() => this.setState({isBroken: false})} />
  }
}

const styles = StyleSheet.create({
  screen: {backgroundColor: theme.colors.white},
  page: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20},
  back: {marginTop: 10},
})
