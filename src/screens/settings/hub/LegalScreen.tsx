/*
 * Lists three legal documents as tiles, each of which opens its configured address as a page.
 */
import {Config} from '@/core/config/Config'
import {openPage} from '@/platform/links/openPage'
import {TileGrid} from './TileGrid'
import {addTintColorToCards} from './tiles'

/**
 * Built once when the module loads, which works because no title, colour or address depends on a
 * hook. The keys' order sets the colours: blue, green, yellow.
 */
const tiles = addTintColorToCards(
  ['zunto_terms_of_use', 'smart_card_terms_and_conditions', 'privacy_policy'],
  {
    zunto_terms_of_use: {
      title: 'Zunto Terms of Use',
      svg: 'SettingsAboutZuntoTerms',
      onPress: () => openPage(Config.APP_TERMS_URL),
    },
    smart_card_terms_and_conditions: {
      title: 'Smart Card Terms and Conditions',
      svg: 'SettingsAboutVQLTerms',
      onPress: () => openPage(Config.CARD_TERMS_URL),
    },
    privacy_policy: {
      title: 'Privacy Policy',
      svg: 'SettingsAboutPrivacyPolicy',
      onPress: () => openPage(Config.PRIVACY_POLICY_URL),
    },
  },
)

/** The same documents for parents and children. */
export const LegalScreen = () => <TileGrid tiles={tiles} />
