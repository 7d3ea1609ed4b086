import {View, type ViewProps, type PressableProps, Pressable} from 'react-native'

type KitProps = ViewProps & Record<string, unknown>

/** Layout kit of the contents shown by route modals. */
export const Modal = {
  Base: (props: KitProps) => <View {...props} />,
  Blur: (props: KitProps) => <View {...props} />,
  Card: (props: KitProps) => <View {...props} />,
  CloseX: (props: PressableProps) => <Pressable {...props} />,
}
