export * from './ModalContext'
export {ModalProvider} from './ModalProvider'
export {withModal} from './withModal'
