import type {Member} from '../domains/members'
import {escape, layout} from './html'

/** Stands where the messenger would open, and says whose conversation that would be. */
export const supportChatPage = (member?: Member) =>
  layout(
    'Support chat',
    `<h1>Support chat</h1>
<p class="quiet">Nobody answers here. Without the setting SUPPORT_CHAT_PAGE the messenger itself opens.</p>
<div class="card">${
      member
        ? `You would write as <strong>${escape(`${member.firstName} ${member.lastName}`)}</strong>, ${escape(member.email)}.`
        : 'You would write as a <strong>visitor</strong>, because nobody is signed in.'
    }</div>`,
  )
