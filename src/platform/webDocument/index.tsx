import {useState} from 'react'
import {WebView} from 'react-native-webview'
import {links} from '../links'
import type {WebDocumentProps} from './types'

const styleAndMeasure = (css: string) => `
  {
    const style = document.createElement('style')
    style.textContent = ${JSON.stringify(css)}
    document.head.append(style)
    const tell = () => window.ReactNativeWebView.postMessage(String(document.documentElement.scrollHeight))
    new ResizeObserver(tell).observe(document.body)
    tell()
  }
  true
`

/** A page to be read inside ours: it is as high as it needs to be, and its links open in the browser. */
export function WebDocument({url, css, onHeight, onError}: WebDocumentProps) {
  const [height, setHeight] = useState(1)
  return (
    <WebView
      source={{uri: url}}
      style={{height}}
      scrollEnabled={false}
      injectedJavaScript={styleAndMeasure(css)}
      onMessage={({nativeEvent}) => {
        setHeight(Number(nativeEvent.data))
        onHeight(Number(nativeEvent.data))
      }}
      onError={onError}
      onHttpError={onError}
      // With a shorter list the web view would open other kinds of links by itself.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({url: next}) => {
        if (next === url) return true
        if (next.startsWith('http')) links.open(next).catch(() => {})
        return false
      }}
    />
  )
}
