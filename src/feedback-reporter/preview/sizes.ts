import {metrics, windowSize} from '../theme/metrics'

const {margin, attachmentsPreview, screenShotPreview} = metrics

/** Beside the screenshot. */
export const COLUMN = {
  width: attachmentsPreview * windowSize.width,
  height: screenShotPreview * windowSize.height - 2 * margin,
}

/** Two of them, and the gap between them, fill the column. */
export const THUMBNAIL = {
  width: COLUMN.width - margin,
  height: COLUMN.height / 2 - margin / 2,
  marginBottom: margin,
}
