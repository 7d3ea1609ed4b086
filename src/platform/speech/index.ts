/*
 * Hands the text to the system's screen reader and asks for it to be queued behind what is being
 * said.
 */
import {AccessibilityInfo} from 'react-native'
import type {Say} from './types'

export const say: Say = (text) => AccessibilityInfo.announceForAccessibilityWithOptions(text, {queue: true})
