import {links} from '.'

/** Without a browser there is nothing to tell: people see that no page opens. */
export const openPage = (url: string) => void links.open(url).catch(() => {})
