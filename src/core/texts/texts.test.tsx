/*
 * Runs texts through lookups and drawn spans and checks what comes out. The i18n instance is
 * shared by the whole module, so the first test has to stay first: it needs the instance before
 * any Root has started it. The later tests draw inside Root, which starts it for them.
 */
import {render, screen} from '@testing-library/react-native'
import {Trans} from 'react-i18next'
import {Text} from 'react-native'
import {useTranslation} from '@/core/hooks/useTranslation'
import {geti18nClient, i18n} from './i18nClient'
import {LanguageProvider} from './LanguageProvider'
import {useI18nClient} from './useI18nClient'

/**
 * The hook starts i18n in an effect, so the children can only appear after the first draw; render
 * flushes that effect before it returns.
 */
const Root = ({children}: {children: React.ReactNode}) => (
  <LanguageProvider i18n={useI18nClient()}>{children}</LanguageProvider>
)

const draw = (text: React.ReactNode) => render(<Text testID="text">{text}</Text>, {wrapper: Root})

test('nothing is drawn and nothing is looked up before the texts are ready', () => {
  expect(geti18nClient()).toBeUndefined()
  const {toJSON} = render(
    <LanguageProvider i18n={i18n}>
      <Text>too early</Text>
    </LanguageProvider>,
  )
  expect(toJSON()).toBeNull()
})

test('a screen reads texts, groups and lists by key', () => {
  const read: unknown[] = []
  const Screen = () => {
    const {t} = useTranslation(['physicalCard', 'common', 'interacAddFunds', 'whatToExpect'])
    read.push(
      t('manageCardScreen.screenTitle', {name: "Ava's"}),
      t('manageCardScreen.screenTitle'),
      t('common:continue'),
      t('interacAddFunds:success', {returnObjects: true}).description[1],
      t('whatToExpect:screen', {returnObjects: true}).feesInfo.slice(0, 51),
      // @ts-expect-error a key that doesn't exist is refused, and reads as itself
      t('manageCardScreen.nothing'),
    )
    return null
  }
  render(<Screen />, {wrapper: Root})
  // Without a name the placeholder becomes an empty text, which leaves the leading blank. A group
  // read whole keeps its placeholders: the 51 characters cut from feesInfo still show the braces.
  expect(read).toEqual([
    "Ava's Zunto Card",
    ' Zunto Card',
    'Continue',
    ' has been sent to ',
    'Zunto subscription fees are ${{vqlPrice}}/month for',
    'manageCardScreen.nothing',
  ])
  expect(geti18nClient()?.('otpActivation:codeValidation.mustBeDigits')).toBe('Code must be 4 digits.')
  // i18next parts the namespace at the first colon and joins the rest with the key separator, so
  // this spelling finds the same text and not the default.
  expect(i18n.t('otpActivation:codeValidation:mustBeDigits', 'missing')).toBe('Code must be 4 digits.')
})

describe('a text with spans', () => {
  test('draws spans with the given elements, whose attributes they receive', () => {
    const Phone = ({phone, children}: {phone?: string; children?: React.ReactNode}) => (
      <Text testID={phone}>{children}</Text>
    )
    draw(
      <Trans
        ns="physicalCard"
        i18nKey="reportTransactionsContactSupport.main"
        components={{hyperlink: <Phone />}}
      />,
    )
    expect(screen.getByTestId('+18005550142')).toHaveTextContent('+1(800) 555-0142')
    expect(screen.getByTestId('text')).toHaveTextContent(
      'Please contact us at +1(800) 555-0142 to report any unauthorized transactions.',
    )
  })

  test('takes a text that the screen already holds, colons and all', () => {
    draw(
      <Trans
        defaults="Note: arrives in <bold>5 to 7 days.</bold>"
        components={{bold: <Text testID="bold" />}}
      />,
    )
    expect(screen.getByTestId('text')).toHaveTextContent('Note: arrives in 5 to 7 days.')
    expect(screen.getByTestId('bold')).toHaveTextContent('5 to 7 days.')
  })

  // Each name would come out changed if it were read again as a span, a nested lookup, a
  // placeholder or a character reference.
  test.each(['<bold>Sam</bold> & $t(common:next) <3', '{{x}}', '{{- other}}', '&#65; &amp; Zoé 🦊'])(
    'a value is text, whatever it looks like: %s',
    (name) => {
      // The value under other is a trap: if the name {{- other}} were filled in, somebody else
      // would be drawn. The placeholder missing gets no value and has to vanish.
      draw(
        <Trans
          defaults="Hello <bold>{{name}}</bold>{{missing}}, {{name}}!"
          values={{name, other: 'somebody else'}}
          components={{bold: <Text />}}
        />,
      )
      expect(screen.getByTestId('text')).toHaveTextContent(`Hello ${name}, ${name}!`)
      expect(i18n.t('physicalCard:manageCardScreen.screenTitle', {name})).toBe(`${name} Zunto Card`)
    },
  )
})
