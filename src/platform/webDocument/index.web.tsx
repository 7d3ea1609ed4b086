import {askOutside} from '../outsideServices'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {WebDocumentProps} from './types'

/** Links to other pages open outside, all others do nothing. */
const prepare = (html: string, {url, css}: Pick<WebDocumentProps, 'url' | 'css'>) => {
  const page = new DOMParser().parseFromString(html, 'text/html')
  const base = page.createElement('base')
  base.href = new URL(url, window.location.href).href
  page.head.prepend(base)
  const style = page.createElement('style')
  style.textContent = css
  page.head.append(style)
  for (const link of Array.from(page.links)) {
    if (/^https?:$/.test(link.protocol)) Object.assign(link, {target: '_blank', rel: 'noopener'})
    else link.removeAttribute('href')
  }
  return {title: page.title, html: `<!doctype html>${page.documentElement.outerHTML}`}
}

const fetchPage = async (url: string, signal: AbortSignal) => {
  const {ok, status, text} = await askOutside(url, {signal, outlivesSession: true})
  if (!ok) throw new Error(`The document failed with status ${status}`)
  return text
}

/**
 * A page to be read inside ours, as high as it needs to be. Nobody may look into a frame of another origin, so the
 * page is fetched and shown as our own; its scripts never run.
 */
export function WebDocument({url, css, onHeight, onError}: WebDocumentProps) {
  const [page, setPage] = useState<ReturnType<typeof prepare>>()
  const [height, setHeight] = useState(0)
  const sizes = useRef<ResizeObserver>(undefined)
  const fail = useEffectEvent(onError)

  useEffect(() => {
    const leaving = new AbortController()
    fetchPage(url, leaving.signal)
      .then((html) => setPage(prepare(html, {url, css})))
      .catch(() => leaving.signal.aborted || fail())
    return () => leaving.abort()
  }, [url, css])

  useEffect(() => () => sizes.current?.disconnect(), [])

  const measure = (frame: HTMLIFrameElement) => {
    const root = frame.contentDocument?.documentElement
    if (!root) return
    sizes.current?.disconnect()
    sizes.current = new ResizeObserver(() => {
      setHeight(root.scrollHeight)
      onHeight(root.scrollHeight)
    })
    sizes.current.observe(root)
  }

  return page === undefined ? null : (
    <iframe
      srcDoc={page.html}
      title={page.title}
      sandbox="allow-same-origin allow-popups allow-popups-to-escape-sandbox"
      scrolling="no"
      onLoad={({currentTarget}) => measure(currentTarget)}
      style={{display: 'block', width: '100%', height, border: 'none'}}
    />
  )
}
