/*
 * Draws the sandbox's home page from the present state of one world. homePage collects fragments
 * from the small helpers and hands them to layout, which takes its body as ready markup, so free
 * text such as names and mails goes through escape first. Nothing here changes the world: the
 * forms post to addresses under /__sandbox/, and a new request shows the result. The documents are
 * drawn up once, when the module loads; the rest follows the world at each call.
 */
import {DOCUMENTS} from '../documents/draw'
import {SPECIMENS} from '../documents/specimens'
import type {events} from '../domains/events'
import type {Mail} from '../domains/mail'
import {toMoney} from '../domains/money'
import {namedWorlds} from '../worlds/named'
import {TESTER} from '../tracker/issues'
import {showIssue} from '../tracker/page'
import type {World} from '../worlds/World'
import {escape, layout} from './html'

interface Options {
  /**
   * The name of the world to mark as selected in the list; homePage falls back to "family".
   */
  key?: string
  events: typeof events
  /** What the last form on this page led to. */
  said?: string
}

const accounts = (world: World) => {
  const rows = world.members.map(
    ({memberId, firstName, userType, email, password, inviteCode, ...member}) => {
      // The first card found counts. A member without a card gets an empty money cell.
      const card = world.cards.find((each) => each.memberId === memberId)
      // The password decides which way in is shown: with one, the email and password; without one,
      // the invitation's link and code.
      const access = password
        ? `${escape(email)}<br><span class="quiet">password</span> <code>${escape(password)}</code>`
        : `invited: <a href="/childacceptinvite/${escape(memberId)}">link</a>, code <code>${escape(inviteCode)}</code>`
      const money = card ? `$${toMoney(card.balance)}` : ''
      // A cancelled card hides the registration status, so its holder reads "card locked" whatever
      // that status is.
      const status = card?.status === 'CANCELLED' ? 'card locked' : member.registrationStatus
      return `<tr><th scope="row">${escape(firstName)}</th><td>${userType}, ${status}</td><td>${access}</td><td>${money}</td></tr>`
    },
  )
  const pins = world.physicalCards.map(({memberId, pinCode, physicalCardStatus}) => {
    // A card whose holder isn't among the members still gets its line, because escape turns the
    // undefined name into empty text.
    const holder = world.members.find((member) => member.memberId === memberId)
    return `<li>${escape(holder?.firstName)}’s physical card (${physicalCardStatus.toLowerCase()}): code <code>${escape(pinCode)}</code></li>`
  })
  return `<div class="card"><table>${rows.join('')}</table><ul class="quiet">${pins.join('')}</ul></div>`
}

/**
 * The time is cut as text: "2030-01-02T09:30:00.000Z" becomes "2030-01-02 09:30", so sentAt has to
 * be in that form and in UTC. A link is expected without its leading slash, which is added here.
 */
const showMail = ({to, subject, text, link, code, sentAt}: Mail) => `<div class="card">
  <strong>${escape(subject)}</strong><br><span class="quiet">to ${escape(to)}, ${escape(sentAt.slice(0, 16).replace('T', ' '))} UTC</span>
  <p>${escape(text)}</p>
  ${code ? `<p>Code: <code>${escape(code)}</code></p>` : ''}
  ${link ? `<p><a href="/${escape(link)}">Open the link</a></p>` : ''}
</div>`

/**
 * A text example becomes an input already filled with it; a list becomes a select, where the
 * browser preselects the first entry. A form can therefore be sent without typing anything.
 */
const showField = ([name, example]: [string, string | readonly string[]]) =>
  typeof example === 'string'
    ? `<label>${name}<input name="${name}" value="${escape(example)}"></label>`
    : `<label>${name}<select name="${name}">${example.map((each) => `<option>${each}</option>`).join('')}</select></label>`

/**
 * The event's key ends the address that the form posts to, and the field keys name the posted
 * values. Renaming either changes what the receiving side gets.
 */
const showEvent = ([name, {title, fields}]: [string, Options['events'][string]]) =>
  `<form class="card row" method="post" action="/__sandbox/events/${name}">
    <strong style="flex: 1 1 100%">${escape(title)}</strong>
    ${Object.entries(fields).map(showField).join('')}
    <button>Raise</button>
  </form>`

/**
 * The same in every world, so one string serves all requests. Each picture links to its own
 * address, which opens it at full size.
 */
const documents = Object.entries(SPECIMENS)
  .map(([holder, {firstName, lastName, dateOfBirth}]) => {
    const pictures = DOCUMENTS.map((name) => {
      const address = `/__sandbox/documents/${holder}/${name}`
      return `<a href="${address}"><img src="${address}" alt="${name.replace('-', ' ')}" height="90" loading="lazy"></a>`
    })
    return `<div class="card"><strong>${escape(`${firstName} ${lastName}`)}</strong>, born ${dateOfBirth}<p class="row">${pictures.join(' ')}</p></div>`
  })
  .join('')

export const homePage = (world: World, {key = 'family', events, said}: Options) => {
  const worlds = Object.keys(namedWorlds)
    .map((name) => `<option${name === key ? ' selected' : ''}>${name}</option>`)
    .join('')
  // The copy matters: reverse works in place and would turn the world's own outbox round at every
  // view. The issues below are copied for the same reason.
  const mails = [...world.outbox].reverse().map(showMail).join('')
  return layout(
    'Zunto sandbox',
    `<h1>Zunto sandbox</h1>
<p class="quiet">A small world to try <a href="/">Zunto</a> in. It lives in memory and forgets everything when it stops.</p>
${said ? `<p role="status"><strong>${escape(said)}</strong></p>` : ''}
<h2>Who lives here</h2>
${accounts(world)}
<div class="card">
  <form class="row" method="post" action="/__sandbox/world/choose"><label>World<select name="name">${worlds}</select></label><button>Go there</button></form>
  <form class="row" method="post" action="/__sandbox/world/reset" style="margin-top: 12px"><button>Reset this world</button></form>
</div>
<h2>Mail that was sent</h2>
${mails || '<p class="quiet">None yet.</p>'}
<h2>Documents to hold in front of a camera</h2>
<p class="quiet">Open one on another screen, or print it. These people are invented, and no other document is read here.</p>
${documents}
<h2>Reports of testers</h2>
<p class="quiet">Ten taps on the version in the settings turn the feedback reporter on. Its issue tracker takes <code>${TESTER.username}</code> with the API token <code>${TESTER.token}</code>.</p>
${[...world.issues].reverse().map(showIssue).join('')}
<h2>Let something happen</h2>
${Object.entries(events).map(showEvent).join('')}
<h2>The clock</h2>
<form class="card row" method="post" action="/__sandbox/clock">
  <span style="flex: 1 1 100%">${escape(world.now().toLocaleString('en-CA', {timeZone: world.timeZone, dateStyle: 'full', timeStyle: 'short'}))}</span>
  <label>Days<input name="days" type="number" value="1"></label><label>Hours<input name="hours" type="number" value="0"></label>
  <button>Go on</button>
</form>`,
  )
}
