/*
 * A fixed page with a greyed picture and two texts on one card, in a scroll view so that large
 * type can still be read to the end. It takes no props and reads no state: whoever renders it
 * decides when it applies.
 */
import {ScrollView, StyleSheet} from 'react-native'
import {Card} from '@/design-system/components/Card'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'

/** A parent's Play tab before any child has joined. */
export const NoActiveChildren = () => (
  <ScrollView style={styles.page}>
    <Card m={20} alignItems="center">
      <Image source="bookWormMonster_greyed" />
      <Text variant="h2" textAlign="center" mt={30} accessibilityRole="header">
        No Activity yet
      </Text>
      <Text variant="body1-book" textAlign="center" mt={20}>
        Zunto Play is a fun way for your kids to learn money basics as they play trivia.
      </Text>
      <Text variant="body1-book" textAlign="center" mt={20}>
        But first…please go to Home and invite your child to join Zunto.
      </Text>
    </Card>
  </ScrollView>
)

const styles = StyleSheet.create({page: {alignSelf: 'stretch'}})
