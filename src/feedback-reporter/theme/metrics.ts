import {Dimensions, Platform} from 'react-native'

/** A gap in pixels, and two fractions of the window. */
export const metrics = {margin: 8, screenShotPreview: 0.67, attachmentsPreview: 0.33}

/** On a desk the report keeps the shape of a phone. */
const WIDEST = Platform.OS === 'web' ? 480 : Infinity

const {width, height} = Dimensions.get('window')

/** The room that a report has, measured when the first one is opened. */
export const windowSize = {width: Math.min(width, WIDEST), height}
