/*
 * Draws the reaction line of a transaction in two forms: a plain label to read, and a button that
 * also carries the anchor for the emoji picker. Both take the emoji and the label ready made and
 * share height and text style, so they line up alike.
 */
import type {RefObject} from 'react'
import {StyleSheet, type View} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Icon} from '@/design-system/components/Icon'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'

export const {emojiText} = StyleSheet.create({emojiText: {fontSize: 16, marginLeft: -1}})

/**
 * As large as the emoji's font size, so the icon can take its place.
 */
const SIZE = 16
/** The same with and without an emoji, so that nothing below moves when somebody reacts. */
const HEIGHT = 22

interface ReactionProps {
  /**
   * The button tells an empty emoji from a missing one: empty shows the smiley icon, missing shows
   * an empty text.
   */
  emoji?: string
  label: string
}

export const ReactionLabel = ({emoji, label}: ReactionProps) => (
  <Box flexDirection="row" alignItems="center" height={HEIGHT} mt={2}>
    <Text style={emojiText}>{emoji}</Text>
    <Text variant="body2-bold" ml={5}>
      {label}
    </Text>
  </Box>
)

interface ReactionButtonProps extends ReactionProps {
  /** What is reacted to. */
  to: string
  /** What the emojis to choose from point at. */
  anchor: RefObject<View | null>
  onPress: () => void
}

/**
 * Read aloud, an empty emoji with "React" gives "React to Book shop", while 😎 with "by Mom" gives
 * "😎 by Mom, to Book shop"; trimming drops the leading space when the emoji is missing. The
 * anchor's box must not be collapsed, or Android may flatten it away and leave nothing to measure.
 */
export const ReactionButton = ({anchor, emoji, label, to, onPress}: ReactionButtonProps) => (
  <TouchableBox
    flexDirection="row"
    alignItems="center"
    alignSelf="flex-start"
    height={HEIGHT}
    mt={2}
    accessibilityLabel={emoji === '' ? `${label} to ${to}` : `${emoji ?? ''} ${label}, to ${to}`.trim()}
    hitSlop={{top: 5, bottom: 10, left: 10, right: 20}}
    onPress={onPress}
  >
    <Box ref={anchor} collapsable={false}>
      {emoji === '' ? (
        <Icon source="blackAndWhiteSmilie" size={SIZE} />
      ) : (
        <Text style={emojiText}>{emoji}</Text>
      )}
    </Box>
    <Text variant="body2-bold" ml={5}>
      {label}
    </Text>
  </TouchableBox>
)
