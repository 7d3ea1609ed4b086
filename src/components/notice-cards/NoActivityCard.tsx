import {Image, type ImageName} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {getAgeRestrictionConfig} from '@/store/appConfig/selectors'
import {useAppSelector} from '@/store/hooks'
import {ZuntoCard} from '../ZuntoCard'

interface NoActivityCardProps {
  source?: ImageName
  paragraphs?: readonly string[]
}

/** What stands where nothing has happened yet; by itself it invites a parent to bring a child in. */
export const NoActivityCard = ({source = 'inviteChildGray', paragraphs}: NoActivityCardProps) => {
  const {MIN_AGE, MAX_AGE} = useAppSelector(getAgeRestrictionConfig)
  const invitation = `Send an email invite to your child to join Zunto. Available to children between ${MIN_AGE} and ${MAX_AGE} years old.`

  return (
    <ZuntoCard p={30} mb={20} alignItems="center">
      <Image source={source} width={150} height={145} />
      <Text fontFamily="bold" fontSize={16} lineHeight={21} mt={30} accessibilityRole="header">
        No Activity Yet
      </Text>
      {(paragraphs ?? [invitation]).map((paragraph) => (
        <Text key={paragraph} fontFamily="regular" fontSize={14} lineHeight={21} my={10} textAlign="center">
          {paragraph}
        </Text>
      ))}
    </ZuntoCard>
  )
}
