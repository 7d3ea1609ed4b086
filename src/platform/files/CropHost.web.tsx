/** A browser crops in a dialog of its own. */
export const CropHost = () => null
