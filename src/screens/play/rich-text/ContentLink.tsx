/*
 * Makes its children pressable if there is a web address to open, and otherwise returns them
 * unchanged.
 */
import type {PropsWithChildren} from 'react'
import {captureException} from '@/core/tracking/breadcrumbs'
import {Text} from '@/design-system/components/Text'
import {links} from '@/platform/links'

/**
 * The whole string must be one http or https address, so "Learn more" and javascript: targets both
 * fail.
 */
const WEB_PAGE = /^https?:\/\/\S+$/i

type Props = PropsWithChildren<{text?: string; target?: string}>

/** Opens the address that it shows, or else the one behind it. */
export const ContentLink = ({text, target, children}: Props) => {
  const address = [text?.trim(), target].find((candidate) => candidate && WEB_PAGE.test(candidate))
  if (!address) return children
  return (
    <Text role="link" onPress={() => links.open(address).catch(captureException)}>
      {children}
    </Text>
  )
}
