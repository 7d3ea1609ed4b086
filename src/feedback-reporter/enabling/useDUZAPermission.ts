import {useEffect, useEffectEvent, useState} from 'react'
import {INITIAL_DUZA_PERMISSION, isOn, type DUZAPermission} from './ConsumerProps'
import {useStorage} from './useStorage'

const parse = (text = ''): DUZAPermission | undefined => {
  try {
    const record: unknown = JSON.parse(text)
    return typeof record === 'object' && record !== null ? (record as DUZAPermission) : undefined
  } catch {
    return undefined
  }
}

/** The device's permission as it is stored, and whether it holds now. */
export const useDUZAPermission = () => {
  const [permission, setPermission] = useState<DUZAPermission>()
  const {getItem, setItem} = useStorage({key: 'DUZAIsEnabled'})

  const read = useEffectEvent(getItem)
  useEffect(() => {
    void read().then((text) => {
      const stored = parse(text)
      // What was set while the old one was being read is newer.
      setPermission((present) => present ?? stored)
    })
  }, [])

  const DUZAPermission = permission ?? INITIAL_DUZA_PERMISSION
  return {
    DUZAPermission,
    isEnabled: isOn(DUZAPermission),
    setDUZAPermission: (next: DUZAPermission) => {
      setPermission(next)
      void setItem(next)
    },
  }
}
