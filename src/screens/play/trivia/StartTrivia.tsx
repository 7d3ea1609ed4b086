/*
 * Stands between the lessons and the questions of a trivia and has nothing but a picture, a
 * heading and a button to the next page. It counts as one step, which the questions subtract from
 * their index.
 */
import {Card} from '@/design-system/components/Card'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import type {TriviaPageProps} from './types'
import {WizardScreen} from '../WizardScreen'

export const StartTrivia = ({goToNextPage}: TriviaPageProps) => (
  <WizardScreen footer={<ZuntoButton label="Let's Go!" onPress={goToNextPage} />}>
    <Card alignItems="center">
      <Image source="matterOfFactMonster" height={220} />
      <Text variant="h1" accessibilityRole="header" textAlign="center" mt={20}>
        Ready to test your skills?
      </Text>
    </Card>
  </WizardScreen>
)
