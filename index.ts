import './src/app/reactNamespace'
// Lets a page load the parts that `import()` splits off.
import 'expo'
import './src/app/AppEntry'
