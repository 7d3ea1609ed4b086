import {defineConfig} from '@playwright/test'
import journeys from '../../playwright.config'

/** Each test repeats one journey dozens of times. */
export default defineConfig({
  ...journeys,
  testDir: '.',
  testMatch: 'sweep.ts',
  workers: 2,
  timeout: 30 * 60_000,
  expect: {timeout: 10_000},
  use: {...journeys.use, trace: 'off', actionTimeout: 30_000},
})
