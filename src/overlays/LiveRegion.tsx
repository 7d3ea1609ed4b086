import {useEffect, type ReactNode} from 'react'
import {AccessibilityInfo, Platform, View, type ViewProps} from 'react-native'
import {textOf} from './textOf'

type LiveRegionProps = ViewProps & {
  /** What an iPhone reads out: it knows no live regions. */
  announcement?: ReactNode
}

/** What appears inside is read out by a screen reader. It stays mounted while it is empty. */
export const LiveRegion = ({announcement, ...props}: LiveRegionProps) => {
  const text = textOf(announcement)
  useEffect(() => {
    if (Platform.OS === 'ios' && text) AccessibilityInfo.announceForAccessibility(text)
  }, [text])
  return <View aria-live="polite" pointerEvents="box-none" {...props} />
}
