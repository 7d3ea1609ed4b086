export const ModalScreen = () => null
