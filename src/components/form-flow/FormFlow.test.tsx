/*
 * Checks the flow from the outside, on three pages that hold one text input each. Most tests catch
 * the props that renderSwipePage receives, call a page's moves from them, and let fake time pass
 * until the slide is over. They then look at which inputs can be found, or at the styles around
 * them. Each render overwrites the caught props, so a test that needs an older move must keep it
 * before the next one.
 */
import {act, render, screen} from '@testing-library/react-native'
import {StyleSheet, TextInput} from 'react-native'
import {analyticsService} from '@/core/analytics/analyticsService'
import {StayContext} from '@/routing/StayingScreen'
import {FormFlow} from './FormFlow'
import type {IFormFlowComponentProps} from './types'

const steps = ['One', 'Two', 'Three'].map((stepName) => ({
  stepName,
  // The label is the step's name, so a page can be found by it.
  component: () => <TextInput accessibilityLabel={stepName} />,
}))

/**
 * Runs within act, so that state set when an animation ends is rendered before the next
 * expectation.
 */
const arrive = () => act(() => jest.advanceTimersByTime(1000))
/**
 * The query skips hidden elements, so a page that stays mounted out of view is not listed.
 */
const shownPages = () =>
  steps.map(({stepName}) => stepName).filter((stepName) => screen.queryByLabelText(stepName))

// Jest accepts only a promise or undefined from a hook; void drops the returned jest object.
beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

test('on a phone, too, two presses turn one page; a late answer leads nobody on who has left its page', () => {
  const onPage = jest.fn()
  const pages: IFormFlowComponentProps[] = []
  render(
    <FormFlow
      componentData={steps}
      setPageNumber={onPage}
      renderSwipePage={({ItemComponent, ...page}) => {
        pages[page.index] = {ItemComponent, ...page}
        return <ItemComponent />
      }}
    />,
  )
  // Both calls use the move from the first render, as two quick presses would. The page number is
  // reported once, counted from 0, so page two is 1.
  const [{goToNextPage}] = pages
  act(() => {
    goToNextPage()
    goToNextPage()
  })
  arrive()
  expect(shownPages()).toEqual(['Two'])
  expect(onPage.mock.calls).toEqual([[1]])

  // Kept while page two is in front and called after it has been left, like a request that answers
  // too late.
  const answerLate = pages[1].goToNextPage
  act(() => pages[1].goToPreviousPage())
  arrive()
  expect(shownPages()).toEqual(['One'])
  act(answerLate)
  arrive()
  expect(shownPages()).toEqual(['One'])
})

test('a page lies within its row: outside of it Android would neither scroll it nor select in it', () => {
  const pages: IFormFlowComponentProps[] = []
  render(
    <FormFlow
      componentData={steps}
      renderSwipePage={({ItemComponent, ...page}) => {
        pages[page.index] = {ItemComponent, ...page}
        return <ItemComponent />
      }}
    />,
  )
  act(() => pages[0].goToNextPage())
  arrive()
  const styleOf = (view: typeof page) => StyleSheet.flatten(view?.props.style) ?? {}
  // Climbs from the input to the first ancestor with a left offset, which is the page, then to the
  // first with a transform, which is the row. Page two starts one screen width in, so the row must
  // span at least two.
  let page = screen.getByLabelText('Two').parent
  while (page && styleOf(page).left === undefined) page = page.parent
  let row = page?.parent
  while (row && styleOf(row).transform === undefined) row = row.parent
  const {left, width} = styleOf(page)
  expect(left).toBeGreaterThan(0)
  expect(styleOf(row ?? null).width).toBeGreaterThanOrEqual(left + width)
})

