/*
 * Lays out what the small controls share: a row that puts the label after the control, and an
 * error line for below it.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {Spacing, Typography} from '../widgets'

interface LabelledRowProps {
  /**
   * Empty or absent, it leaves out its spacing as well.
   */
  label?: string
  error?: string
  children: ReactNode
}

/** A small control with its label beside it. */
export const LabelledRow = ({label, children}: Omit<LabelledRowProps, 'error'>) => (
  <View style={{flexDirection: 'row', alignItems: 'center'}}>
    {children}
    {!!label && (
      <Spacing margin={8} isHorizontal style={{flexShrink: 1}}>
        <Typography variant="caption" mb={0}>
          {label}
        </Typography>
      </Spacing>
    )}
  </View>
)

/**
 * Draws nothing for an empty or absent error, so controls can place it unconditionally.
 */
export const ErrorBelow = ({error}: Pick<LabelledRowProps, 'error'>) =>
  error ? (
    <Spacing margin={4} isVertical>
      <Typography variant="subtitle2" hasError mb={0}>
        {error}
      </Typography>
    </Spacing>
  ) : null
