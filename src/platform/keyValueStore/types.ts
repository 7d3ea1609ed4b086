/** Texts that survive a restart, readable by anyone who holds the device. No secrets here. */
export interface KeyValueStore {
  get(key: string): Promise<string | null>
  set(key: string, value: string): Promise<void>
  delete(key: string): Promise<void>
}
