/** Texts that survive a restart and never lie in the clear: the tokens of a member. */
export interface SecureStore {
  get(key: string): Promise<string | null>
  set(key: string, value: string): Promise<void>
  delete(key: string): Promise<void>
}
