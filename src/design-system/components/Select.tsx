/*
 * Builds a menu from `Select.Option` children. Select clones each option to give it its press
 * handler and dividing line, so options needn't know about the list they are in.
 */
import {Children, cloneElement, isValidElement, type ReactElement, type ReactNode} from 'react'
import {Box, type BoxProps} from './Box'
import {Label} from './Label'
import {TouchableBox, type TouchableBoxProps} from './TouchableBox'

export type OptionValue = string | number

interface OptionProps extends Omit<TouchableBoxProps, 'children'> {
  value: OptionValue
  children: ReactNode
}

/**
 * `value` is taken out here so that it isn't passed on to the TouchableBox; Select reads it from
 * the element's props.
 */
const Option = ({value: _value, children, ...row}: OptionProps) => (
  <TouchableBox accessibilityRole="menuitem" p={15} {...row}>
    <Label variant="body1-book">{children}</Label>
  </TouchableBox>
)

interface SelectProps extends Omit<BoxProps, 'children'> {
  onSelect?: (value: OptionValue) => void
  children: ReactNode
}

/** A list of options, divided by lines. */
const SelectBox = ({onSelect, children, ...box}: SelectProps) => (
  <Box accessibilityRole="menu" {...box}>
    {Children.toArray(Children.map(children, (child, index) => divide(child, index, onSelect)))}
  </Box>
)

/**
 * Loose text is dropped. The line goes above each option but the first: three options get two
 * lines. The clone's `onPress` replaces one set on the option.
 */
const divide = (child: ReactNode, index: number, onSelect?: (value: OptionValue) => void) => {
  if (!isValidElement(child)) return null
  const option = child as ReactElement<OptionProps>
  return cloneElement(option, {
    onPress: () => onSelect?.(option.props.value),
    borderTopWidth: index === 0 ? 0 : 1,
    borderTopColor: 'mediumGrey',
  })
}

export const Select = Object.assign(SelectBox, {Option})
