import type {ComponentType} from 'react'
import {StyleSheet, View} from 'react-native'
import {UpdateScreen} from './UpdateScreen'
import {useUpdateGate} from './useUpdateGate'

/** Draws the root once the newest bundle runs, or as soon as it is clear that none will come. */
export const withCodePush = <Props extends object>(Root: ComponentType<Props>) => {
  const Gate = (props: Props) => {
    const {isComplete, isDownloading, progress} = useUpdateGate()
    return (
      <View style={styles.screen}>
        {isComplete ? (
          <Root {...props} />
        ) : (
          <UpdateScreen isDownloading={isDownloading} progress={progress} />
        )}
      </View>
    )
  }
  return Gate
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: 'white'}})
