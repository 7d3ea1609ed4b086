/*
 * Lays two members out in a row with an arrow from the first to the second. Both pass through the
 * same picture-and-name block; the parent goes in with the bare first name, the child with
 * whatever nickNameOrFirstName returns. The arrow is drawn with plain views and hidden from screen
 * readers, which leaves the two profiles to be read in that order.
 */
import {StyleSheet, View} from 'react-native'
import {nickNameOrFirstName} from '@/core/format/names'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import type {Member} from '@/store/members/types'
import {MemberAvatar} from './MemberAvatar'

const Profile = ({person, name}: {person: Member; name: string}) => (
  <Box alignItems="center" flexShrink={1}>
    <MemberAvatar person={person} size="sm" style={styles.picture} />
    <Text fontFamily="bold" fontSize={12} textAlign="center">
      {name}
    </Text>
  </Box>
)

/** Who sends money to whom. */
export const ProfilesWithArrow = ({parentData, childData}: {parentData: Member; childData: Member}) => (
  <Box flexDirection="row" justifyContent="center" pb={30} px={10}>
    <Profile person={parentData} name={parentData.firstName} />
    <Box flexDirection="row" alignItems="center" height={68} aria-hidden>
      <View style={styles.line} />
      <View style={styles.head} />
    </Box>
    <Profile person={childData} name={nickNameOrFirstName(childData)} />
  </Box>
)

/**
 * The head has no size of its own. Its black left border, 10 wide, tapers between two transparent
 * borders of 5, which gives a triangle 10 long and 10 high that points right.
 */
const styles = StyleSheet.create({
  picture: {margin: 10},
  line: {width: 40, height: 1, marginLeft: 10, backgroundColor: 'black'},
  head: {
    width: 0,
    height: 0,
    marginRight: 10,
    borderTopWidth: 5,
    borderBottomWidth: 5,
    borderLeftWidth: 10,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
    borderLeftColor: 'black',
  },
})
