import {Children, cloneElement, Fragment, isValidElement, type ReactElement, type ReactNode} from 'react'
import {useTranslation} from 'react-i18next'
import type {TextValues} from './keys'
import {parseSpans, type Span} from './parseSpans'

type Props = {
  /** A key, or a text that the screen already holds. */
  i18nKey?: string
  /** The screen's own lookup, which knows its default namespace. */
  t?: unknown
  values?: TextValues
  /** What each tagged span is drawn with, by the name of its tag. */
  components?: Record<string, ReactElement>
  /** Drawn for the spans <0>, <1> ...; or the text itself. */
  children?: ReactNode
}

type Translate = (key: string, options: object) => string

/** Draws a text inside the enclosing text element, its tagged spans with the given elements. */
export const RichText = ({i18nKey, t, values = {}, components = {}, children}: Props) => {
  const {t: ownLookup} = useTranslation()
  const lookup = (t ?? ownLookup) as Translate
  const content = typeof children === 'string' ? children : undefined
  const key = i18nKey ?? content ?? ''
  const text = lookup(key, {defaultValue: content ?? key, skipInterpolation: true})

  const numbered = Children.toArray(children).filter((child) => isValidElement(child))
  const elements: Record<string, ReactElement | undefined> = {
    ...Object.fromEntries(numbered.entries()),
    ...components,
  }

  // Values go in after the tags are read: a nickname such as "<3" is text and nothing else.
  const fill = (plain: string) => plain.replace(/{{\s*(\w+)\s*}}/g, (_, name) => String(values[name] ?? ''))

  const draw = (part: string | Span, index: number): ReactNode => {
    if (typeof part === 'string') return fill(part)
    const inside = part.content.map(draw)
    const element = elements[part.tag]
    return element ? (
      cloneElement(element, {...part.attributes, key: index}, ...inside)
    ) : (
      <Fragment key={index}>{inside}</Fragment>
    )
  }

  return <>{parseSpans(text).map(draw)}</>
}
