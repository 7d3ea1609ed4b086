/*
 * Adapts the shared list to a selection of many items, drawn as checkbox rows. The selection
 * itself comes in through props, so the parent has to feed onChange back for a tick to appear.
 */
import {useFormField} from '@/core/form/Form'
import {Text} from '@/design-system/components/Text'
import {ZuntoCheckbox} from '../fields/ZuntoCheckbox'
import type {SelectorItem} from './filterItems'
import {SearchableSelectorBase, type SearchableSelectorProps} from './SearchableSelectorBase'
import {useFirstSelection} from './useFirstSelection'

/** Any number of choices from a long list. Taking the last one back counts too. */
export const ZuntoSearchableMultiSelector = <Item extends SelectorItem>({
  selected = [],
  onChange,
  ...field
}: SearchableSelectorProps<Item, readonly Item[]>) => {
  const {touch, setValue} = useFormField(field.name)

  // The form is updated before the parent is told. Rows pass the whole new selection, with a new
  // item at its end.
  const commit = (selection: readonly Item[]) => {
    touch()
    setValue(selection)
    onChange?.(selection)
  }
  useFirstSelection(selected, commit)

  return (
    <SearchableSelectorBase
      {...field}
      displayText={selected.length > 0 ? `${selected[0].label}...` : ''}
      pinned={selected}
      renderItem={(item) => {
        // By id, so a reloaded item that is another object still counts as chosen.
        const isChecked = selected.some(({id}) => id === item.id)
        return (
          <ZuntoCheckbox
            accessibilityLabel={item.label}
            isChecked={isChecked}
            onChangeCheck={() =>
              commit(isChecked ? selected.filter(({id}) => id !== item.id) : [...selected, item])
            }
          >
            <Text variant="body1" flexShrink={1}>
              {item.label}
            </Text>
          </ZuntoCheckbox>
        )
      }}
    />
  )
}
