import type {PropsWithChildren} from 'react'
import {Card} from '@/design-system/components/Card'

/** The card that all stock contents share. */
export const Container = ({children}: PropsWithChildren) => (
  <Card p={30} alignItems="center">
    {children}
  </Card>
)
