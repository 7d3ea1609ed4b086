import type {SvgName} from '@/design-system/components/Svg'

/** One thing to do, drawn by `TileGrid`. */
export interface SettingsTile {
  title: string
  svg: SvgName
  tintColor?: TileColor
  onPress: () => void
}

const PALETTE = ['zuntoBlue', 'zuntoGreen', 'zuntoYellow'] as const
type TileColor = (typeof PALETTE)[number]

export const setIconTintColor = (index: number): TileColor => PALETTE[index % PALETTE.length]

/** The tiles of these keys, coloured by their place. */
export const addTintColorToCards = <Key extends string>(
  keys: readonly Key[],
  catalogue: Record<Key, SettingsTile>,
): SettingsTile[] => keys.map((key, index) => ({...catalogue[key], tintColor: setIconTintColor(index)}))
