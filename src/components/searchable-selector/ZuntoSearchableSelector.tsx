/*
 * Adapts the shared list to one choice, drawn as radio rows. A press commits a new item to the
 * form and the parent, then closes the sheet; the parent has to pass the choice back as selected
 * for the field and the row to show it.
 */
import {Pressable, StyleSheet, View} from 'react-native'
import {useFormField} from '@/core/form/Form'
import {Text} from '@/design-system/components/Text'
import type {SelectorItem} from './filterItems'
import {SearchableSelectorBase, type SearchableSelectorProps} from './SearchableSelectorBase'
import {useFirstSelection} from './useFirstSelection'

/** One choice from a long list; choosing closes it. */
export const ZuntoSearchableSelector = <Item extends SelectorItem>({
  selected,
  onChange,
  ...field
}: SearchableSelectorProps<Item, Item>) => {
  const {touch, setValue} = useFormField(field.name)

  const commit = (item: Item) => {
    touch()
    setValue(item)
    onChange?.(item)
  }
  useFirstSelection(selected, commit)

  return (
    <SearchableSelectorBase
      {...field}
      displayText={selected?.label}
      renderItem={(item, close) => {
        // With nothing selected this compares with undefined, so no row is checked.
        const isChosen = item.id === selected?.id
        return (
          <Pressable
            accessibilityRole="radio"
            accessibilityLabel={item.label}
            aria-checked={isChosen}
            accessibilityState={{checked: isChosen}}
            onPress={() => {
              // The chosen one again only closes. A new one is committed before close, which
              // validates the form and so has to find the new value there.
              if (!isChosen) commit(item)
              close()
            }}
            style={styles.row}
          >
            <Text variant="book" pr={30} flex={1}>
              {item.label}
            </Text>
            <View style={styles.ring}>{isChosen ? <View style={styles.dot} /> : null}</View>
          </Pressable>
        )
      }}
    />
  )
}

const styles = StyleSheet.create({
  row: {width: '100%', flexDirection: 'row', justifyContent: 'space-between', padding: 10, paddingTop: 14},
  ring: {
    width: 20,
    height: 20,
    borderWidth: 1,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: {width: 12, height: 12, borderRadius: 6, backgroundColor: 'black'},
})
