/*
 * Gathers the stories of the family components into one group for the component catalogue.
 */
import {useState} from 'react'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {ChildSelector} from './ChildSelector'
import {ProfilesWithArrow} from './ProfilesWithArrow'
import {storyMembers} from './storyFamily'

/**
 * The order of storyMembers matters here: its first entry has to be the parent.
 */
const [parent, ...children] = storyMembers

const SendTo = () => {
  // ChildSelector gets its value from its owner, so the story keeps the choice.
  const [chosen, setChosen] = useState('')
  return (
    <ChildSelector value={chosen} onChange={setChosen}>
      {children}
    </ChildSelector>
  )
}

export const familyStories: StoryGroup = {
  kind: 'Family',
  stories: [
    story('ChildSelector', SendTo),
    story('ProfilesWithArrow', () => <ProfilesWithArrow parentData={parent} childData={children[0]} />),
  ],
}
