import {FlatList, Platform, StyleSheet} from 'react-native'
import {metrics} from '@/design-system/theme/metrics'
import {useOpenTutorial} from './useOpenTutorial'
import {useTutorialsData} from './useTutorialsData'
import {ZuntoTutorialCard} from './ZuntoTutorialCard'

/** The further tutorials, in two columns. */
export const MyZunto = () => {
  const {tutorials} = useTutorialsData()
  const openTutorial = useOpenTutorial()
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
          style={styles.tile}
          touchableStyle={styles.card}
        />
      )}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  )
}

const styles = StyleSheet.create({
  list: {padding: 10},
  content: {paddingBottom: Platform.select({ios: 20, android: 40, default: 0})},
  tile: {width: (metrics.screenWidth - 20) / 2 - 20, height: 250, margin: 10, paddingVertical: 0},
  card: {marginHorizontal: 0},
})