test('a page whose answer comes in the very moment of its arrival goes on, too', () => {
  const pages: IFormFlowComponentProps[] = []
  // Only the first report turns a page; later calls do nothing, so the flow comes to rest on page
  // three.
  const answer = jest.fn().mockImplementationOnce(() => pages[1].goToNextPage())
  render(
    <FormFlow
      componentData={steps}
      setPageNumber={answer}
      renderSwipePage={({ItemComponent, ...page}) => {
        pages[page.index] = {ItemComponent, ...page}
        return <ItemComponent />
      }}
    />,
  )
  act(() => pages[0].goToNextPage())
  // One wait for each turn: the first brings page two and sets off the next turn, the second
  // brings page three.
  arrive()
  arrive()
  expect(shownPages()).toEqual(['Three'])
})

test('a page’s own way back asks whether its page may be left', () => {
  const pages: IFormFlowComponentProps[] = []
  let isHeld = true
  // mayLeave reads the variable at each call, so changing it later takes effect without a new
  // render; the isHeld property keeps its first value.
  const screenAround = {hold: () => () => {}, mayLeave: () => !isHeld, isHeld}
  render(
    <StayContext value={screenAround}>
      <FormFlow
        componentData={steps}
        renderSwipePage={({ItemComponent, ...page}) => {
          pages[page.index] = {ItemComponent, ...page}
          return <ItemComponent />
        }}
      />
    </StayContext>,
  )
  act(() => pages[0].goToNextPage())
  arrive()
  const edit = () => act(() => pages[1].goToPreviousPage())
  edit()
  arrive()
  expect(shownPages()).toEqual(['Two'])
  isHeld = false
  edit()
  arrive()
  expect(shownPages()).toEqual(['One'])
})

test('a page is reported once, though its flow names the steps anew with each drawing', () => {
  const report = jest.spyOn(analyticsService, 'trackEvent')
  const flow = (count: number) => (
    <FormFlow
      componentData={steps.slice(0, count).map((step) => ({...step}))}
      renderSwipePage={({ItemComponent}) => <ItemComponent />}
    />
  )
  const {rerender} = render(flow(2))
  rerender(flow(2))
  rerender(flow(3))
  expect(report.mock.calls.map(([, details]) => details?.stepCount)).toEqual([2, 3])
})

test('a page leaves room for the stages from the moment it comes, and one without them leaves none', () => {
  const pages: IFormFlowComponentProps[] = []
  const stages = {selectedKey: 'scan', steps: [{key: 'scan', label: 'Scan your ID'}]}
  const [one, two, three] = steps
  // Page one has no stage, page two brings one, and page three hides it.
  render(
    <FormFlow
      componentData={[one, {...two, progressKey: 'scan'}, {...three, showProgressStepper: false}]}
      progressStepper={stages}
      renderSwipePage={({ItemComponent, ...page}) => {
        pages[page.index] = {ItemComponent, ...page}
        return <ItemComponent />
      }}
    />,
  )
  const roomAbove = (name: string) => {
    // Hidden elements are included because a page on its way out may be hidden from queries while
    // its padding still matters.
    let view = screen.getByLabelText(name, {includeHiddenElements: true}).parent
    while (view && !view.props.contentContainerStyle) view = view.parent
    return StyleSheet.flatten(view?.props.contentContainerStyle).paddingTop
  }
  const isStageShown = () => screen.queryByText('Scan your ID') !== null
  expect([roomAbove('One'), isStageShown()]).toEqual([0, false])
  act(() => pages[0].goToNextPage())
  // Looked at before the slide ends, as room that came later would make the content jump. 53 is
  // the 20 of padding plus the stepper's height.
  expect([roomAbove('Two'), isStageShown()]).toEqual([53, true])
  arrive()
  act(() => pages[1].goToNextPage())
  // The page being left keeps its room while the arriving one has none.
  expect([roomAbove('Two'), roomAbove('Three')]).toEqual([53, 0])
  arrive()
  expect(isStageShown()).toBe(false)
  act(() => pages[2].goToPreviousPage())
  arrive()
  expect([roomAbove('Two'), isStageShown()]).toEqual([53, true])
})
