/*
 * Asks a newcomer whether the account is for a parent or a child, and opens the matching path. A
 * parent sees the tutorial first, while a child goes straight to the child's sign-up navigator.
 */
import {ScrollView} from 'react-native'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {metrics} from '@/design-system/theme/metrics'
import {navigate} from '@/routing/navigation'
import {WidePicture} from './WidePicture'

/** Both buttons are in sight on a short phone, too. */
const gaps = metrics.isSmallIPhone ? {title: 15, buttons: 20} : {title: 50, buttons: 60}

export const SignUpAccountTypeSelection = () => {
  // The texts come from two namespaces, so every key below names its own.
  const {t} = useTranslation(['signupActionTypeSelection', 'common'])
  // The picture takes at most 0.4 of the height: on a screen of 375 by 667 that is about 267
  // instead of the 290 its ratio would give, which leaves room for the buttons.
  return (
    <ScrollView>
      <WidePicture source="ParentChildIllustration" ratio={375 / 290} share={0.4} />
      <Box mt={gaps.title} px={20}>
        <Text
          accessibilityRole="header"
          fontFamily="black"
          fontSize={40}
          lineHeight={48}
          textTransform="uppercase"
        >
          {t('common:welcome')}
        </Text>
        <Text variant="body1-book">{t('signupActionTypeSelection:accountTypeQuestion')}</Text>
      </Box>
      <Box mt={gaps.buttons} px={20} pb={20} gap={20}>
        <ZuntoButton
          label={t('signupActionTypeSelection:parentCta')}
          onPress={() => navigate('ParentPreOnboarding')}
        />
        <ZuntoButton
          label={t('signupActionTypeSelection:childCta')}
          onPress={() => navigate('ChildSignUpStackNavigator')}
        />
      </Box>
    </ScrollView>
  )
}
