/*
 * Describes the browser, which has no id of its own to offer: one is made at the first request and
 * kept in the store.
 */
import * as SystemDevice from 'expo-device'
import {keyValueStore} from '../keyValueStore'
import {createUuid} from '../uuid'
import type {Device} from './types'

export type {Device} from './types'

const ID_KEY = '@deviceId'

/**
 * Calls share one promise, so two at once can't both find the store empty and create different
 * ids.
 */
let id: Promise<string> | undefined

async function readOrCreateId(): Promise<string> {
  const stored = await keyValueStore.get(ID_KEY)
  if (stored) return stored
  const created = createUuid()
  await keyValueStore.set(ID_KEY, created)
  return created
}

export const device: Device = {
  getId: () => (id ??= readOrCreateId()),
  model: SystemDevice.modelName ?? SystemDevice.osName ?? 'Browser',
  osVersion: SystemDevice.osVersion ?? '',
  name: '',
  manufacturer: SystemDevice.manufacturer ?? '',
}
