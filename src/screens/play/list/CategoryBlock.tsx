/*
 * Shows a category's picture above its name, and folds both away when told to. The block stays
 * mounted while folded, so it is hidden from screen readers as well as from sight.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/design-system/components/Text'
import {layoutAnimation} from '@/platform/layoutAnimation'
import {useLessMotion} from '@/platform/motion/useLessMotion'
import type {PlayCategory} from '@/store/play/types'
import {LessonPicture} from '../LessonPicture'

/** With a name of one line. */
export const BLOCK_HEIGHT = 256

export const CategoryBlock = ({category, isCollapsed}: {category?: PlayCategory; isCollapsed: boolean}) => {
  const isCalm = useLessMotion()
  return (
    <View
      style={[styles.block, !isCalm && layoutAnimation.easedHeight, isCollapsed && styles.collapsed]}
      aria-hidden={isCollapsed}
    >
      <LessonPicture path={category?.imagePath} width={200} height={200} />
      <Text variant="h1" textAlign="center" mb={30} accessibilityRole="header">
        {category?.name}
      </Text>
    </View>
  )
}

/**
 * The cap is 256 + 60 = 316, which leaves a longer name room to wrap before the overflow is cut
 * off.
 */
const styles = StyleSheet.create({
  block: {alignItems: 'center', overflow: 'hidden', maxHeight: BLOCK_HEIGHT + 60, paddingHorizontal: 20},
  collapsed: {maxHeight: 0, opacity: 0},
})
