/*
 * Shows the referral code in a box with a copy button, and a button below that hands the code to
 * the phone's sharing. The code comes from the parent, and while it is missing both buttons are
 * disabled.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/onboarding-kit/atoms/Text'
import {CopyButton} from '@/onboarding-kit/molecules/CopyButton'
import {shareText} from '@/platform/shareText'

/** The code, copied or shared in one press; empty until it is known. */
export const ReferralCode = ({code = ''}: {code?: string}) => {
  const {t} = useTranslation('referAFriend')
  // The default turns an undefined code into an empty string, so neither button can pass on
  // nothing. The box keeps a minimum height, so it doesn't collapse while it is empty.
  return (
    <>
      <Box
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        borderWidth={2}
        borderColor="black"
        borderRadius={10}
        minHeight={54}
        px={15}
        mb={20}
      >
        <Text weight="900" selectable>
          {code}
        </Text>
        <CopyButton value={code} message="copied" disabled={!code} />
      </Box>
      <ZuntoButton
        label={t('referAndEarnCash.cta')}
        disabled={!code}
        iconComponent={<Svg source="PaperPlane" width={24} height={24} mr={10} />}
        onPress={() => void shareText(code)}
      />
    </>
  )
}
