import {createContext, useContext, type ReactNode} from 'react'
import type {ColorName} from '@/design-system/theme/theme'

/** The first two double as positions in the sheet's list of snap points. */
export enum BottomSheetOpenState {
  FULLY_OPEN = 0,
  PEEKING = 1,
  CLOSED = 2,
}

export type BottomSheetContent = {
  /** What the header shows, also while the sheet only peeks. */
  peekContent: ReactNode
  /** Draws what is seen when the sheet is open; it is given the next action. */
  explanationContent: (onNextPress: () => Promise<void>) => ReactNode
  bottomSheetBackgroundColor: ColorName
}

export type BottomSheet = {
  setBottomSheetContent: (content: BottomSheetContent) => void
  animateBottomSheetToState: (state: BottomSheetOpenState) => void
  setOnNextPress: (handler: () => Promise<void>) => void
  setOnHeaderPressed: (handler: (state: BottomSheetOpenState) => void) => void
  bottomSheetOpenState: BottomSheetOpenState
}

export const BottomSheetContext = createContext<BottomSheet>({
  setBottomSheetContent: () => {},
  animateBottomSheetToState: () => {},
  setOnNextPress: () => {},
  setOnHeaderPressed: () => {},
  bottomSheetOpenState: BottomSheetOpenState.CLOSED,
})

export const useBottomSheet = () => useContext(BottomSheetContext)
