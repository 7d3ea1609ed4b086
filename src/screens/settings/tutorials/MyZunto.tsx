/*
 * Lists the optional tutorials as tiles, two to a row; a tap opens the tutorial's pages in a
 * modal.
 */
import {FlatList, StyleSheet} from 'react-native'
import {metrics, useScreenWidth} from '@/design-system/theme/metrics'
import {useOpenTutorial} from './ZuntoTutorialModal'
import {useTutorialsData} from './useTutorialsData'
import {ZuntoTutorialCard} from './ZuntoTutorialCard'

/** The further tutorials, in two columns. */
export const MyZunto = () => {
  const {tutorials} = useTutorialsData()
  const openTutorial = useOpenTutorial()
  // The content's padding takes 10 from each side of the screen, and each tile's margin 10 from
  // each side of its half. On a screen 390 wide that leaves (390 - 20) / 2 - 20 = 165.
  const width = (useScreenWidth() - 20) / 2 - 20
  return (
    <FlatList
      data={tutorials.filter(({isOptional}) => isOptional)}
      numColumns={2}
      keyExtractor={({text}) => text}
      renderItem={({item}) => (
        <ZuntoTutorialCard
          text={item.text}
          image={item.image}
          fallbackColor={item.fallbackColor}
          onPress={() => openTutorial(item)}
          style={[styles.tile, {width}]}
          touchableStyle={styles.card}
        />
      )}
      contentContainerStyle={styles.content}
    />
  )
}

/**
 * The horizontal padding and the tile's margin are part of the width sum above; change them
 * together.
 */
const styles = StyleSheet.create({
  content: {padding: 10, paddingBottom: metrics.isAndroid ? 40 : metrics.isIOS ? 20 : 10},
  tile: {height: 250, margin: 10, paddingVertical: 0},
  card: {marginHorizontal: 0},
})
