/*
 * Turns tiles into wrapping cards and puts the children below them in the same scroll view. The
 * title is the React key, so titles must differ within one grid; a tile without a tintColor passes
 * none on.
 */
import type {ReactNode} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {CardOption} from '@/components/cards/CardOption'
import {Box} from '@/design-system/components/Box'
import {colors} from '@/design-system/theme/colors'
import type {SettingsTile} from './tiles'

/** A page of tiles, two in a row. */
export const TileGrid = ({tiles, children}: {tiles: readonly SettingsTile[]; children?: ReactNode}) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
    <Box flexDirection="row" flexWrap="wrap">
      {tiles.map(({tintColor, ...tile}) => (
        <CardOption key={tile.title} {...tile} tintColor={tintColor && colors[tintColor]} />
      ))}
    </Box>
    {children}
  </ScrollView>
)

/**
 * Padding on the content scrolls along with the tiles.
 */
const styles = StyleSheet.create({page: {padding: 10}})
