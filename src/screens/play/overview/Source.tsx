/*
 * Shows a small toggle that folds a rich-text source in and out beneath it, starting folded.
 */
import {useState} from 'react'
import {richTextNodeToJSX} from '../rich-text/richTextNodeToJSX'
import {Box} from '@/design-system/components/Box'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import type {PlayText} from '@/store/play/types'

/**
 * Only normal text is made tiny here; the other styles stay as richTextNodeToJSX has them.
 */
const look = {NORMAL: (content: React.ReactNode) => <Text variant="tiny">{content}</Text>}

/** Where a fact comes from, for whoever wants to know. */
export const Source = ({source}: {source: PlayText}) => {
  const [isExpanded, setExpanded] = useState(false)
  // A document's first paragraph begins on a new line.
  const lift = typeof source === 'string' ? 0 : -18
  // A document is pulled up by 18, under the toggle, so zIndex keeps the toggle on top. Its lower
  // hit slop drops to 0 while open, or it would take presses meant for the text.
  return (
    <>
      <TouchableBox
        flexDirection="row"
        alignItems="center"
        alignSelf="flex-start"
        mt={18}
        zIndex={1}
        hitSlop={{top: 20, left: 20, right: 20, bottom: isExpanded ? 0 : 20}}
        aria-expanded={isExpanded}
        onPress={() => setExpanded(!isExpanded)}
      >
        <Text variant="tiny">Source</Text>
        <Svg source={isExpanded ? 'ChevronUp' : 'ChevronDown'} size={25} />
      </TouchableBox>
      {isExpanded ? <Box mt={lift}>{richTextNodeToJSX(source, look)}</Box> : null}
    </>
  )
}
