import {BANK_REFUSALS, type BankSignIn} from '../domains/bankSignIn'
import {escape, layout} from './html'

/** A frame of another window can't be looked into, so each page tells the application where it is. */
const REPORT = `<script>
  if (parent !== window) parent.postMessage({type: 'zunto:page', url: location.href}, '*')
</script>`

/** The next page takes this one's place: each page of a frame would cost people one press of the back button. */
const SUBMIT = `<script>
  document.addEventListener('submit', async (event) => {
    event.preventDefault()
    const form = event.target
    const answer = await fetch(form.action, {method: 'POST', body: new URLSearchParams(new FormData(form))})
    location.replace(answer.url)
  })
</script>`

export const bankSignInPage = ({id, cookieMode}: BankSignIn) =>
  layout(
    'VQL Online Banking',
    `<h1>VQL Online Banking</h1>
<p class="quiet">Sign in to continue to Zunto.</p>
<form class="card" method="post" action="/bank/${escape(id)}/sign-in">
  <label>Username <input name="customer" autocomplete="off" required></label>
  <label>Password <input name="password" type="password" autocomplete="off" required></label>
  <button>Sign in</button>
</form>
<details class="quiet"><summary>This bank is a play bank</summary>
  <p>Any name and password will do. These names are refused:</p>
  <ul>${BANK_REFUSALS[cookieMode].map((type) => `<li><code>${type}</code></li>`).join('')}</ul>
</details>`,
    REPORT + SUBMIT,
  )

export const bankSignedInPage = layout(
  'VQL Online Banking',
  '<h1>Thank you</h1><p>You are signed in. Zunto takes over from here.</p>',
  REPORT,
)
