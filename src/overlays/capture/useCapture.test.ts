/*
 * Runs useCapture on fake timers with a camera that sees only a blank picture, through the wait
 * for a bar code, the press and the end.
 */
import {act, renderHook} from '@testing-library/react-native'
import {layOut} from './layout'
import {useCapture} from './useCapture'

test('a licence whose bar code can not be read goes on with a picture', async () => {
  jest.useFakeTimers()
  const onEnd = jest.fn()
  const take = jest.fn(async () => 'jpeg')
  const blurred = {width: 10, height: 10, light: new Uint8Array(100)}
  const layout = layOut('licenceBack', {width: 375, height: 812}, {width: 1080, height: 1920})
  const {result} = renderHook(() => useCapture({target: 'licenceBack', layout, onEnd}))
  result.current.camera.current = {look: async () => blurred, take}
  expect(result.current.isByHand).toBe(false)

  await act(() => jest.advanceTimersByTimeAsync(15_000))
  expect(result.current.isByHand).toBe(true)
  expect(take).not.toHaveBeenCalled()
  act(() => result.current.press())
  // Without a ready verdict the picture is taken at the first glance more than 1500 ms after the
  // press; the result then shows for 600 ms before onEnd.
  await act(() => jest.advanceTimersByTimeAsync(2000))
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(onEnd.mock.calls).toEqual([[{picture: 'jpeg'}]])
  jest.useRealTimers()
})
