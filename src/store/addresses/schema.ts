/*
 * Tells the normaliser the collection's name and its id field.
 */
import type {EntitySchema} from '../normalise'

export const addressSchema: EntitySchema = {name: 'addresses', idKey: 'addressId'}
