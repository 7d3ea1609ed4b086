/*
 * Gives the cards of the earn screens a common frame with a heading in capitals. While loading,
 * the children are left out and a placeholder row stands in for them.
 */
import type {ReactNode} from 'react'
import {ZuntoCard} from '@/components/ZuntoCard'
import {Text} from '@/design-system/components/Text'
import {SkeletonArea} from '@/design-system/skeleton/SkeletonArea'
import {EarnItem} from './EarnItem'

interface EarnCardProps {
  title: string
  isLoading?: boolean
  children?: ReactNode
}

/**
 * Sample words, not a child's data: they give the skeleton the layout of a real row.
 */
const EarnCardPlaceholder = () => (
  <SkeletonArea connect>
    <EarnItem icon="setAllowanceNew" title="Weekly Allowance" description="$10.00 on Sat, March 16" />
  </SkeletonArea>
)

/** A titled card of rows; a grey row while they load. */
export const EarnCard = ({title, isLoading = false, children}: EarnCardProps) => (
  <ZuntoCard shadow="small" mb={20} pt={20} overflow="hidden">
    <Text fontFamily="black" fontSize={14} lineHeight={18} mx={20} mb={15} accessibilityRole="header">
      {title.toUpperCase()}
    </Text>
    {isLoading ? <EarnCardPlaceholder /> : children}
  </ZuntoCard>
)
