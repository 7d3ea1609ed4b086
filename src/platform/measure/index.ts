/*
 * Leaves the measuring to React Native's own `measureLayout`.
 */
import type {MeasureWithin} from './types'

export const measureWithin: MeasureWithin = (view, container, onMeasured) =>
  view.measureLayout(container, onMeasured)
