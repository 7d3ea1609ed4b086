/*
 * Shows a full-screen window with a header, a search field and the options as radio buttons. It
 * holds neither the search nor the choice: both come from the owner and go back through callbacks.
 * "Select" and the window's own back action close it the same way, keeping the current choice.
 */
import {Modal, Platform, TextInput, View, type TextInputProps} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {useWindowBack} from '@/platform/backButton/useWindowBack'
import {lighten} from '../theme/lighten'
import {useTheme} from '../theme/ThemeProvider'
import {ModalHeader} from '../widgets'
import {Popover} from '../widgets/Popover'
import {RadioButton, type Option} from './RadioButton'

interface OptionListProps {
  /**
   * Also passed to useWindowBack, which is called on every render, open or not, as hooks must be.
   */
  isOpen: boolean
  heading?: string
  /**
   * Already filtered by the owner; the search isn't applied again here.
   */
  options: readonly Option[]
  selected: string
  search: string
  /**
   * Laid over the field's own props, so a value or onChangeText in it would replace the owner's.
   */
  searchInputProps?: TextInputProps
  onSearch: (text: string) => void
  /**
   * Picking an option only selects it; the window stays open until it is closed.
   */
  onSelect: (key: string) => void
  /**
   * Leaves both emptying the choice and closing the window to the owner.
   */
  onClear: () => void
  /**
   * Takes no key, because the owner already holds the selection.
   */
  onClose: () => void
}

/** A picker's options over the whole screen. */
export const OptionList = ({
  isOpen,
  heading = 'Select One',
  options,
  selected,
  search,
  searchInputProps,
  onSearch,
  onSelect,
  onClear,
  onClose,
}: OptionListProps) => {
  const {colors} = useTheme()
  return (
    <Modal
      visible={isOpen}
      transparent
      animationType="slide"
      accessibilityLabel={heading}
      onRequestClose={useWindowBack(isOpen, onClose)}
    >
      <Popover>
        <SafeAreaView
          style={{flex: 1, backgroundColor: lighten(colors.lightenLevels.lvl2, colors.brandPrimary)}}
        >
          {/* A browser's window gives the focus to what comes first in it, and back when it closes. */}
          <View style={{flexDirection: 'column-reverse'}}>
            <TextInput
              allowFontScaling={false}
              autoFocus={Platform.OS !== 'web'}
              selectTextOnFocus
              accessibilityLabel="Search"
              placeholder="Search..."
              placeholderTextColor={colors.brandMuted}
              value={search}
              onChangeText={onSearch}
              style={{
                padding: 16,
                fontSize: 16,
                color: colors.brandSecondary,
                outlineColor: colors.brandSecondary,
              }}
              {...searchInputProps}
            />
            <ModalHeader
              left={{label: 'Clear', onPress: onClear}}
              heading={heading}
              right={{label: 'Select', onPress: onClose}}
            />
          </View>
          <RadioButton
            aria-label={heading}
            options={options}
            value={selected}
            onChange={onSelect}
            style={{flex: 1}}
          />
        </SafeAreaView>
      </Popover>
    </Modal>
  )
}
