import {links} from '@/platform/links'

/** Without a browser there is nothing to tell: the member sees that no page opens. */
export const openPage = (url: string) => void links.open(url).catch(() => {})
