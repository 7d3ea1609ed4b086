/*
 * Runs the shared checks for text stores against this folder's secure store.
 */
import {keepsTexts} from '../contracts/keepsTexts'
import {secureStore} from '.'

keepsTexts(() => secureStore)
