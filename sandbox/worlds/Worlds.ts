import {namedWorlds, type WorldName} from './named'
import type {World} from './World'

const DEFAULT: WorldName = 'family'

const isNamed = (name: string): name is WorldName => Object.hasOwn(namedWorlds, name)

/** All worlds of one sandbox, side by side. */
export class Worlds {
  private readonly worlds = new Map<string, World>()

  /** A named world exists as soon as somebody asks for it; nobody's world is the default one. */
  find(key: string = DEFAULT): World {
    const world = this.worlds.get(key)
    if (world) return world
    if (!isNamed(key)) return this.find()
    return this.put(key, namedWorlds[key]())
  }

  put(key: string, world: World): World {
    this.worlds.set(key, world)
    return world
  }

  remove(key: string) {
    this.worlds.delete(key)
  }
}
