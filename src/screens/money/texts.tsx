/*
 * Gives the money screens centred body text and a bold sum that carries its own spaces, since JSX
 * trims line breaks around an element.
 */
import type {ReactNode} from 'react'
import {Text} from '@/design-system/components/Text'
import {formatAmountToCurrency, type Amount} from '@/core/format/money'
import {Bold} from '@/design-system/theme/typography'

export const Body = ({children}: {children: ReactNode}) => (
  <Text variant="book" textAlign="center">
    {children}
  </Text>
)

/** A sum in the middle of a sentence. */
export const Sum = ({of}: {of: Amount}) => <Bold> {formatAmountToCurrency(of)} </Bold>
