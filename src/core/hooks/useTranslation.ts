import {useTranslation as useLibraryTranslation} from 'react-i18next'
import type {Lookup, Namespace} from '@/core/texts/keys'

type UseTranslation = <N extends Namespace>(namespaces: N | readonly [N, ...Namespace[]]) => {t: Lookup<N>}

/** The library's own hook, with keys that the type checker knows. */
export const useTranslation = useLibraryTranslation as unknown as UseTranslation
