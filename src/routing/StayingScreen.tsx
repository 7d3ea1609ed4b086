import {useRoute} from '@react-navigation/native'
import {createContext, use, useEffect, useState, type PropsWithChildren} from 'react'
import {runAfterInteractions} from '@/platform/interactions'
import type {HeaderParams} from './headerParams'
import {useBeforeRemove, useNoWayBack, useSetHeader} from './screen'

/** Sees to it that what is under way won't go out, and tells whether it still could. */
type CallOff = () => boolean

interface Stay {
  /** No way leads back from this page until what it returns is called, unless the matter can be called off. */
  hold: (callOff?: CallOff) => () => void
  /** To be asked before a page is left backwards. */
  mayLeave: () => boolean
  /** The ways back and out aren't shown. */
  isHeld: boolean
}

/** That of the screen around it. A modal has none. */
export const StayContext = createContext<Stay | undefined>(undefined)

/** For a page's own ways out: one that leads nowhere mustn't look as if it did. */
export const useIsHeld = () => use(StayContext)?.isHeld ?? false

const createHolds = (onChange: (isHeld: boolean) => void) => {
  const holds = new Set<{callOff?: CallOff}>()
  const look = () => onChange([...holds].some(({callOff}) => !callOff))
  return {
    hold: (callOff?: CallOff) => {
      const own = {callOff}
      holds.add(own)
      look()
      return () => {
        // At once for whatever leads on. The page that slides in has ways back and out of its own.
        if (holds.delete(own)) runAfterInteractions(look)
      }
    },
    mayLeave: () => [...holds].every(({callOff}) => callOff?.()),
  }
}

const NoWayBack = () => {
  useNoWayBack()
  return null
}

/** What a button does that leads back, whoever draws it. A session that ends and a link lead elsewhere, and pass. */
const WAYS_BACK = ['GO_BACK', 'POP', 'POP_TO_TOP']

/** A screen that keeps people until the answer has come that they wait for. */
export const StayingScreen = ({children}: PropsWithChildren) => {
  const [isHeld, setHeld] = useState(false)
  const [{hold, mayLeave}] = useState(() => createHolds(setHeld))
  useBeforeRemove(({action, stop}) => {
    if (WAYS_BACK.includes(action.type) && !mayLeave()) stop()
  })

  const {isHeld: isHeaderHeld = false} = (useRoute().params ?? {}) as HeaderParams
  const setHeader = useSetHeader()
  useEffect(() => {
    if (isHeaderHeld !== isHeld) setHeader({isHeld})
  }, [isHeaderHeld, isHeld, setHeader])

  return (
    <StayContext value={{hold, mayLeave, isHeld}}>
      {children}
      {isHeld ? <NoWayBack /> : null}
    </StayContext>
  )
}
