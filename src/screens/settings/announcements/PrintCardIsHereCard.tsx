/*
 * Announces the printed card with a title and a text that has bold parts. It has a cross but no
 * button, since it passes no label. It reads no stored flag, so whoever renders it decides when it
 * shows; the cross only writes false under its key.
 */
import {useTranslation} from '@/core/hooks/useTranslation'
import {RichText} from '@/core/texts/RichText'
import {Text} from '@/design-system/components/Text'
import {useStorage} from '@/store/storage/useStorage'
import {GradientAnnouncementCard} from './GradientAnnouncementCard'

export const PrintCardIsHereCard = () => {
  const {t} = useTranslation('physicalCard')
  const {setValue, StorageType} = useStorage()
  return (
    <GradientAnnouncementCard
      mb={20}
      closeButtonAction={() => setValue({key: StorageType.SHOW_PRINT_CARD_IS_HERE_CARD, value: false})}
    >
      <Text variant="h2" accessibilityRole="header" textAlign="center" mx={20}>
        {t('isHereCard.title')}
      </Text>
      <Text variant="body1-book" textAlign="center" mt={10}>
        <RichText
          i18nKey="physicalCard:isHereCard.mainCopy"
          components={{bold: <Text variant="body1-bold" />}}
        />
      </Text>
    </GradientAnnouncementCard>
  )
}
