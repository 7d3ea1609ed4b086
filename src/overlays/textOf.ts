import {isValidElement, type ReactNode} from 'react'

/** The texts inside an element, for a screen reader. Texts that its components add themselves are not seen. */
export const textOf = (node: ReactNode): string => {
  if (typeof node === 'string' || typeof node === 'number') return String(node)
  if (Array.isArray(node)) return node.map(textOf).filter(Boolean).join(' ')
  return isValidElement<{children?: ReactNode}>(node) ? textOf(node.props.children) : ''
}
