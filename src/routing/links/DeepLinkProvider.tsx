/*
 * Keeps a queue of deferred actions in React state and shares it through a context. Items are
 * added and removed by id; nothing here runs an action, so whoever runs one also has to remove it.
 */
import {createContext, useState, type PropsWithChildren} from 'react'

export enum ZuntoDeepLinkEnum {
  ENROLL_BIOMETRIC = 'ENROLL_BIOMETRIC',
  NAVIGATION = 'NAVIGATION',
}

/** Something to do once a signed-in home screen is in front. */
export interface DeepLinkItem {
  id: string
  type: ZuntoDeepLinkEnum
  action: () => void | Promise<void>
}

interface DeepLinkQueue {
  deepLinksState: DeepLinkItem[]
  /** An item whose id is queued already takes the queued one's place. */
  addDeepLink: (item: DeepLinkItem) => void
  removeDeepLink: (id: string) => void
}

export const DeepLinkContext = createContext<DeepLinkQueue>({
  deepLinksState: [],
  addDeepLink: () => {},
  removeDeepLink: () => {},
})

export const DeepLinkProvider = ({children}: PropsWithChildren) => {
  const [deepLinksState, setItems] = useState<DeepLinkItem[]>([])

  // Works on the newest list, so several calls before a render all count. With a and b queued,
  // another a gives [new a, b]: it keeps its turn.
  const addDeepLink = (item: DeepLinkItem) =>
    setItems((items) =>
      items.some(({id}) => id === item.id)
        ? items.map((queued) => (queued.id === item.id ? item : queued))
        : [...items, item],
    )
  const removeDeepLink = (id: string) => setItems((items) => items.filter((item) => item.id !== id))

  return <DeepLinkContext value={{deepLinksState, addDeepLink, removeDeepLink}}>{children}</DeepLinkContext>
}
