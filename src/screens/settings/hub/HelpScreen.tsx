/*
 * Shows the help tiles that fit the signed-in member: support chat and help centre for a parent,
 * the help centre alone for a child.
 */
import {Config} from '@/core/config/Config'
import {useIntercom} from '@/store/members/useIntercom'
import {useTranslation} from '@/core/hooks/useTranslation'
import {openPage} from '@/platform/links/openPage'
import {useAppSelector} from '@/store/hooks'
import {isCurrentUserChild} from '@/store/members/selectors'
import {TileGrid} from './TileGrid'
import {addTintColorToCards, type SettingsTile} from './tiles'

const PARENTS_HELP_TILES = ['chat_with_support', 'visit_our_help_centre'] as const
const CHILD_HELP_TILES = ['visit_our_help_centre'] as const

const useHelpTiles = () => {
  const {t} = useTranslation('settings')
  const {displayMessenger} = useIntercom()
  const isChild = useAppSelector(isCurrentUserChild)
  // Keyed by the parents' list, so a key added there doesn't compile until it has a tile. The
  // child's keys are a subset and share this catalogue.
  const catalogue: Record<(typeof PARENTS_HELP_TILES)[number], SettingsTile> = {
    chat_with_support: {
      title: t('help.chatWithUs'),
      svg: 'SettingsChat',
      onPress: () => void displayMessenger(),
    },
    visit_our_help_centre: {
      title: t('help.visitOurHelpCentre'),
      svg: 'SettingsVistOurHelpCentre',
      onPress: () => openPage(Config.HELP_CENTRE_URL),
    },
  }
  // Colours follow the place in the chosen list: the help centre is at index 0 for a child
  // (zuntoBlue) and at index 1 for a parent (zuntoGreen).
  return addTintColorToCards(isChild ? CHILD_HELP_TILES : PARENTS_HELP_TILES, catalogue)
}

export const HelpScreen = () => <TileGrid tiles={useHelpTiles()} />
