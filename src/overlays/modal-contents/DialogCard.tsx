import type {PropsWithChildren} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {Card} from '@/design-system/components/Card'
import {CardDefaultProps} from '@/design-system/components/cardDefaults'

/** The card that all stock contents share. One that is higher than the window scrolls. */
export const DialogCard = ({children}: PropsWithChildren) => (
  <Card p={0} flexShrink={1}>
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  </Card>
)

const styles = StyleSheet.create({content: {alignItems: 'center', padding: CardDefaultProps.p}})
