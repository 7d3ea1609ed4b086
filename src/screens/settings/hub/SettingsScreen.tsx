import {TileGrid} from './TileGrid'
import {useSettingsTiles} from './useSettingsTiles'
import {VersionFooter} from './VersionFooter'

/** The way to everything that isn't money or family. */
export const SettingsScreen = () => (
  <TileGrid tiles={useSettingsTiles()}>
    <VersionFooter />
  </TileGrid>
)
