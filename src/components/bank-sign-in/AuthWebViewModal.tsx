/*
 * Shows a web page in a sheet, under a header with the page's host and a Cancel button. It holds
 * no visibility of its own: closing means asking the owner through toggleAuthWebViewModal, and the
 * owner then changes isVisible. Each page change first updates the header and then goes to the
 * owner, who decides whether the sign-in is over. An incoming link also asks for closing.
 */
import Entypo from '@expo/vector-icons/Entypo'
import {useEffect, useEffectEvent, useState} from 'react'
import {Modal, Platform, Pressable, StyleSheet, View} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {addModalBreadcrumb} from '@/core/tracking/breadcrumbs'
import {Text} from '@/design-system/components/Text'
import {colors} from '@/design-system/theme/colors'
import {useScreenWidth} from '@/design-system/theme/metrics'
import {phone} from '@/design-system/theme/phone'
import {returnFocus} from '@/overlays/focus/moveFocus'
import {WindowArea} from '@/platform/safeArea'
import {useWindowBack} from '@/platform/backButton/useWindowBack'
import {links} from '@/platform/links'
import {WebView, type PageChange} from '@/platform/webView'
import {useOpenWindow} from '@/platform/windows'
import {shownHostname} from './extractHostname'

interface AuthWebViewModalProps {
  /**
   * While this is empty the sheet has its header but no web view.
   */
  authURL: string
  isVisible: boolean
  /**
   * Called here with false alone, to ask for closing; opening is up to the owner.
   */
  toggleAuthWebViewModal: (isVisible: boolean) => void
  /**
   * Runs after the toggle when the user cancels, but not when a link closes the sheet.
   */
  cancelModalCallback?: () => void
  onNavigationChange?: (page: PageChange) => Promise<void>
}

/** The bank's sign-in page above the current screen; its owner tells from the pages' addresses when it is over. */
export const AuthWebViewModal = ({
  authURL,
  isVisible,
  toggleAuthWebViewModal,
  cancelModalCallback,
  onNavigationChange,
}: AuthWebViewModalProps) => {
  const [address, setAddress] = useState('')
  const maxWidth = useScreenWidth()

  useEffect(() => {
    addModalBreadcrumb(isVisible, {type: 'AuthWebView'})
  }, [isVisible])

  // Reads the owner's latest callback, so the subscription below can be made once and still never
  // call an outdated one.
  const hide = useEffectEvent(() => toggleAuthWebViewModal(false))
  // The subscription lasts as long as the component, not just while the sheet is visible. An owner
  // may therefore be asked to close a sheet that is already closed and has to bear it. What
  // subscribe returns serves as the effect's cleanup.
  useEffect(() => links.subscribe(() => hide()), [])

  const cancel = () => {
    toggleAuthWebViewModal(false)
    cancelModalCallback?.()
  }
  // Gets the same cancel as the button, so that going back also reaches cancelModalCallback.
  const onRequestClose = useWindowBack(isVisible, cancel)
  useOpenWindow(isVisible)

  // The address is set before the owner is awaited, so the header doesn't wait for a slow handler
  // to name the new page.
  const onPageChange = async (page: PageChange) => {
    setAddress(page.url)
    await onNavigationChange?.(page)
  }

  return (
    <Modal
      visible={isVisible}
      animationType="slide"
      presentationStyle="formSheet"
      // In a wide browser the sheet is no wider than the application.
      transparent={Platform.OS === 'web'}
      accessibilityLabel="Bank sign-in"
      onRequestClose={onRequestClose}
      // The page below may have turned meanwhile.
      onDismiss={returnFocus}
    >
      <WindowArea room={phone.room}>
        <SafeAreaView style={[styles.phone, {maxWidth}]}>
          <View style={styles.header}>
            <View style={styles.host} pointerEvents="none">
              {address.startsWith('https://') ? (
                <Entypo name="lock" size={14} style={styles.lock} aria-hidden />
              ) : null}
              <Text fontFamily="bold" fontSize={14} lineHeight={18} letterSpacing={0} color="black">
                {shownHostname(address)}
              </Text>
            </View>
            <Pressable accessibilityRole="button" onPress={cancel} style={styles.cancel}>
              <Text fontFamily="regular" fontSize={12} lineHeight={15.6} letterSpacing={0} color="black">
                Cancel
              </Text>
            </Pressable>
          </View>
          {authURL ? <WebView url={authURL} title="Bank sign-in" onPageChange={onPageChange} /> : null}
        </SafeAreaView>
      </WindowArea>
    </Modal>
  )
}

const styles = StyleSheet.create({
  phone: {
    flex: 1,
    width: '100%',
    alignSelf: 'center',
    backgroundColor: 'white',
  },
  header: {
    height: 41,
    justifyContent: 'center',
    backgroundColor: colors.zuntoYellow,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  host: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  lock: {paddingTop: 3, marginRight: 10},
  cancel: {
    position: 'absolute',
    left: 0,
    height: 41,
    paddingLeft: 10,
    paddingRight: 10,
    justifyContent: 'center',
  },
})
