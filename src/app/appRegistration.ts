/** The native shells and the browser's page run the root under this name. */
export const appRegistration = {name: 'ZuNto', displayName: 'ZuNto'} as const
