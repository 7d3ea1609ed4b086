/*
 * Lists children as radio buttons and reports which one is pressed. It holds no selection itself:
 * the mark moves only when the owner passes the new id back as value.
 */
import {Pressable, StyleSheet, View} from 'react-native'
import {nickNameOrFirstName} from '@/core/format/names'
import {Text} from '@/design-system/components/Text'
import {colors} from '@/design-system/theme/colors'
import type {Member} from '@/store/members/types'
import {MemberAvatar} from './MemberAvatar'

interface ChildSelectorProps {
  /**
   * May hold undefined, for instance where an id was looked up and no member found; such places
   * are left out.
   */
  children: readonly (Member | undefined)[]
  /**
   * If it matches none of the listed children, no row is marked.
   */
  value: string
  /**
   * Also called when the chosen child is pressed again.
   */
  onChange: (memberId: string) => void
}

/** A choice of one child; its owner keeps it. */
export const ChildSelector = ({children, value, onChange}: ChildSelectorProps) => {
  // Filtered before drawing, so that first and last are judged among the rows really shown. Of
  // three, the first has only a line below, the second has space above and a line below, and the
  // last has only space above, as the list draws its own bottom border.
  const listed = children.filter((child) => child !== undefined)
  return (
    <View style={styles.list} accessibilityRole="radiogroup">
      {listed.map((child, index) => {
        const isChosen = child.memberId === value
        const name = nickNameOrFirstName(child)
        return (
          <Pressable
            key={child.memberId}
            accessibilityRole="radio"
            accessibilityLabel={name}
            aria-checked={isChosen}
            accessibilityState={{checked: isChosen}}
            onPress={() => onChange(child.memberId)}
            style={[
              styles.row,
              index > 0 ? styles.following : null,
              index < listed.length - 1 ? styles.divided : null,
            ]}
          >
            <View style={styles.ring}>{isChosen ? <View style={styles.dot} /> : null}</View>
            <MemberAvatar person={child} size="xs" style={styles.picture} />
            <Text fontFamily="bold" fontSize={14} lineHeight={18} flex={1} minWidth={0}>
              {name}
            </Text>
          </Pressable>
        )
      })}
    </View>
  )
}

const rule = {borderColor: colors.shadow}

const styles = StyleSheet.create({
  list: {...rule, margin: 10, paddingVertical: 10, borderTopWidth: 1, borderBottomWidth: 1},
  row: {flexDirection: 'row', alignItems: 'center'},
  divided: {...rule, paddingBottom: 10, borderBottomWidth: 1},
  following: {paddingTop: 10},
  ring: {
    width: 20,
    height: 20,
    margin: 15,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: 'black',
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: {width: 10, height: 10, borderRadius: 5, backgroundColor: 'black'},
  picture: {margin: 10},
})
