/*
 * Draws the same thousand rows in two ways, once with the kit's style properties and once with a
 * plain style sheet, and times each. It offers drawKit and drawPlain on window, where the
 * benchmark's page.evaluate calls them. Each call builds its own root and clears it away, so the
 * runs share no elements.
 */
import {flushSync} from 'react-dom'
import {createRoot} from 'react-dom/client'
import {StyleSheet, Text as PlainText, View} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {fontFaces} from '@/design-system/theme/fonts'

const numbers = Array.from({length: 1000}, (_, index) => index)

const KitRow = ({number}: {number: number}) => (
  <Box
    flexDirection="row"
    justifyContent="space-between"
    px={20}
    py={15}
    backgroundColor="white"
    borderBottomWidth={1}
    borderColor="lightGrey"
  >
    <Text variant="body1">Groceries {number}</Text>
    <Text variant="body2-book" color="textMediumEmphasis" ml={10}>
      ${number}.00
    </Text>
  </Box>
)

const PlainRow = ({number}: {number: number}) => (
  <View style={styles.row}>
    <PlainText allowFontScaling={false} style={styles.title}>
      Groceries {number}
    </PlainText>
    <PlainText allowFontScaling={false} style={styles.amount}>
      ${number}.00
    </PlainText>
  </View>
)

/**
 * Spells out what KitRow asks for through its properties, so a change to one has to be made in the
 * other. The benchmark notices only differences in height, not in colour.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingVertical: 15,
    backgroundColor: '#ffffff',
    borderBottomWidth: 1,
    borderColor: '#ededed',
  },
  title: {fontFamily: fontFaces.bold, fontSize: 14, lineHeight: 19},
  amount: {
    fontFamily: fontFaces.regular,
    fontSize: 12,
    lineHeight: 16,
    color: 'rgba(0, 0, 0, 0.6)',
    marginLeft: 10,
  },
})

const timeToDraw = (Row: typeof KitRow) => {
  const place = document.body.appendChild(document.createElement('div'))
  const root = createRoot(place)
  const start = performance.now()
  // flushSync finishes rendering before it returns; otherwise the clock could stop before the rows
  // exist.
  flushSync(() => root.render(numbers.map((number) => <Row key={number} number={number} />)))
  // Reading the height makes the browser lay the rows out, so it has to come before the time is
  // taken for layout to count.
  const height = place.offsetHeight
  const time = performance.now() - start
  root.unmount()
  place.remove()
  return {time, height}
}

Object.assign(window, {drawKit: () => timeToDraw(KitRow), drawPlain: () => timeToDraw(PlainRow)})
