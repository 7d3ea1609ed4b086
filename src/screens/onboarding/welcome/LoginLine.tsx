import {Platform} from 'react-native'
import {useTranslation} from '@/core/hooks/useTranslation'
import {RichText} from '@/core/texts/RichText'
import {Text} from '@/design-system/components/Text'
import {navigate} from '@/navigation/navigation'
import {LinkText} from '@/overlays/route-modal-contents/LinkText'
import {useScreenReader} from './useScreenReader'

const logIn = () => navigate('SignIn')

/**
 * Its underlined words are a link. A phone's screen reader can't reach into a text, so there the whole line is
 * one while it is on; a browser's can, and a page never learns of it.
 */
export const LoginLine = () => {
  const {t} = useTranslation('welcome')
  const isReaderOn = useScreenReader()
  const accessibilityLabel = t('accessibilityLabels.loginCTA')
  const whole = Platform.OS !== 'web' && {
    accessible: true,
    accessibilityRole: 'link' as const,
    accessibilityLabel,
    onPress: isReaderOn ? logIn : undefined,
  }
  return (
    <Text variant="body1-bold" textAlign="center" {...whole}>
      <RichText
        i18nKey="welcome:loginCTA"
        components={{
          LoginLink: (
            <LinkText
              variant="body1-bold"
              textDecoration="underline"
              accessibilityLabel={accessibilityLabel}
              onPress={logIn}
            />
          ),
        }}
      />
    </Text>
  )
}
