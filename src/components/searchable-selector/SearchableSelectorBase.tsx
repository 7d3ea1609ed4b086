/*
 * Holds what the single and the multiple selector share: the field with its error message, and the
 * sheet with a search box and the list. The wrappers commit the selection and hand in its text,
 * the pinned items and a row renderer, so this component needn't know how a choice is kept. Open
 * state and search text live here. Choosing runs through renderItem, which gets the close
 * function; that validates the form first and then hides the sheet.
 */
import {useState, type ReactElement} from 'react'
import {FlatList, Platform, Pressable, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import type {FieldName} from '@/core/form/createFormStore'
import {useFormContext, useFormField} from '@/core/form/Form'
import {Box} from '@/design-system/components/Box'
import {Image} from '@/design-system/components/Image'
import {Spinner} from '@/design-system/components/Spinner'
import {TextBox} from '@/design-system/components/TextBox'
import {colors} from '@/design-system/theme/colors'
import {fontFaces} from '@/design-system/theme/fonts'
import {ErrorMessage} from '../ErrorMessage'
import {focusLine} from '../fields/focusLine'
import {SelectField} from '../fields/SelectField'
import {filterItems, type SelectorItem} from './filterItems'
import {SlideUpModal} from './SlideUpModal'

export interface SearchableSelectorProps<Item extends SelectorItem, Selection> {
  name: FieldName<Selection>
  /** Missing while they are on their way. */
  items?: readonly Item[]
  label?: string
  placeholder?: string
  /** What has been chosen, as the screen keeps it. */
  selected?: Selection
  /**
   * Also called on mount when selected already holds a choice, as that goes through the same
   * commit.
   */
  onChange?: (selection: Selection) => void
  style?: StyleProp<ViewStyle>
}

/**
 * Neither selected nor onChange gets this far: the selection is an item for one wrapper and an
 * array for the other.
 */
interface SearchableSelectorBaseProps<Item extends SelectorItem> extends Omit<
  SearchableSelectorProps<Item, unknown>,
  'selected' | 'onChange'
> {
  displayText?: string
  /** Chosen items that stand first while nothing is searched. */
  pinned?: readonly Item[]
  /** Draws one row; `close` ends the choosing. */
  renderItem: (item: Item, close: () => void) => ReactElement
}

/** A field that opens a long list with a search. */
export const SearchableSelectorBase = <Item extends SelectorItem>({
  name,
  items,
  label,
  placeholder,
  displayText,
  pinned,
  renderItem,
  style,
}: SearchableSelectorBaseProps<Item>) => {
  const {error, isTouched} = useFormField(name)
  const [isOpen, setOpen] = useState(false)
  // Closing doesn't clear it, so a reopened list still shows the last search.
  const [filter, setFilter] = useState('')
  // Only a touched field shows its error; opening and closing without a choice doesn't touch it.
  const message = isTouched ? error : undefined
  const form = useFormContext()
  // The button, the strip above the sheet, back and a row that ends the choosing all come here, so
  // each of them validates.
  const close = () => {
    form.validate()
    setOpen(false)
  }

  // While items is undefined the list shows the spinner, unless pinned ones fill it; an empty
  // array shows neither. Ids become string keys, so 1 and '1' would collide. With handled taps, a
  // press reaches a row at once while the keyboard is open.
  return (
    <View testID={name} nativeID={name} style={style}>
      <SelectField
        label={label}
        placeholder={placeholder}
        displayText={displayText}
        error={!!message}
        onPress={() => setOpen(true)}
      />
      <Box height={10} />
      <ErrorMessage message={message} />
      <SlideUpModal modalOpen={isOpen} label={label ?? placeholder} onRequestClose={close}>
        <View style={styles.content}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Close"
            onPress={close}
            style={styles.close}
          >
            <Image source="arrowDown" width={50} height={50} />
          </Pressable>
          <TextBox
            accessibilityLabel={`Search ${label ?? ''}`.trim()}
            placeholder={placeholder}
            value={filter}
            onChangeText={setFilter}
            style={[
              styles.search,
              {fontFamily: filter ? fontFaces.bold : fontFaces.regular},
              focusLine(false),
            ]}
          />
          <FlatList
            data={filterItems(items ?? [], filter, pinned) as Item[]}
            keyExtractor={({id}) => String(id)}
            keyboardShouldPersistTaps="handled"
            // A phone's keyboard covers the last entries. A browser would take every new result for a drag.
            keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
            ItemSeparatorComponent={Separator}
            ListEmptyComponent={
              items ? null : <Spinner isLoading size={40} variant="secondary" alignItems="center" mt={40} />
            }
            renderItem={({item}) => renderItem(item, close)}
          />
        </View>
      </SlideUpModal>
    </View>
  )
}

/**
 * Kept outside the component: a new function per render would be a new type and remount the lines.
 */
const Separator = () => <Box height={1} my={5} backgroundColor="black20" />

const styles = StyleSheet.create({
  content: {flex: 1, width: '100%', paddingTop: 10, paddingHorizontal: 30, paddingBottom: 30},
  close: {alignSelf: 'center', marginBottom: 12},
  search: {
    padding: 10,
    marginBottom: 10,
    fontSize: 14,
    color: colors.black,
    borderBottomWidth: 2,
    borderColor: 'rgba(0, 0, 0, 0.4)',
  },
})
