export {useGenericModals} from './useGenericModals'
