/*
 * Makes random UUIDs with expo-crypto, a new one per call.
 */
import {randomUUID} from 'expo-crypto'
import type {CreateUuid} from './types'

export const createUuid: CreateUuid = () => randomUUID()
