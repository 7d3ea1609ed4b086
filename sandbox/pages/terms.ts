/*
 * Keeps the wording of the legal documents as data and renders it as a web page. The texts hold
 * neither markup nor numbers, because two renderers share them: termsPage here and makePdf, which
 * each add their own numbering and escaping. A change of wording therefore reaches the page and
 * the PDF together.
 */
import {escape, layout} from './html'

/**
 * Both renderers read the title and the sections and nothing else. The order of the sections is
 * the order in print.
 */
export interface Terms {
  name: string
  title: string
  /**
   * Headings carry no number, since both renderers put index + 1 in front; a section inserted in
   * the middle renumbers all that follow. Each text is one paragraph, which the PDF breaks at
   * spaces. Apart from the curly apostrophe, which the PDF's encode maps by itself, letters should
   * stay within Latin-1.
   */
  sections: [heading: string, text: string][]
}

/**
 * Short enough for a single page of 48 lines in the PDF.
 */
const APP: Terms = {
  name: 'app',
  title: 'Zunto Terms of Use',
  sections: [
    [
      'Who may use Zunto',
      'A parent or guardian who lives in Canada and has reached the age of majority may open a family account. Children take part by invitation and under the parent’s care.',
    ],
    [
      'Your account',
      'Keep your password to yourself and your contact details up to date. Tell us at once when you believe that somebody else has used your account.',
    ],
    [
      'Your information',
      'We keep the information that we need to run the service and to meet our legal duties, and we protect it with care. If you choose to use our Remote ID Verification technology, we store your ID and photo for up to one year.',
    ],
    [
      'What Zunto does',
      'Zunto helps families to send money, to set allowances and tasks, and to learn about money together. It gives no financial advice.',
    ],
    [
      'Changes and ending',
      'We tell you before these terms change. You may close your account at any time; the money in your wallet stays yours.',
    ],
  ],
}

/**
 * Takes more than one page in the PDF: title and blank line make 2, and each of the 14 sections
 * adds a heading, at least two lines of text and a blank, which gives 58 or more against 48 per
 * page.
 */
const BANK: Terms = {
  name: 'vql',
  title: 'Zunto Smart Card Terms & Conditions',
  sections: [
    [
      'The agreement',
      'These terms are the agreement between you and VQL Bank about the prepaid Zunto Smart Card, in its digital and its physical form. By activating or using a card you accept them.',
    ],
    [
      'The card',
      'The card is a prepaid card, not a credit card. Only money that was loaded before can be spent. The money on the card earns no interest.',
    ],
    [
      'Loading money',
      'A parent loads the wallet from an account at the bank or by an Interac e-Transfer. Daily and monthly limits apply, and the application shows them when they are reached.',
    ],
    [
      'Children’s cards',
      'The parent who ordered a child’s card answers for its use, can see every purchase and can lock or unlock the card at any time.',
    ],
    [
      'Using the card',
      'The card is accepted wherever its payment network is. A shop may ask for the activation code. Some kinds of shops are closed to children’s cards.',
    ],
    [
      'Fees',
      'There is no fee for purchases in Canadian dollars. Purchases in another currency are converted at the network’s rate of the day, with a charge of 2.5 percent.',
    ],
    [
      'Lost or stolen cards',
      'Lock the card in the application as soon as you miss it and report it. You are not liable for purchases made after your report, provided that you kept the code to yourself.',
    ],
    [
      'Purchases you did not make',
      'Report them within 60 days. We lock the cards concerned, look into the matter and let you know what we have found within 10 business days.',
    ],
    [
      'Damaged cards',
      'A damaged card may be used until its replacement has been activated. The replacement comes to the address that you have given, in about ten business days.',
    ],
    [
      'Expiry',
      'The plastic expires on the date printed on it; the money does not. We send a new card before that day.',
    ],
    [
      'Your information',
      'We collect your name, address, date of birth and occupation because the law requires us to know our customers. We share them only as far as the service or the law requires.',
    ],
    [
      'Complaints',
      'Write to us first. When you are not content with our answer you may turn to the ombudsman for banking services.',
    ],
    [
      'Closing the card',
      'You may end this agreement at any time. We pay out what is left on the card to the parent’s wallet.',
    ],
    [
      'The law',
      'The laws of the province in which you live and the federal laws of Canada govern this agreement.',
    ],
  ],
}

/**
 * Each key equals the name inside its document. The object has no wider type, so the compiler
 * knows both keys and rejects others.
 */
export const TERMS = {app: APP, vql: BANK}

/**
 * The added style reaches the page after the shared one and so overrides its background, margin
 * and padding. The shared maximum width of 880 pixels isn't mentioned and stays in force.
 */
export const termsPage = ({title, sections}: Terms) =>
  layout(
    title,
    `<div class="wrapper"><h1>${escape(title)}</h1>${sections
      .map(([heading, text], index) => `<h2>${index + 1}. ${escape(heading)}</h2><p>${escape(text)}</p>`)
      .join('')}</div>`,
    '<style>:root { background: #fff } body { margin: 0; padding: 0 }</style>',
  )
