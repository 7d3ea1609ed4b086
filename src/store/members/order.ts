import {nickNameOrFirstName} from '@/core/format/names'
import type {CarouselChild, Member} from './types'

/** By code units, the same on every device. */
export const compareTexts = (a: string, b: string) => (a < b ? -1 : a > b ? 1 : 0)

const familyKey = (child: Member) => `${child.createdAt ?? ''},${nickNameOrFirstName(child) ?? ''}`

/** The earliest created child first; one without a time of creation stands before all. */
export const inFamilyOrder = (children: Record<string, Member>) =>
  Object.values(children).sort((a, b) => compareTexts(familyKey(a), familyKey(b)))

const missingLast = (a?: string, b?: string) => {
  if (a === undefined || b === undefined) return a === b ? 0 : a === undefined ? 1 : -1
  return compareTexts(a, b)
}

export const inCarouselOrder = (children: CarouselChild[]) =>
  [...children].sort((a, b) => missingLast(a.createdAt, b.createdAt) || missingLast(a.name, b.name))
