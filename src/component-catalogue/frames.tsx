/*
 * Supplies the surroundings in which catalogue stories are drawn: a centring box, props that
 * stretch a box over its parent, and a scrolling page.
 */
import type {PropsWithChildren} from 'react'
import {ScrollView} from 'react-native'
import {Box, type BoxProps} from '@/design-system/components/Box'

/** A story group's frame that keeps its stories in the middle. */
export const centred = (box: BoxProps = {}) =>
  function CentredFrame({children}: PropsWithChildren) {
    // The caller's props are spread last, so `centred({alignItems: 'stretch'})` replaces the
    // centring on that axis alone.
    return (
      <Box justifyContent="center" alignItems="center" {...box}>
        {children}
      </Box>
    )
  }

export const fullScreen: BoxProps = {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0}

/**
 * With `flexGrow: 1` a short story can still fill the height of the view, while a longer one
 * scrolls.
 */
export const ScrollFrame = ({children}: PropsWithChildren) => (
  <ScrollView tabIndex={0} contentContainerStyle={{flexGrow: 1}}>
    {children}
  </ScrollView>
)
