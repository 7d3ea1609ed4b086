/*
 * Carries the function that opens an emoji bubble down to components; where no provider stands
 * above them, the request does nothing.
 */
import {createContext, useContext, type RefObject} from 'react'
import type {View} from 'react-native'

export type EmojiBubbleRequest = {
  ref: RefObject<View | null>
  onEmojiSelected: (emoji: string) => void
}

export type EmojiBubble = {
  openEmojiBubble: (request: EmojiBubbleRequest) => void
}

export const EmojiBubbleContext = createContext<EmojiBubble>({openEmojiBubble: () => {}})

export const useEmojiBubble = () => useContext(EmojiBubbleContext)
