import {act, render, screen} from '@testing-library/react-native'
import {TextInput} from 'react-native'
import {FormFlow} from './FormFlow'
import type {IFormFlowComponentProps} from './types'

const steps = ['One', 'Two', 'Three'].map((stepName) => ({
  stepName,
  component: () => <TextInput accessibilityLabel={stepName} />,
}))

const arrive = () => act(() => jest.advanceTimersByTime(1000))
const shownPages = () =>
  steps.map(({stepName}) => stepName).filter((stepName) => screen.queryByLabelText(stepName))

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

test('on a phone, too, two presses turn one page; a late answer goes on from the page that is shown', () => {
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
  const [{goToNextPage}] = pages
  act(() => {
    goToNextPage()
    goToNextPage()
  })
  arrive()
  expect(shownPages()).toEqual(['Two'])
  expect(onPage.mock.calls).toEqual([[1]])

  const answerLate = pages[1].goToNextPage
  act(() => pages[1].goToPreviousPage())
  arrive()
  expect(shownPages()).toEqual(['One'])
  act(answerLate)
  arrive()
  expect(shownPages()).toEqual(['Two'])
})

test('a page whose answer comes in the very moment of its arrival goes on, too', () => {
  const pages: IFormFlowComponentProps[] = []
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
  arrive()
  arrive()
  expect(shownPages()).toEqual(['Three'])
})
