export {ComponentCatalogueRoot} from '@/design-system/catalogue/ComponentCatalogueRoot'
