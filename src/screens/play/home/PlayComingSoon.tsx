/*
 * Shows an animation above a short announcement, on one page for both audiences: the variant
 * changes only the text. ParentPlayComingSoon fixes the variant, which makes it a component that
 * needs no props.
 */
import {ScrollView, StyleSheet} from 'react-native'
import {lottieAnimations} from '@/design-system/assets/lottieAnimations'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {LottiePlayer} from '@/platform/lottie'
import {useLessMotion} from '@/platform/motion/useLessMotion'

const PARENTS_TEXT =
  'Introducing Zunto Play - A fun way for your kids to learn money basics as they play weekly trivia. Stay tuned!'
const TEXT = 'Introducing Zunto Play - a fun way to learn money basics through weekly trivia. Stay tuned!'

/** What the Play tab shows until the feature is released. */
export const PlayComingSoon = ({variant}: {variant?: 'parent'}) => {
  // With less motion the animation doesn't start by itself.
  const isCalm = useLessMotion()
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Box flex={1} alignItems="center" justifyContent="center" p={20} backgroundColor="grey">
        <LottiePlayer source={lottieAnimations.playComingSoon} autoPlay={!isCalm} style={styles.animation} />
        <Text variant="body2-book" textAlign="center" mx={20} mt={10}>
          {variant === 'parent' ? PARENTS_TEXT : TEXT}
        </Text>
      </Box>
    </ScrollView>
  )
}

/** The Play tab of a parent. */
export const ParentPlayComingSoon = () => <PlayComingSoon variant="parent" />

/**
 * Growing lets the box fill a tall screen and centre its content. The ratio derives the height
 * from the width: 320 wide makes 280 high.
 */
const styles = StyleSheet.create({
  page: {flexGrow: 1},
  animation: {width: '100%', aspectRatio: 8 / 7},
})
