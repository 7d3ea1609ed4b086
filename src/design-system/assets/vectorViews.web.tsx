import type {CSSProperties} from 'react'
import type {PathProps, PictureProps} from './drawing'

/** The browser's own elements: the library's components prepare each for gestures, which drawings don't have. */
export const Picture = ({color, style, testID, ...props}: PictureProps) => (
  <svg
    {...props}
    data-testid={testID}
    style={{...(style as CSSProperties), color: color as string}}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
)

export const picturePath = (props: PathProps, key: number) => <path key={key} {...props} />
