/*
 * Checks how properties are parted into a style and a rest, and when two calls get the very same
 * style object. The table gives properties that are all styles, so its rest is always empty.
 */
import {resolveStyle} from './resolveStyle'

test.each([
  [
    {mt: 20, px: '10px', width: '100%'},
    {marginTop: 20, paddingHorizontal: 10, width: '100%'},
  ],
  [
    {backgroundColor: 'zuntoYellow', borderColor: 'red'},
    {backgroundColor: '#feda4a', borderColor: 'red'},
  ],
  [
    {bg: 'yellow', color: 'black20'},
    {backgroundColor: '#feda4a', color: 'rgba(0, 0, 0, 0.2)'},
  ],
  [
    {fontFamily: 'bold', mb: undefined, p: 0},
    {fontFamily: 'Nunito-Bold', padding: 0},
  ],
  [
    {marginX: 5, paddingTop: '2px', size: '50%'},
    {marginHorizontal: 5, paddingTop: 2, width: '50%', height: '50%'},
  ],
  [
    {border: 'none', borderBottom: '2px dashed rgba(0, 0, 0, 0.5)', borderTop: 1},
    {
      borderWidth: 0,
      borderBottomWidth: 2,
      borderStyle: 'dashed',
      borderBottomColor: 'rgba(0, 0, 0, 0.5)',
      borderTopWidth: 1,
    },
  ],
  [
    {borderLeft: '1px solid black20'},
    {borderLeftWidth: 1, borderStyle: 'solid', borderLeftColor: 'rgba(0, 0, 0, 0.2)'},
  ],
])('%p is the style %p', (props, style) => expect(resolveStyle(props)).toEqual({style, rest: {}}))

// The base gives size 26 and line height 30; the property replaces the 26 by 14 and leaves the 30.
test('what is no style passes on, and properties override the base', () => {
  const onPress = () => {}
  expect(resolveStyle({onPress, fontSize: 14}, {fontSize: 26, lineHeight: 30})).toEqual({
    style: {fontSize: 14, lineHeight: 30},
    rest: {onPress},
  })
})

// `toBe` asks for the same object, `toEqual` for equal content. A handler is no part of the key,
// but the base is. Object values are not kept: as text both opacities would read "[object
// Object]", and the second would get the first's style.
test('views share a style only when all that makes it is equal', () => {
  const style = (props: object, base?: object) => resolveStyle(props, base).style
  const base = {fontSize: 12}
  expect(style({p: 7, onPress: () => {}})).toBe(style({p: 7}))
  expect(style({p: 7}, base)).toEqual({fontSize: 12, padding: 7})
  expect(style({p: 7})).toEqual({padding: 7})
  const opacity = {animated: true}
  expect(style({opacity})).toEqual({opacity})
  expect(style({opacity: {animated: false}})).toEqual({opacity: {animated: false}})
})
