import {cloneElement, Fragment, type ReactElement, type ReactNode} from 'react'
import {useTranslation} from 'react-i18next'
import type {TextKey, TextValues} from './keys'

type Span = {tag: string; attributes: Record<string, string>; content: (string | Span)[]}

/** Splits "Go to <bold>Settings</bold>" into plain runs and spans, which may nest. */
const parseSpans = (text: string): (string | Span)[] => {
  const parts: (string | Span)[] = []
  let end = 0
  for (const match of text.matchAll(/<(\w+)((?:\s+\w+="[^"]*")*)>([\s\S]*?)<\/\1>/g)) {
    const [whole, tag, attributes, content] = match
    if (match.index > end) parts.push(text.slice(end, match.index))
    parts.push({
      tag,
      attributes: Object.fromEntries(
        [...attributes.matchAll(/(\w+)="([^"]*)"/g)].map(([, name, value]) => [name, value]),
      ),
      content: parseSpans(content),
    })
    end = match.index + whole.length
  }
  if (end < text.length) parts.push(text.slice(end))
  return parts
}

type Props = {
  values?: TextValues
  /** What each tagged span is drawn with, by the name of its tag. */
  components?: Record<string, ReactElement>
} & ({i18nKey: TextKey; children?: undefined} | {i18nKey?: undefined; children: string})

type Translate = (key: string, options: object) => string

/**
 * Draws a text inside the enclosing text element, its tagged spans with the given elements. Takes the text's whole key,
 * or the text itself where the screen holds it already.
 */
export const RichText = ({i18nKey, values = {}, components = {}, children}: Props) => {
  const lookup = useTranslation().t as Translate
  const text = i18nKey ? lookup(i18nKey, {skipInterpolation: true}) : children

  // Values go in after the tags are read: a nickname such as "<3" is text and nothing else.
  const fill = (plain: string) => plain.replace(/{{\s*(\w+)\s*}}/g, (_, name) => String(values[name] ?? ''))

  const draw = (part: string | Span, index: number): ReactNode => {
    if (typeof part === 'string') return fill(part)
    const inside = part.content.map(draw)
    const element = components[part.tag]
    return element ? (
      cloneElement(element, {...part.attributes, key: index}, ...inside)
    ) : (
      <Fragment key={index}>{inside}</Fragment>
    )
  }

  return <>{parseSpans(text).map(draw)}</>
}
