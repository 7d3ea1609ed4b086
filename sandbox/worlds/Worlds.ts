import {isWorldName, makeNamedWorld, type WorldName} from './named'
import type {WorldRecipe} from './recipe'
import type {World} from './World'

const DEFAULT: WorldName = 'family'

/** All worlds of one sandbox, side by side. */
export class Worlds {
  private readonly worlds = new Map<string, {world: World; make: () => World}>()

  /** A named world exists as soon as somebody asks for it, to play in; nobody's world is the default one. */
  find(key: string = DEFAULT): World {
    return (
      this.worlds.get(key)?.world ?? (isWorldName(key) ? this.make(key, key, {hasPushes: true}) : this.find())
    )
  }

  make(key: string, name: WorldName = DEFAULT, changes?: WorldRecipe): World {
    const make = () => makeNamedWorld(name, changes)
    const world = make()
    this.worlds.set(key, {world, make})
    return world
  }

  /** Back to how the world began. */
  reset(key: string = DEFAULT): World {
    this.find(key)
    const entry = this.worlds.get(key)
    if (!entry) return this.reset()
    entry.world = entry.make()
    return entry.world
  }

  remove(key: string = DEFAULT) {
    this.worlds.delete(key)
  }
}
