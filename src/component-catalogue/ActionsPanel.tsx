import {useEffect, useState} from 'react'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'

type Listener = (action: string) => void

const listeners = new Set<Listener>()

/** Says what a component has told its owner: on the console, and beside the story for phones, which have none. */
export const reportAction = (name: string, value: unknown) => {
  console.log(name, value)
  for (const tell of listeners) tell(`${name}: ${JSON.stringify(value)}`)
}

const onAction = (listener: Listener) => {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}

const SHOWN = 3

/** The latest that the story's components have reported. */
export const ActionsPanel = () => {
  const [actions, setActions] = useState<readonly string[]>([])
  useEffect(() => onAction((action) => setActions((before) => [action, ...before].slice(0, SHOWN))), [])
  if (actions.length === 0) return null
  return (
    <Box role="log" px={20} py={10} borderTopWidth={1} borderTopColor="lightGrey">
      {actions.map((action, index) => (
        <Text key={actions.length - index} variant="body2-book">
          {action}
        </Text>
      ))}
    </Box>
  )
}
