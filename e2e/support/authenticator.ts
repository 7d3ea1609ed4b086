import type {Page} from '@playwright/test'

/** A finger on the browser's own sensor, which recognises it until it is told not to. */
export const fitSensor = async (page: Page) => {
  const devtools = await page.context().newCDPSession(page)
  await devtools.send('WebAuthn.enable', {enableUI: false})
  const {authenticatorId} = await devtools.send('WebAuthn.addVirtualAuthenticator', {
    options: {
      protocol: 'ctap2',
      transport: 'internal',
      hasUserVerification: true,
      isUserVerified: true,
      automaticPresenceSimulation: true,
    },
  })
  await page.addInitScript(() => {
    const ask = navigator.credentials.get.bind(navigator.credentials)
    navigator.credentials.get = (options) =>
      ask(options).finally(() => Object.assign(window, {hasSensorAnswered: true}))
  })
  return {
    /** Since the page was loaded: a finger that is changed earlier may still count. */
    hasAnswered: () => page.waitForFunction(() => 'hasSensorAnswered' in window),
    recognise: (isUserVerified: boolean) =>
      devtools.send('WebAuthn.setUserVerified', {authenticatorId, isUserVerified}),
    remove: () => devtools.send('WebAuthn.removeVirtualAuthenticator', {authenticatorId}),
  }
}
