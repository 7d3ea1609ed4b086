import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'

/** Stands in place of a child's page until the child has signed in for the first time. */
export const ChildNotSignedInCard = () => {
  const {t} = useTranslation('components')
  return (
    <Box alignItems="center" px={30} py={20}>
      <Svg source="ChildNotSignedIn" size={180} />
      <Text fontFamily="black" fontSize={20} lineHeight={26} textAlign="center" mt={20}>
        {t('childNotSignedInCard.title')}
      </Text>
      <Text variant="book" textAlign="center" mt={10}>
        {t('childNotSignedInCard.body')}
      </Text>
    </Box>
  )
}
