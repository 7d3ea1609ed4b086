/*
 * Runs the shared checks for text stores against this store.
 */
import {keepsTexts} from '../contracts/keepsTexts'
import {keyValueStore} from '.'

keepsTexts(() => keyValueStore)
