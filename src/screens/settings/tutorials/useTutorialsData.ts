import {useTranslation} from '@/core/hooks/useTranslation'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserChild} from '@/store/members/selectors'
import {CHILD_TUTORIALS, PARENT_TUTORIALS, type TileArt, type TutorialPage} from './tutorials'

export interface TutorialHeading {
  text: string
  art: TileArt
  fallbackColor: string
  isOptional: boolean
  pages: readonly TutorialPage[]
}

/** The tutorials for whoever is signed in: all of them, or those that the home screen shows. */
export const useTutorialsData = (requiredOnly = false) => {
  const {t} = useTranslation('tutorialCards')
  const isChild = useAppSelector(isCurrentUserChild)
  const all: TutorialHeading[] = isChild
    ? CHILD_TUTORIALS.map((tutorial) => ({
        isOptional: false,
        ...tutorial,
        text: t(`tutorialHeadings.child.${tutorial.heading}`),
      }))
    : PARENT_TUTORIALS.map((tutorial) => ({
        isOptional: false,
        ...tutorial,
        text: t(`tutorialHeadings.parent.${tutorial.heading}`),
      }))
  return {
    tutorials: requiredOnly ? all.filter(({isOptional}) => !isOptional) : all,
    totalCount: all.length,
  }
}
