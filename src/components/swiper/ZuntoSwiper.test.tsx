/*
 * Tests the swiper in two ways. The first test recomputes in pixels where a native list would
 * rest, for many screens, and compares that with where the pages begin and which page is reported.
 * The second sets a fake clock between presses and reads the scroll targets that the swiper asks
 * for.
 */
import {createRef} from 'react'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {PixelRatio, ScrollView, View} from 'react-native'
import {pageFromScrollOffset} from '../form-flow/pageFromScrollOffset'
import {ZuntoSwiper, type ZuntoSwiperRef} from './ZuntoSwiper'

const PAGES = ['a', 'b', 'c', 'd', 'e', 'f']

/** In pixels, where Android lets the list rest: it cuts an interval, and rounds the width that it pages by. */
const restOf = (page: number, width: number, density: number) => {
  // Read from the rendered list, so that the sum follows what the swiper really passes on. Cutting
  // matters: an interval of 411.4 at density 2.625 is 1079.925 pixels, cut to 1079 but rounded to
  // 1080, which puts page 5 five pixels off.
  const {snapToInterval} = screen.UNSAFE_getByType(ScrollView).props
  return page * (snapToInterval ? Math.trunc(snapToInterval * density) : Math.round(width * density))
}

/**
 * Gives undefined if no page is reported for this offset, which equals no page and so counts as a
 * miss.
 */
const pageAt = (x: number, width: number) => {
  const report = jest.fn()
  const event = {nativeEvent: {contentOffset: {x}, layoutMeasurement: {width}}}
  pageFromScrollOffset(report, PAGES)(event as never)
  return report.mock.calls[0]?.[1]
}

// Each "Display size" of phones, in pixels an inch; a list fills the screen or leaves a margin.
const densities = [272, 306, 320, 360, 374, 400, 420, 450, 480, 500, 540, 560, 612, 640]
/**
 * Five widths, fourteen densities and two margins make 140 cases. The density is rounded to single
 * precision, so that its error takes part: 306 / 160 = 1.9125 has no exact form there.
 */
const lists = [720, 1080, 1220, 1344, 1440].flatMap((pixels) =>
  densities.flatMap((dpi) => [0, 40].map((margin) => ({pixels, density: Math.fround(dpi / 160), margin}))),
)

test('a swipe rests on every page, however wide and dense the screen', () => {
  // The swiper rounds its width by this density, so it has to be set before each render.
  const ratio = jest.spyOn(PixelRatio, 'get')
  const missed = lists.filter(({pixels, density, margin}) => {
    ratio.mockReturnValue(density)
    const {unmount} = render(
      <ZuntoSwiper
        componentData={PAGES}
        containerWidth={pixels / density - margin}
        showProgressBar={false}
        renderSwipePage={({item}) => <View testID={item} />}
      />,
    )
    // Climbs from the page's content to the wrapper that carries the rounded width; another view
    // between them would break this.
    const {width} = screen.getByTestId('a').parent!.parent!.props.style
    const listWidth = Math.fround(Math.round(width * density) / density)
    // A page passes if the list stops on the very pixel where the page begins and the offset,
    // turned back into points, is reported as that page.
    const rests = PAGES.every((_, page) => {
      const rest = restOf(page, width, density)
      const begin = Math.round(page * width * density)
      return rest === begin && pageAt(Math.fround(rest / density), listWidth) === page
    })
    unmount()
    return !rests
  })
  // Compared as a list, so that a failure prints the screens concerned.
  expect(missed).toEqual([])
})

test('whoever presses on gets to the next page as soon as one has come, and skips none by a double press', () => {
  jest.useFakeTimers()
  const swiper = createRef<ZuntoSwiperRef>()
  render(<ZuntoSwiper ref={swiper} componentData={PAGES} containerWidth={300} renderSwipePage={() => null} />)
  const list = screen.UNSAFE_getByType(ScrollView)
  const scrollTo = jest.spyOn(list.instance, 'scrollTo')
  // Returns the latest target, so a press that is ignored shows as an unchanged number.
  const goOnAfter = (ms: number) => {
    jest.setSystemTime(Date.now() + ms)
    act(() => swiper.current?.goToNext())
    return Object(scrollTo.mock.lastCall?.[0]).x
  }
  expect(goOnAfter(0)).toBe(300)
  // Enough time has passed, but no scroll has arrived: the press starts from page 0 again and aims
  // at 300, not 600.
  expect(goOnAfter(300)).toBe(300)
  fireEvent.scroll(list, {nativeEvent: {contentOffset: {x: 300}, layoutMeasurement: {width: 300}}})
  // Page 1 is reached, but just 120 ms have passed since the last press that counted. The next
  // comes 120 + 180 = 300 ms after that one, which is enough.
  expect(goOnAfter(120)).toBe(300)
  // The one that didn't count holds nobody up.
  expect(goOnAfter(180)).toBe(600)
  jest.useRealTimers()
})
