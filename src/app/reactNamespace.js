// To each module that says `import * as React` the bundler gives a copy of React, made export by export: more than a
// sixth of all that a phone's engine did until the first screen stood. Whatever calls itself a module isn't copied.
const React = require('react')

Object.defineProperties(React, {__esModule: {value: true}, default: {value: React}})
