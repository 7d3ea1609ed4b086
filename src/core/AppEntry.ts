import {AppRegistry, Text} from 'react-native'
import {createElement} from 'react'

const Root = () => createElement(Text, null, 'Zunto')

AppRegistry.registerComponent('ZuNto', () => Root)

if (typeof document !== 'undefined') {
  AppRegistry.runApplication('ZuNto', {rootTag: document.getElementById('root')})
}
