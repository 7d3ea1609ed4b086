/*
 * Shows the programme's terms as small print folded under an underlined title, both from the
 * `referAFriend` texts. It keeps no state and passes no callback, so opening and closing stay
 * within the collapsible section.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/onboarding-kit/atoms/Text'
import {CollapsibleSectionAnimated} from '@/onboarding-kit/molecules/CollapsibleSectionAnimated'

export const ReferralTermsSection = () => {
  const {t} = useTranslation('referAFriend')
  const title = (
    <Text fontSize={10} textDecoration="underline" weight="bold" opacity={0.6}>
      {t('termsAndConditions.title')}
    </Text>
  )
  return (
    <CollapsibleSectionAnimated label={title}>
      <Box px={30}>
        <Text fontSize={10} lineHeight={22} textAlign="center">
          {t('termsAndConditions.body')}
        </Text>
      </Box>
    </CollapsibleSectionAnimated>
  )
}
