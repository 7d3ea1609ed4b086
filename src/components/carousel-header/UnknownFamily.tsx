/*
 * Fills the tab while the family isn't known. If loading has failed, which placeOf calls 'lost',
 * it offers a card that calls the family's own reload; in the other states it shows a gray picture
 * and a waiting text inside a skeleton. The caller swaps it for the real screen at 'known'.
 */
import {ScrollView, StyleSheet} from 'react-native'
import {Card} from '@/design-system/components/Card'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {SkeletonArea} from '@/design-system/skeleton/SkeletonArea'
import {placeOf, type Loading} from '@/store/requests/useLoadOnOpen'
import {TryAgainCard} from '../notice-cards/TryAgainCard'

/** Stands for a child's page until it is known whether there are children. */
export const UnknownFamily = (family: Loading) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    {placeOf(family) === 'lost' ? (
      <TryAgainCard reload={family.reload} />
    ) : (
      <SkeletonArea connect>
        <Card alignItems="center">
          <Image source="inviteChildGray" width={150} height={145} />
          <Text variant="body1" mt={30}>
            Loading your children
          </Text>
        </Card>
      </SkeletonArea>
    )}
  </ScrollView>
)

const styles = StyleSheet.create({page: {width: '100%'}, content: {padding: 20}})
