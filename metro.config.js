const {getDefaultConfig} = require('expo/metro-config')

/** Source maps that go to the error tracking are found there by a mark that the bundle carries, too. */
const config = process.env.SENTRY_AUTH_TOKEN
  ? require('@sentry/react-native/metro').getSentryExpoConfig(__dirname)
  : getDefaultConfig(__dirname)

config.transformer.getTransformOptions = async () => ({
  transform: {experimentalImportSupport: true, inlineRequires: true},
})

// The reader of bar codes, which only a browser needs.
config.resolver.assetExts.push('wasm')

const isOurs = (path) => !path.includes('/node_modules/')
const isModule = ({originModulePath, getPackageForModule}) =>
  isOurs(originModulePath) ||
  originModulePath.endsWith('.mjs') ||
  getPackageForModule(originModulePath)?.packageJson.type === 'module'

const cardColour = require.resolve('./src/navigation/stacks/cardColour.js')

config.resolver.resolveRequest = (context, name, platform) => {
  if (name === 'color' && !isOurs(context.originModulePath)) return {type: 'sourceFile', filePath: cardColour}
  // The bundler takes re-exports for CommonJS and would bundle a second copy of packages that come in both forms,
  // each with contexts of its own.
  return context.resolveRequest(isModule(context) ? {...context, isESMImport: true} : context, name, platform)
}

/** The development server answers the application's calls itself, from the sandbox. */
config.server.enhanceMiddleware = (bundler) => {
  const load = (path) => require('tsx/cjs/api').require(path, __filename)
  const sandbox = load('./sandbox/middleware.ts').makeMiddleware()
  // A page of the development server has no settings of its own.
  const {playedServices} = load('./sandbox/http/settings.ts')
  for (const [name, value] of Object.entries(playedServices())) process.env[name] ??= value
  return (request, response, next) => sandbox(request, response, () => bundler(request, response, next))
}

module.exports = config
