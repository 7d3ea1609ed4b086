import {useContext, type ComponentType, type Context} from 'react'

/** Makes a wrapper that hands a context's value to a component as props; the context's values win. */
export const withContextProps =
  <C extends object>(context: Context<C>) =>
  <P extends C>(Component: ComponentType<P>) => {
    const WithContextProps = (props: Omit<P, keyof C> & Partial<C>) => {
      const value = useContext(context)
      return <Component {...(props as unknown as P)} {...value} />
    }
    WithContextProps.displayName = Component.displayName ?? Component.name
    return WithContextProps
  }
