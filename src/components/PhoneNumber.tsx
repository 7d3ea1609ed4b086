import {Link} from '@/design-system/components/Link'
import type {TextProps} from '@/design-system/components/Text'
import {links} from '@/platform/links'

interface PhoneNumberProps extends Pick<TextProps, 'variant'> {
  /** The number to dial; the text that stands around the link gives it. */
  phone?: string
  /** A text hands the words of its span on as a list. */
  children?: string | string[]
}

/** A phone number inside a text; a press dials it. */
export const PhoneNumber = ({phone, children = '', variant}: PhoneNumberProps) => {
  const dial = async () => {
    try {
      await links.open(`tel:${phone}`)
    } catch {
      // A device without a telephone; the number can still be read.
    }
  }
  return (
    <Link variant={variant} onPress={dial}>
      {/* It stays on one line. */}
      {[children].flat().join('').replaceAll(' ', '\u00a0')}
    </Link>
  )
}
