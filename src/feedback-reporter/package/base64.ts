/*
 * Converts through UTF-8, so accents and emoji survive in both directions.
 */
import {decodeBase64, encodeBase64} from '@/platform/base64'

export const toBase64 = (text = '') => encodeBase64(new TextEncoder().encode(text))

export const fromBase64 = (text = '') => new TextDecoder().decode(decodeBase64(text))
