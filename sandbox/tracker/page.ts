/*
 * Draws an issue as an HTML card with a list of its files, and puts that card on a page of its
 * own. The issue's texts are escaped on their way into the markup, and a file's name is
 * percent-encoded where it is part of an address.
 */
import {escape, layout} from '../pages/html'
import type {Issue} from './issues'

const showFile = ({id, name, type, bytes}: Issue['files'][number]) => {
  const address = `/tracker/files/${escape(id)}/${encodeURIComponent(name)}`
  // Rounded to whole kB, but at least 1: 300 bytes show as 1 kB, 2,600 as 3 kB.
  const size = `${Math.max(1, Math.round(bytes.length / 1024))} kB`
  const picture = type.startsWith('image/')
    ? `<br><img src="${address}" alt="${escape(name)}" style="max-height: 240px; max-width: 100%; border-radius: 8px">`
    : ''
  return `<li><a href="${address}">${escape(name)}</a> <span class="quiet">${size}</span>${picture}</li>`
}

export const showIssue = ({key, summary, description, files, ...issue}: Issue) => `<div class="card">
  <strong><a href="/tracker/issues/${escape(key)}">${escape(key)}</a> ${escape(summary)}</strong><br>
  <span class="quiet">${escape(issue.issueType)} in ${escape(issue.project)}, ${escape(issue.labels.join(', '))}</span>
  <p style="white-space: pre-line">${escape(description)}</p>
  <ul>${files.map(showFile).join('')}</ul>
</div>`

export const issuePage = (issue: Issue) => layout(issue.key, `<h1>Issue tracker</h1>${showIssue(issue)}`)
