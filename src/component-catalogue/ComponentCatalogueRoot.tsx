import {lazy, Suspense} from 'react'

// The application's own start doesn't pay for the stories.
const Catalogue = lazy(() => import('./Catalogue'))

/** Stands in for the application in a build that shows its components. */
export const ComponentCatalogueRoot = () => (
  <Suspense fallback={null}>
    <Catalogue />
  </Suspense>
)
