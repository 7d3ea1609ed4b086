/*
 * Shows what a parent has to expect as a numbered list, with the fees below it and footnotes under
 * the page. The texts come from useWhatToExpect, so what is settled here is the layout, and the
 * button goes on without storing anything.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Divider} from '@/design-system/components/Divider'
import {Text} from '@/design-system/components/Text'
import {List, ListItem} from '@/onboarding-kit/atoms/List'
import {Button} from '@/onboarding-kit/molecules/Button'
import {Footnotes} from '../sign-up/Footnotes'
import type {SignUpStepProps} from '../sign-up/types'
import {useWhatToExpect} from '../sign-up/useWhatToExpect'

/**
 * Takes a single string, which is why the number is built as a template: index 0 gives "1.".
 */
const Bold = ({children}: {children: string}) => (
  <Text fontFamily="bold" fontSize={18} lineHeight={24}>
    {children}
  </Text>
)

export const WhatToExpectCard = (page: SignUpStepProps) => {
  const {t} = useTranslation('common')
  // A step's text is also its key in the list, so no two steps may read the same.
  const {gettingStarted, steps, fees, footnotes} = useWhatToExpect(page)
  return (
    <>
      <Box p={20}>
        <Text variant="body1-book">{gettingStarted}</Text>
        <Divider my={20} />
        <List
          name="what-to-expect"
          items={steps.map((step, index) => (
            <ListItem key={step} bullet={<Bold>{`${index + 1}.`}</Bold>} style={{marginBottom: 15}}>
              <Bold>{step}</Bold>
            </ListItem>
          ))}
        />
        <Divider mt={5} mb={20} />
        <Text variant="body1-book" mb={30}>
          {fees}
        </Text>
        <Button onPress={page.goToNextPage}>{t('next')}</Button>
      </Box>
      <Footnotes texts={footnotes} />
    </>
  )
}
