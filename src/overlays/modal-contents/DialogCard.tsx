import type {PropsWithChildren} from 'react'
import {Card} from '@/design-system/components/Card'
import {useSpokenTitle} from '../dialogTitle'

/** The card that all stock contents share. */
export const DialogCard = ({children}: PropsWithChildren) => (
  <Card alignItems="center">{useSpokenTitle(children)}</Card>
)
