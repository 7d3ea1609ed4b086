/*
 * Draws one icon at 120 by 120 inside a sample that can be switched to its loading state. The
 * choices of the source knob are built from svgNames, so they follow that list, and the story
 * starts with AddFunds.
 */
import {svgNames} from '@/design-system/assets/names'
import type {SvgName} from '@/design-system/assets/svgIcons'
import {ScrollFrame} from '@/component-catalogue/frames'
import {SkeletonSample} from '@/component-catalogue/SkeletonSample'
import {booleanKnob, choiceKnob, sameNames, story, type StoryGroup} from '@/component-catalogue/story'
import {SvgBox} from './SvgBox'

export const svgBoxStories: StoryGroup = {
  kind: 'atoms',
  Frame: ScrollFrame,
  stories: [
    story(
      'SvgBox',
      ({isLoading, source}) => (
        <SkeletonSample isLoading={isLoading}>
          <SvgBox source={source} width={120} height={120} m={20} />
        </SkeletonSample>
      ),
      {
        isLoading: booleanKnob('Skeleton Loader'),
        source: choiceKnob<SvgName>('Source', sameNames(svgNames), 'AddFunds'),
      },
    ),
  ],
}
