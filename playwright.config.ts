/*
 * Runs the e2e journeys against the sandbox server, which is started for them unless, outside CI,
 * one already answers. One port value feeds the server's environment, the base URL and the address
 * polled for readiness.
 */
import {execFileSync} from 'node:child_process'
import {availableParallelism} from 'node:os'
import {defineConfig} from '@playwright/test'

const chromium = () => {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  try {
    // The shell prints the path of the first name it finds, with a line break that has to be
    // trimmed.
    return execFileSync(
      'sh',
      ['-c', 'command -v chromium-headless-shell || command -v chromium || command -v google-chrome'],
      {
        encoding: 'utf8',
      },
    ).trim()
  } catch {
    // Finding none makes the shell fail and the call throw; undefined then leaves the choice of
    // browser to Playwright.
    return undefined
  }
}

const port = Number(process.env.PORT ?? 8090)

/**
 * On CI, 4 processors give 2 workers, and 8 or more give 6.
 */
export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.spec.ts',
  fullyParallel: true,
  // Journeys wait more than they work.
  workers: process.env.CI ? Math.min(6, Math.max(2, availableParallelism() - 2)) : 3,
  // Machines are busy; what never comes still fails.
  timeout: 180_000,
  expect: {timeout: 30_000},
  reporter: [['list']],
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: {width: 375, height: 812},
    hasTouch: true,
    locale: 'en-CA',
    timezoneId: 'America/Toronto',
    // It takes half of the work, and nobody looks at it later.
    trace: process.env.CI ? 'off' : 'retain-on-failure',
    launchOptions: {
      executablePath: chromium(),
      args: [
        '--disable-quic',
        '--no-first-run',
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
      ],
    },
  },
  webServer: {
    command: 'npm run -s sandbox',
    env: {PORT: String(port)},
    url: `http://localhost:${port}/config`,
    reuseExistingServer: !process.env.CI,
  },
})
