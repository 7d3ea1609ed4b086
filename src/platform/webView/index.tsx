import {ActivityIndicator, StyleSheet} from 'react-native'
import {WebView as SystemWebView} from 'react-native-webview'
import type {WebViewProps} from './types'

export type {PageChange, WebViewProps} from './types'

/** An iPhone names what led to a page to the end; here only a page that is still on its way has been led to. */
export function WebView({url, title, style, onPageChange}: WebViewProps) {
  return (
    <SystemWebView
      source={{uri: url}}
      accessibilityLabel={title}
      style={style}
      startInLoadingState
      renderLoading={() => <ActivityIndicator color="black" style={StyleSheet.absoluteFill} />}
      onNavigationStateChange={({url: address, loading, navigationType}) =>
        onPageChange?.({url: address, ...(loading && {navigationType})})
      }
    />
  )
}
