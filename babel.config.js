/** Jest can't load a module later: in fast tests `import()` is a promise of `require()`. */
const importAsRequire = ({template}) => {
  const build = template.expression('Promise.resolve().then(() => require(MODULE))')
  return {
    visitor: {
      Import: ({parentPath}) => parentPath.replaceWith(build({MODULE: parentPath.node.arguments[0]})),
    },
  }
}

module.exports = (api) => {
  api.cache(true)
  return {presets: ['babel-preset-expo'], env: {test: {plugins: [importAsRequire]}}}
}
