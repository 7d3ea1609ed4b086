export const NetworkInfoOverlay = () => null
