import {chooseRoot} from './chooseRoot'
import {Config} from '@/core/config/Config'

jest.mock('@/component-catalogue/ComponentCatalogueRoot', () => ({ComponentCatalogueRoot: 'catalogue'}))
jest.mock('@/navigation/versions/OutdatedAppRoot', () => ({OutdatedAppRoot: 'outdated'}))
jest.mock('./App', () => ({App: 'application'}))

test.each([
  [{}, '5.2.0', 'application'],
  [{}, '5.0.0', 'application'],
  [{}, '5.0.0-beta.1', 'outdated'],
  [{}, '4.9.9', 'outdated'],
  [{MINIMUM_APP_VERSION: '5.3.0'}, '5.2.0', 'outdated'],
  [{IS_STORYBOOK: 'true'}, '4.9.9', 'catalogue'],
  [{IS_STORYBOOK: 'TRUE'}, '5.2.0', 'application'],
])('with %p, version %s shows the %s', (settings, installed, root) => {
  const build = {...Config}
  Object.assign(Config, settings)
  expect(chooseRoot(installed)).toBe(root)
  for (const key of Object.keys(settings)) Reflect.deleteProperty(Config, key)
  Object.assign(Config, build)
})
