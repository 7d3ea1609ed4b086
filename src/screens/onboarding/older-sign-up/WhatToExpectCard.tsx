/*
 * Lays out what a newcomer should know before signing up: an introduction, numbered steps, the
 * fees and a button to the next step. Its texts come ready-made from useWhatToExpect, which also
 * names the header and handles prices that fail to load.
 */
import {NumberedList} from '@/components/lists/markedLists'
import {PageCard} from '@/components/PageCard'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Divider} from '@/design-system/components/Divider'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {Footnotes} from '../sign-up/Footnotes'
import type {SignUpStepProps} from '../sign-up/types'
import {useWhatToExpect} from '../sign-up/useWhatToExpect'

export const WhatToExpectCard = (page: SignUpStepProps) => {
  const {t} = useTranslation('common')
  // The whole page goes in, since the hook needs its index and ways back too. Each step's text is
  // its key below, so no two may read the same.
  const {gettingStarted, steps, fees, footnotes} = useWhatToExpect(page)
  return (
    <>
      <PageCard mb={0}>
        <Text variant="body1-book">{gettingStarted}</Text>
        <Divider my={20} />
        <NumberedList
          name="what-to-expect"
          items={steps.map((step) => (
            <Text key={step} variant="body1-bold">
              {step}
            </Text>
          ))}
        />
        <Divider my={20} />
        <Text variant="body1-book" mb={30}>
          {fees}
        </Text>
        <ZuntoButton label={t('continue')} onPress={page.goToNextPage} />
      </PageCard>
      <Footnotes texts={footnotes} />
    </>
  )
}
