/*
 * Loads every registered screen, so a wrong path or misspelt export fails here.
 */
import {ScreenRegistry} from './ScreenRegistry'

test.each(Object.entries(ScreenRegistry))('%s is there', (_, getScreen) => {
  expect(getScreen()).toBeInstanceOf(Function)
})
