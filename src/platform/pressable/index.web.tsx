import {useImperativeHandle, useLayoutEffect, useRef, type Ref, type RefObject} from 'react'
import {Pressable as PlainPressable, View, type PressableProps} from 'react-native'

const beyondEdges = (slop: NonNullable<PressableProps['hitSlop']>) => {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number' ? {top: slop, right: slop, bottom: slop, left: slop} : slop
  return {position: 'absolute', zIndex: -1, top: -top, right: -right, bottom: -bottom, left: -left} as const
}

/** An attribute that the library doesn't pass on. */
const useAttribute = (button: RefObject<View | null>, name: string, value?: string) =>
  useLayoutEffect(() => {
    const element = button.current as unknown as HTMLElement
    if (!value) return
    element.setAttribute(name, value)
    return () => element.removeAttribute(name)
  }, [button, name, value])

/** What reaches beyond its edges, here or by the page's own rule, lies below whatever stands beside it. */
const amongOthers = {zIndex: 'auto' as unknown as number}

const IGNORED: PressableProps = {onPress: null, onLongPress: null, onPressIn: null, onPressOut: null}

/** In a browser nothing widens what a finger can hit but a layer that reaches beyond the edges. */
export const Pressable = ({
  hitSlop,
  children,
  ref,
  disabled,
  style,
  ...press
}: PressableProps & {ref?: Ref<View>}) => {
  const isBusy = !!disabled && !!press['aria-busy']
  const button = useRef<View>(null)
  useImperativeHandle(ref, () => button.current as View, [])
  // A browser takes the focus from a disabled button. One that is only busy keeps it, and is disabled in name.
  useAttribute(button, 'aria-disabled', isBusy ? 'true' : undefined)
  useAttribute(button, 'aria-description', press.accessibilityHint)
  return (
    <PlainPressable
      {...press}
      {...(isBusy && IGNORED)}
      ref={button}
      disabled={disabled && !isBusy}
      style={(state) => [
        amongOthers,
        typeof style === 'function' ? style(isBusy ? {...state, pressed: false} : state) : style,
      ]}
    >
      {hitSlop
        ? (state) => (
            <>
              <View style={beyondEdges(hitSlop)} />
              {typeof children === 'function' ? children(state) : children}
            </>
          )
        : children}
    </PlainPressable>
  )
}
