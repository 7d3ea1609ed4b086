import {use, type Ref} from 'react'
import type {Text} from 'react-native'
import {NavigationContext} from '@react-navigation/native'
import {DialogContext, headings, type HeadingElement} from './headings'

/** Gives the `ref` of a heading, by which a screen reader can be led there. What has a ref already is found by its owner. */
export const useHeading = (own?: Ref<Text>): Ref<Text> => {
  const navigation = use(NavigationContext)
  const isInDialog = use(DialogContext)
  const register = (text: Text | null) => {
    if (!text) return
    const element = text as unknown as HeadingElement
    const heading = {element, isOnShownScreen: () => !isInDialog && navigation?.isFocused() === true}
    headings.add(heading)
    return () => void headings.delete(heading)
  }
  return own ?? register
}
