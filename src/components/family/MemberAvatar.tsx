import type {ImageStyle, StyleProp, ViewStyle} from 'react-native'
import {Config} from '@/core/config/Config'
import {Avatar} from '@/design-system/components/Avatar'
import type {ImageName} from '@/design-system/components/Image'
import type {Member} from '@/store/members/types'

export const ChildColor = {RED: 'red', PURPLE: 'purple', GREEN: 'green', PINK: 'pink', BLUE: 'blue'} as const

const DEFAULT_PICTURES: Record<string, ImageName> = {
  red: 'defaultChildPic2',
  purple: 'defaultChildPic1',
  green: 'defaultChildPic3',
  pink: 'defaultChildPic4',
}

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
      person.profileImgKey
        ? {uri: `${Config.CLOUDFRONT}${person.profileImgKey}`}
        : (DEFAULT_PICTURES[person.accentColor ?? ''] ?? 'defaultChildPic5')
    }
    style={style}
  />
)
