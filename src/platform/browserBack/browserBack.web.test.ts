/*
 * Checks that holding the back button costs a single history entry, however often the page is
 * touched or left backwards.
 */
import {holdBrowserBack} from '.'

const goBack = () =>
  new Promise<void>((resolve) => {
    // One event for the step back, and one for the step forward that answers it.
    let heard = 0
    const hear = () => {
      heard += 1
      if (heard < 2) return
      window.removeEventListener('popstate', hear)
      // Lets the other listeners of this event finish before the test goes on.
      setTimeout(resolve)
    }
    window.addEventListener('popstate', hear)
    window.history.back()
  })

test('a touch makes the one entry that every step back returns to', async () => {
  const atStart = window.history.length
  const leaveScreen = jest.fn(() => true)
  const end = holdBrowserBack(leaveScreen)
  expect(window.history.length).toBe(atStart)

  // Holding alone adds no entry; this click does.
  document.body.click()
  const held = window.history.state
  for (const steps of [1, 2]) {
    await goBack()
    expect(leaveScreen).toHaveBeenCalledTimes(steps)
    // The step forward has led back to the held entry.
    expect(window.history.state).toBe(held)
  }
  document.body.click()
  expect(window.history.length).toBe(atStart + 1)
  end()
})
