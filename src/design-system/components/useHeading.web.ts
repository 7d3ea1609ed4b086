import type {Ref} from 'react'
import type {Text} from 'react-native'

/** A browser finds the headings by itself. */
export const useHeading = (own?: Ref<Text>) => own
