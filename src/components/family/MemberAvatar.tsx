import type {ImageStyle, StyleProp, ViewStyle} from 'react-native'
import {Avatar} from '@/design-system/components/Avatar'
import type {Member} from '@/store/members/types'
import {defaultChildPicture, storedPicture} from './memberPictures'

const SIZES: Record<string, number> = {xs: 30, sm: 48, md: 60, lg: 80}

interface MemberAvatarProps {
  person: Pick<Member, 'profileImgKey' | 'accentColor'>
  size?: 'xs' | 'sm' | 'md' | 'lg'
  style?: StyleProp<ViewStyle & ImageStyle>
}

/** The picture that a member is known by everywhere: their own, else the monster of their colour. */
export const MemberAvatar = ({person, size, style}: MemberAvatarProps) => (
  <Avatar
    size={SIZES[size ?? ''] ?? 60}
    source={
      person.profileImgKey ? storedPicture(person.profileImgKey) : defaultChildPicture(person.accentColor)
    }
    style={style}
  />
)
