/*
 * Draws nothing, whatever title or corners it gets; its props admit further names too.
 */
import type {ReactNode} from 'react'
import type {ModalHeaderCorner} from './types'

export type ModalHeaderProps = {
  title?: ReactNode
  leftCorner?: ModalHeaderCorner
  rightCorner?: ModalHeaderCorner
} & Record<string, unknown>

export const ModalHeader = (_props: ModalHeaderProps) => null
