import {metrics} from '@/design-system/theme/metrics'

/** How wide and high the card's picture is drawn. */
const PICTURE = {width: 354, height: 235}

export const ZUNTO_CARD_WIDTH = metrics.screenWidth - metrics.spacing(3)
export const ZUNTO_CARD_HEIGHT = (PICTURE.height * ZUNTO_CARD_WIDTH) / PICTURE.width
