import '@/core/reactNamespace'
// Lets a page load the parts that `import()` splits off.
import 'expo'
import '@/core/AppEntry'
