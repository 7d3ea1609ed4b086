/*
 * Lays out an icon beside a label and its value. The value is nested inside the label's text, so
 * the two wrap together as one sentence in the width the icon leaves.
 */
import type {ReactNode} from 'react'
import {Box} from '@/design-system/components/Box'
import {Image, type ImageName} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'

interface AllowanceRowProps {
  icon: ImageName
  label: string
  children: ReactNode
}

/** One fact of an allowance: "Weekly Pay: $10.00". */
export const AllowanceRow = ({icon, label, children}: AllowanceRowProps) => (
  <Box flexDirection="row" alignItems="center" width="100%" mb={20}>
    <Image source={icon} width={48} height={48} mr={20} />
    <Text variant="body0-book" flex={1}>
      {label} <Text variant="body0-bold">{children}</Text>
    </Text>
  </Box>
)
