/*
 * Sets a few words in italics inside a longer text.
 */
import type {ReactNode} from 'react'
import {Text} from '@/design-system/components/Text'

export const Italic = ({children}: {children: ReactNode}) => <Text fontStyle="italic">{children}</Text>
