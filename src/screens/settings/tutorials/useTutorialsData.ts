import {useTranslation} from '@/core/hooks/useTranslation'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserChild} from '@/store/members/selectors'
import {
  bodyKey,
  CHILD_TUTORIALS,
  PAGES,
  PARENT_TUTORIALS,
  type PageArt,
  type PageKey,
  type TileArt,
} from './tutorials'

export type TutorialPage = PageArt & {
  title: string
  /** Its paragraphs are tagged `body` and `italic`. */
  body: string
}

export interface TutorialHeading {
  text: string
  image: TileArt
  fallbackColor: string
  isOptional?: boolean
  pages: readonly TutorialPage[]
}

/** The tutorials for whoever is signed in: all of them, or those that the home screen shows. */
export const useTutorialsData = (requiredOnly = false) => {
  const {t} = useTranslation('tutorialCards')
  const isChild = useAppSelector(isCurrentUserChild)
  const toPage = (key: PageKey): TutorialPage => ({
    ...PAGES[key],
    title: t(`${key}.title`),
    body: t(bodyKey(key)),
  })
  const all: TutorialHeading[] = isChild
    ? CHILD_TUTORIALS.map(({heading, pages, ...tutorial}) => ({
        ...tutorial,
        text: t(`tutorialHeadings.child.${heading}`),
        pages: pages.map(toPage),
      }))
    : PARENT_TUTORIALS.map(({heading, pages, ...tutorial}) => ({
        ...tutorial,
        text: t(`tutorialHeadings.parent.${heading}`),
        pages: pages.map(toPage),
      }))
  return {
    tutorials: requiredOnly ? all.filter(({isOptional}) => !isOptional) : all,
    totalCount: all.length,
  }
}
