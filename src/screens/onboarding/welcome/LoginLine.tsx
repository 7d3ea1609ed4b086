import {useTranslation} from '@/core/hooks/useTranslation'
import {RichText} from '@/core/texts/RichText'
import {Text} from '@/design-system/components/Text'
import {navigate} from '@/navigation/navigation'

/** A screen reader takes the whole line as one link; otherwise only its underlined words are one. */
export const LoginLine = () => {
  const {t} = useTranslation('welcome')
  const logIn = () => navigate('SignIn')
  return (
    <Text
      variant="body1-bold"
      textAlign="center"
      accessible
      accessibilityRole="link"
      accessibilityLabel={t('accessibilityLabels.loginCTA')}
      onAccessibilityTap={logIn}
    >
      <RichText
        t={t}
        i18nKey="loginCTA"
        components={{LoginLink: <Text variant="body1-bold" textDecoration="underline" onPress={logIn} />}}
      />
    </Text>
  )
}
