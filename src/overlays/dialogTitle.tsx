import {
  Children,
  cloneElement,
  createContext,
  isValidElement,
  use,
  type ReactElement,
  type ReactNode,
  type RefObject,
} from 'react'
import type {View} from 'react-native'
import {textOf} from '@/design-system/components/LiveRegion'

/** Where a dialog keeps its title, for a phone's screen reader to begin with. */
export const DialogTitleContext = createContext<RefObject<View | null>>({current: null})

type Title = ReactElement<{
  accessibilityRole?: string
  accessibilityHint?: string
  ref?: RefObject<View | null>
}>

const isTitle = (part: ReactNode): part is Title =>
  isValidElement<Title['props']>(part) && part.props.accessibilityRole === 'header'

/** What a dialog's card shows, whose title tells a phone's screen reader the question below it, too. */
export const useSpokenTitle = (children: ReactNode) => {
  const ref = use(DialogTitleContext)
  const parts = Children.toArray(children)
  const place = parts.findIndex(isTitle)
  if (place < 0) return children
  const accessibilityHint = textOf(parts[place + 1]) || undefined
  return parts.map((part, index) =>
    index === place ? cloneElement(part as Title, {ref, accessibilityHint}) : part,
  )
}
