/** A fresh random version-4 UUID. */
export type CreateUuid = () => string
