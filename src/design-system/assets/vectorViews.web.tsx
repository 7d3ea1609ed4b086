import type {SVGProps} from 'react'

export {default as Picture} from 'react-native-svg'

/** The browser's own element: the library's component prepares each path for gestures, which ours don't have. */
export const PicturePath = (props: SVGProps<SVGPathElement>) => <path {...props} />
