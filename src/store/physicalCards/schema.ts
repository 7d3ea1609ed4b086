/*
 * Tells how cards are keyed, and drops their nested `user`.
 */
import type {EntitySchema} from '../normalise'

export const physicalCardSchema: EntitySchema = {
  name: 'physicalCards',
  idKey: 'physicalCardId',
  shape: ({user: _user, ...card}) => card,
}
