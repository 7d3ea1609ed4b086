import {ComponentCatalogueRoot} from '@/component-catalogue/ComponentCatalogueRoot'
import {Config} from '@/core/config/Config'
import {OutdatedAppRoot} from '@/navigation/versions/OutdatedAppRoot'
import {versionIsOutdated} from '@/navigation/versions/versions'
import {App} from './App'

/** What this start shows, given the installed version. */
export const chooseRoot = (installedVersion: string) => {
  if (Config.IS_STORYBOOK === 'true') return ComponentCatalogueRoot
  return versionIsOutdated(installedVersion) ? OutdatedAppRoot : App
}
