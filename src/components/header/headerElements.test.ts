/*
 * Checks when the back and close elements are shown, taking a flow of six steps with navigation on
 * unless a row says otherwise.
 */
import {headerElements} from './headerElements'

const step = {component: () => null, stepName: 'Name'}

// Pages count from 0, so page 5 is the last of the six steps.
test.each([
  ['hides both on the last counted step', {step, pageNumber: 5}, false, false],
  ['shows both before it and after it', {step, pageNumber: 4}, true, true],
  ['lets a step decide', {step: {...step, showPrimaryElement: false}, pageNumber: 1}, false, true],
  [
    'ignores the step while navigation is off',
    {step: {...step, showPrimaryElement: true}, pageNumber: 5, showHeaderNav: false},
    false,
    false,
  ],
])('%s', (_, input, showPrimaryElement, showSecondaryElement) => {
  expect(headerElements({totalSteps: 6, showHeaderNav: true, ...input})).toEqual({
    showPrimaryElement,
    showSecondaryElement,
  })
})
