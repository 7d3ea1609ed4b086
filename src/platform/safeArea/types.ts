/*
 * Gives both forms of `WindowArea` the same props; on the web a null `room` leaves the children in
 * the area around them.
 */
import type {ReactNode} from 'react'
import type {Metrics} from 'react-native-safe-area-context'

export interface WindowAreaProps {
  /** The whole screen's. */
  room: Metrics | null
  children: ReactNode
}
