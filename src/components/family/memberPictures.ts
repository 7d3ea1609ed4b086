/*
 * Works out which picture stands for a member: a bundled default chosen by user type and accent
 * colour, or the address of an uploaded one.
 */
import {Config} from '@/core/config/Config'
import type {ImageName} from '@/design-system/components/Image'
import {UserType, type Member} from '@/store/members/types'

export const ChildColor = {RED: 'red', PURPLE: 'purple', GREEN: 'green', PINK: 'pink', BLUE: 'blue'} as const

/**
 * Blue has no entry, so it ends at defaultChildPic5 together with a missing colour.
 */
const CHILDREN: Record<string, ImageName> = {
  purple: 'defaultChildPic1',
  red: 'defaultChildPic2',
  green: 'defaultChildPic3',
  pink: 'defaultChildPic4',
}

/** The monster of a child's colour. */
export const defaultChildPicture = (accentColor = ''): ImageName =>
  CHILDREN[accentColor] ?? 'defaultChildPic5'

/**
 * A missing member gets the parent's picture, because only UserType.Child leads to the colours.
 */
export const defaultPictureOf = (member?: Pick<Member, 'userType' | 'accentColor'>): ImageName =>
  member?.userType === UserType.Child ? defaultChildPicture(member.accentColor) : 'defaultParentPic'

export const storedPicture = (profileImgKey: string) => ({uri: `${Config.CLOUDFRONT}${profileImgKey}`})
