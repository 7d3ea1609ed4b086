import {secureStore} from '@/platform/secureStore'

/** The reporter's own values lie in the secure store: one of them holds a token. */
export const useStorage = ({key}: {key: string}) => ({
  setItem: (value: unknown) =>
    secureStore.set(key, typeof value === 'string' ? value : JSON.stringify(value)),
  getItem: async () => (await secureStore.get(key).catch(() => null)) ?? undefined,
})
