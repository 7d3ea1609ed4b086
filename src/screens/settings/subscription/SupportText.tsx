/*
 * Renders a subscription text, centred, with live parts inside it. `name` picks the text, `values`
 * fills it in, and `components` supplies the link to the support chat and the bold type.
 */
import {useIntercom} from '@/core/hooks/useIntercom'
import {useTranslation} from '@/core/hooks/useTranslation'
import type {TextValues} from '@/core/texts/keys'
import {RichText} from '@/core/texts/RichText'
import {Text, type TextProps} from '@/design-system/components/Text'
import {LinkText} from '@/overlays/route-modal-contents/LinkText'

interface SupportTextProps extends Omit<TextProps, 'children'> {
  /**
   * These are keys under `settingsScreen` in the `subscription` texts; a name added here needs a
   * text there.
   */
  name: 'freeTrialInfo' | 'payingUserInfo' | 'tavoOffer' | 'grandfatheredFreeForLifeInfo' | 'freeForLifeInfo'
  values?: TextValues
}

/** A text about the subscription, in which a link opens the support chat. */
export const SupportText = ({name, values, ...text}: SupportTextProps) => {
  const {t} = useTranslation('subscription')
  const {displayMessenger} = useIntercom()
  const contact = (
    <LinkText
      variant="body1-book"
      textDecoration="underline"
      accessibilityLabel={t('settingsScreen.supportAccessibilityLabel')}
      onPress={() => void displayMessenger()}
    />
  )
  // The caller's props follow the defaults, so they can replace the variant or the alignment.
  return (
    <Text variant="body1-book" textAlign="center" {...text}>
      <RichText
        i18nKey={`subscription:settingsScreen.${name}`}
        values={values}
        components={{contact, bold: <Text variant="body1-bold" />}}
      />
    </Text>
  )
}
