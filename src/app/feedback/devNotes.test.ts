import NetInfo from '@react-native-community/netinfo'
import {errorTracking} from '@/platform/errorTracking'
import {writeDevNotes} from './devNotes'

jest.mock('expo-battery', () => ({
  BatteryState: {2: 'CHARGING'},
  getPowerStateAsync: async () => ({batteryLevel: 0.5, batteryState: 2, lowPowerMode: false}),
}))

const valueOf = (label: string, notes: string) =>
  notes
    .split('\n')
    .find((line) => line.startsWith(`${label}: `))
    ?.slice(label.length + 2)

test('the newest breadcrumbs come first, and what the device refuses to tell stays empty', async () => {
  jest.spyOn(NetInfo, 'fetch').mockRejectedValue(new Error('No network'))
  for (const [category, message] of [
    ['network', 'Gone'],
    ['modal', 'Modal opened'],
  ])
    errorTracking.addBreadcrumb({category, message, level: 'info'})

  const notes = await writeDevNotes()
  expect(notes).toBe(await writeDevNotes())
  expect(notes).toContain(
    '\n********** DEV NOTES (DO NOT REMOVE) **********\nMODAL: Modal opened\nNETWORK: Gone\n\n****',
  )
  expect(valueOf('Member ID', notes)).toBe('')
  expect(valueOf('IP Address', notes)).toBe('')
  expect(valueOf('Power State', notes)).toBe(
    '{"batteryLevel":0.5,"lowPowerMode":false,"batteryState":"CHARGING"}',
  )
  expect(notes.split('\n').at(-1)).toBe(' '.repeat(8))
})
