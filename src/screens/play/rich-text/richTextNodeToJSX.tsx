import {type PropsWithChildren, Fragment, type ReactNode} from 'react'
import {captureException} from '@/core/tracking/breadcrumbs'
import {Text} from '@/design-system/components/Text'
import {links} from '@/platform/links'
import type {PlayText} from '@/store/play/types'
import {textStyles, type TextStyles} from './textStyles'

const WEB_PAGE = /^https?:\/\/\S+$/i

type Props = PropsWithChildren<{text?: string; target?: string}>

/** Opens the address that it shows, or else the one behind it. */
const ContentLink = ({text, target, children}: Props) => {
  const address = [text?.trim(), target].find((candidate) => candidate && WEB_PAGE.test(candidate))
  if (!address) return children
  return (
    <Text role="link" onPress={() => links.open(address).catch(captureException)}>
      {children}
    </Text>
  )
}

export interface TextNode {
  nodeType: string
  value?: string
  marks?: {type: string}[]
  content?: TextNode[]
  data?: {uri?: string}
}

const MARKS: Record<string, keyof TextStyles> = {
  bold: 'BOLD',
  italic: 'ITALIC',
  underline: 'UNDERLINE',
  code: 'CODE',
}

const inOrder = (pieces: ReactNode[]) =>
  pieces.map((piece, index) => <Fragment key={index}>{piece}</Fragment>)

const drawInline = (node: TextNode, styles: TextStyles): ReactNode => {
  if (node.nodeType === 'text')
    return (node.marks ?? []).reduce<ReactNode>((content, {type}) => {
      const style = MARKS[type]
      return style ? styles[style](content) : content
    }, node.value)
  const pieces = (node.content ?? []).map((piece) => drawInline(piece, styles))
  if (node.nodeType !== 'hyperlink') return inOrder(pieces)
  return (
    <ContentLink text={node.content?.[0]?.value} target={node.data?.uri}>
      {styles.UNDERLINE(pieces[0])}
    </ContentLink>
  )
}

/** Every block begins on a new line; `before` is what a list puts there. */
const drawBlock = (node: TextNode, styles: TextStyles, before = ''): ReactNode => {
  const {nodeType, content = []} = node
  if (nodeType === 'paragraph' || nodeType.startsWith('heading-')) {
    const text = (
      <>
        {`\n${before}`}
        {inOrder(content.map((piece) => drawInline(piece, styles)))}
      </>
    )
    // A caller's bold may be no more than italics, which take their size and colour from the text around them.
    return styles.NORMAL(nodeType === 'paragraph' ? text : styles.BOLD(text))
  }
  const isNumbered = nodeType === 'ordered-list'
  if (!isNumbered && nodeType !== 'unordered-list')
    return inOrder(content.map((block, index) => drawBlock(block, styles, index === 0 ? before : '')))
  return inOrder(content.map((item, index) => drawBlock(item, styles, isNumbered ? `${index + 1}. ` : '• ')))
}

/** Draws a text of the lessons, plain or rich, in our own type; a caller may change any of its styles. */
export const richTextNodeToJSX = (node?: PlayText, overrides?: Partial<TextStyles>): ReactNode => {
  if (!node) return null
  const styles = {...textStyles, ...overrides}
  return typeof node === 'string' ? styles.NORMAL(node) : drawBlock(node as unknown as TextNode, styles)
}
