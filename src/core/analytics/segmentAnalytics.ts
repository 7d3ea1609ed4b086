/*
 * Hands the optional write key to the platform's product analytics, with a callback that logs.
 */
import {createProductAnalytics} from '@/platform/productAnalytics'
import type {AnalyticsBackend} from './backends'

export const segmentAnalytics = (writeKey?: string): AnalyticsBackend =>
  createProductAnalytics(writeKey, () => console.log('analytics set up with Segment'))
