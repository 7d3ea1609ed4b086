/**
 * Gives imports from the `dist/cjs` path the same types as the package's main entry.
 */
declare module '@segment/analytics-next/dist/cjs' {
  export * from '@segment/analytics-next'
}
