/*
 * Renders a picture, a fixed heading and one text per paragraph, with an invitation as the only
 * paragraph when none are given.
 */
import {Card} from '@/design-system/components/Card'
import {Image, type ImageName} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {useInvitationText} from './useInvitationText'

interface NoActivityCardProps {
  source?: ImageName
  /**
   * The text serves as the React key, so no two paragraphs may be equal. An empty array isn't
   * replaced by the invitation.
   */
  paragraphs?: readonly string[]
}

/** What stands where nothing has happened yet; by itself it invites a parent to bring a child in. */
export const NoActivityCard = ({source = 'inviteChildGray', paragraphs}: NoActivityCardProps) => {
  // Runs even when `paragraphs` is given, because hooks can't be called conditionally.
  const invitation = useInvitationText('Send an email invite to your child')

  return (
    <Card mb={20} alignItems="center">
      <Image source={source} width={150} height={145} />
      <Text fontFamily="bold" fontSize={16} lineHeight={21} mt={30} accessibilityRole="header">
        No Activity Yet
      </Text>
      {(paragraphs ?? [invitation]).map((paragraph) => (
        <Text key={paragraph} fontFamily="regular" fontSize={14} lineHeight={21} my={10} textAlign="center">
          {paragraph}
        </Text>
      ))}
    </Card>
  )
}
