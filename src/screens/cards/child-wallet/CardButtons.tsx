import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {metrics} from '@/design-system/theme/metrics'
import {AddToAppleWalletButton} from '../phone-wallet/AddToAppleWalletButton'
import {APPLE_BUTTON_ASPECT_RATIO, AspectRatio, BUTTON_HEIGHT, WalletButton} from './walletButtons'

/** What a child can do with the card: see its details, and add it to the phone's wallet where there is one. */
export const CardButtons = ({onSeeDetails}: {onSeeDetails: () => void}) => {
  const {t} = useTranslation('childWallet')
  const label = t('seeCardDetailsBtn')
  if (metrics.isAndroid) {
    return <ZuntoButton label={label} onPress={onSeeDetails} style={{width: '75%', alignSelf: 'center'}} />
  }
  const shape = {ratio: APPLE_BUTTON_ASPECT_RATIO, maxHeight: BUTTON_HEIGHT}
  return (
    <Box flexDirection="row" gap={10}>
      <Box flex={1}>
        <AspectRatio {...shape}>
          <AddToAppleWalletButton />
        </AspectRatio>
      </Box>
      <Box flex={1}>
        <AspectRatio {...shape}>
          <WalletButton label={label} onPress={onSeeDetails} />
        </AspectRatio>
      </Box>
    </Box>
  )
}
