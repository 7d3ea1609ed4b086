import {metrics, useScreenWidth} from '@/design-system/theme/metrics'

/** The shape of the card's picture. */
const PICTURE = {width: 354, height: 235}

export const useCardSize = () => {
  const width = useScreenWidth() - metrics.spacing(3)
  return {width, height: (PICTURE.height * width) / PICTURE.width}
}
