import {WebView as SystemWebView} from 'react-native-webview'
import type {WebViewProps} from './types'

export type {PageChange, WebViewProps} from './types'

export function WebView({url, title, style, onPageChange}: WebViewProps) {
  return (
    <SystemWebView
      source={{uri: url}}
      accessibilityLabel={title}
      style={style}
      onNavigationStateChange={onPageChange}
    />
  )
}
