/*
 * Turns a possibly incomplete address into four lines of text. Missing parts become empty strings
 * or are left out, so the block keeps its four lines even with no address at all.
 */
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import type {Address} from '@/store/addresses/types'

type MailingAddress = Partial<Address> & {firstName?: string; lastName?: string}

/**
 * Drops undefined and empty parts before joining, so no stray comma is left: ('A', undefined)
 * gives 'A', and ('A', 'B') gives 'A, B'.
 */
const joined = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(', ')

/** An address as it stands on an envelope. */
export const MailingAddressBlock = ({mailingAddress = {}}: {mailingAddress?: MailingAddress}) => {
  const {firstName = '', lastName = '', primaryAddress, secondaryAddress} = mailingAddress
  const {city, provinceState, postalCode = ''} = mailingAddress
  const lines = [
    `${firstName} ${lastName}`,
    joined(primaryAddress, secondaryAddress),
    joined(city, provinceState),
    postalCode,
  ]
  return (
    <Box>
      {lines.map((line, index) => (
        <Text key={index} variant="body1-bold">
          {line}
        </Text>
      ))}
    </Box>
  )
}
