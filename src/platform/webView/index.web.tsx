/*
 * Shows a page in an iframe and passes on what that page posts about its own address. A message
 * that reaches the window is checked for its sender and its shape, then handed to onPageChange as
 * a bare PageChange. The spinner stands until the frame's first load event.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {ActivityIndicator, StyleSheet, View} from 'react-native'
import type {PageChange, WebViewProps} from './types'

export type {PageChange, WebViewProps} from './types'

function isPageMessage(data: unknown): data is PageChange & {type: 'zunto:page'} {
  const message = data as Partial<PageChange & {type: string}> | null
  return message?.type === 'zunto:page' && typeof message.url === 'string'
}

/** A page may not look into a frame of another origin, so the framed pages tell where they are. */
export function WebView({url, title = 'Web page', style, onPageChange}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const [isLoading, setLoading] = useState(true)
  // Calls the onPageChange of the latest render, so the listener below is added once and never
  // goes stale.
  const report = useEffectEvent((page: PageChange) => onPageChange?.(page))

  useEffect(() => {
    const receive = ({source, data}: MessageEvent) => {
      // Other windows can post here too, so the sender is compared before the data is looked at.
      if (source !== frame.current?.contentWindow || !isPageMessage(data)) return
      report({url: data.url, navigationType: data.navigationType})
    }
    window.addEventListener('message', receive)
    return () => window.removeEventListener('message', receive)
  }, [])

  return (
    <View style={[styles.fill, style]}>
      {isLoading ? <ActivityIndicator color="black" style={styles.sign} /> : null}
      <iframe
        ref={frame}
        src={url}
        title={title}
        onLoad={() => setLoading(false)}
        style={{flex: 1, width: '100%', border: 'none'}}
      />
    </View>
  )
}

const styles = StyleSheet.create({fill: {flex: 1}, sign: StyleSheet.absoluteFill})
