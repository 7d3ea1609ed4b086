import type {Ref} from 'react'
import {Pressable as PlainPressable, View, type PressableProps} from 'react-native'

const beyondEdges = (slop: NonNullable<PressableProps['hitSlop']>) => {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number' ? {top: slop, right: slop, bottom: slop, left: slop} : slop
  return {position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left} as const
}

/** In a browser nothing widens what a finger can hit but a layer that reaches beyond the edges. */
export const Pressable = ({hitSlop, children, ...press}: PressableProps & {ref?: Ref<View>}) => {
  if (!hitSlop) return <PlainPressable {...press}>{children}</PlainPressable>
  return (
    <PlainPressable {...press}>
      {(state) => (
        <>
          <View style={beyondEdges(hitSlop)} />
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </PlainPressable>
  )
}
