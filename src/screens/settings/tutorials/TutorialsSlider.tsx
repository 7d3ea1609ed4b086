/*
 * A sideways scrolling row of tutorial tiles, each of which opens its pages in a modal. With
 * enough tutorials the row ends in a round button that leads to the `MyZunto` screen.
 */
import {ScrollView, StyleSheet} from 'react-native'
import {Box, type BoxProps} from '@/design-system/components/Box'
import {Icon} from '@/design-system/components/Icon'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {navigate} from '@/routing/navigation'
import {useOpenTutorial} from './ZuntoTutorialModal'
import {useTutorialsData} from './useTutorialsData'
import {ZuntoTutorialCard} from './ZuntoTutorialCard'

/** The arrow stands beside the pictures of the tiles, its label beside their headings. */
const ViewMore = () => (
  <Box mx={60} pb={13} alignItems="center" justifyContent="center">
    <TouchableBox
      accessibilityLabel="View More"
      width={70}
      height={70}
      borderRadius={35}
      mb={54}
      backgroundColor="zuntoYellow"
      shadow="medium"
      alignItems="center"
      justifyContent="center"
      onPress={() => navigate('MyZunto')}
    >
      <Icon source="right" size={40} />
    </TouchableBox>
    <Text variant="body1">View More</Text>
  </Box>
)

/** The row of tutorials on the home screens. Its margins take it to the edges of the screen. */
export const TutorialsSlider = (box: Omit<BoxProps, 'children'>) => {
  // The button goes by `totalCount`, not by the number of tiles in the row: at 3 it shows, at 2 it
  // doesn't.
  const {tutorials, totalCount} = useTutorialsData(true)
  const openTutorial = useOpenTutorial()
  // The caller's box props go to the outer box, so margins move the whole row and not the tiles
  // within it.
  return (
    <Box {...box}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {tutorials.map((tutorial) => (
          <ZuntoTutorialCard
            key={tutorial.text}
            text={tutorial.text}
            image={tutorial.image}
            fallbackColor={tutorial.fallbackColor}
            onPress={() => openTutorial(tutorial)}
          />
        ))}
        {totalCount >= 3 ? <ViewMore /> : null}
      </ScrollView>
    </Box>
  )
}

/**
 * Pads the content and not the scroll view, so the first tile starts 10 in, yet tiles can scroll
 * right up to the edge.
 */
const styles = StyleSheet.create({row: {paddingHorizontal: 10}})
