export const ComponentCatalogueRoot = () => null
