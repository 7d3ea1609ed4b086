/*
 * Checks how rich text is drawn: line breaks, list marks, styles, links and empty input. Small
 * helpers build the node trees and render them inside one outer text.
 */
import {fireEvent, render, screen, within} from '@testing-library/react-native'
import {Text} from '@/design-system/components/Text'
import {links} from '@/platform/links'
import {richTextNodeToJSX, type TextNode} from './richTextNodeToJSX'

const text = (value: string, ...marks: string[]): TextNode => ({
  nodeType: 'text',
  value,
  marks: marks.map((type) => ({type})),
})
const block = (nodeType: string, ...content: TextNode[]): TextNode => ({nodeType, content, data: {}})
/**
 * Each style gets its own test id, so a test can tell which one drew a piece of text.
 */
const draw = (...blocks: TextNode[]) =>
  render(
    <Text testID="text">
      {richTextNodeToJSX(block('document', ...blocks) as unknown as Record<string, unknown>, {
        NORMAL: (content) => <Text testID="normal">{content}</Text>,
        BOLD: (content) => <Text testID="bold">{content}</Text>,
      })}
    </Text>,
  )

test('paragraphs and lists begin on new lines, and a caller may change a style', () => {
  const item = (value: string) => block('list-item', block('paragraph', text(value)))
  draw(
    block('paragraph', text('Save '), text('first', 'bold')),
    block('unordered-list', item('a jar')),
    block('ordered-list', item('earn'), item('keep')),
  )
  // Bullets and numbers are part of the text, and numbering starts at 1.
  expect(screen.getByTestId('text')).toHaveTextContent('\nSave first\n• a jar\n1. earn\n2. keep', {
    // Returns the text untouched, because the default normalizer collapses whitespace and the line
    // breaks would go unchecked.
    normalizer: (value) => value,
  })
  expect(screen.getByTestId('bold')).toHaveTextContent('first')
})

test('a heading is bold within the type of its text', () => {
  draw(block('heading-2', text('Goals')))
  // Looks for bold inside normal, so it also checks the nesting.
  expect(within(screen.getByTestId('normal')).getByTestId('bold')).toHaveTextContent('Goals')
})

test.each([
  ['https://shown.example', 'https://behind.example', 'https://shown.example'],
  ['Learn more', 'https://behind.example', 'https://behind.example'],
  ['Learn more', 'javascript:alert(1)', undefined],
])('a link that reads %s and leads to %s opens %s', (shown, uri, opened) => {
  // The reset clears calls from earlier rows, and the mock returns a promise because the link
  // calls catch on it.
  const open = jest.spyOn(links, 'open').mockReset().mockResolvedValue()
  draw(block('paragraph', {...block('hyperlink', text(shown)), data: {uri}}))
  fireEvent.press(screen.getByText(shown))
  // An undefined address means that the press must open nothing.
  expect(open.mock.calls).toEqual(opened ? [[opened]] : [])
})

test('no text draws nothing', () => {
  // Covers both a missing argument and an empty string.
  expect([richTextNodeToJSX(), richTextNodeToJSX('')]).toEqual([null, null])
})
