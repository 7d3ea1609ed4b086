import {makeConfig} from '../domains/config'
import {makeChild, makeParent} from './makers'
import {World} from './World'

const family = () => {
  const world = new World('family', makeConfig())
  makeParent(world, {lastLogin: world.timestamp()})
  makeChild(world, {lastLogin: world.timestamp()})
  return world
}

export const namedWorlds = {family}

export type WorldName = keyof typeof namedWorlds
