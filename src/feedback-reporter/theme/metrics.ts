import {Dimensions} from 'react-native'

/** A gap in pixels, and two fractions of the window. */
export const metrics = {margin: 8, screenShotPreview: 0.67, attachmentsPreview: 0.33}

/** Its size when the report was first opened. */
export const windowSize = Dimensions.get('window')
