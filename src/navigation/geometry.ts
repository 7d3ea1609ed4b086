/*
 * Sets the tab bar's height: 100 with a notch, 80 without.
 */
import {metrics} from '@/design-system/theme/metrics'

export const TAB_BAR_HEIGHT = metrics.hasNotch ? 100 : 80
