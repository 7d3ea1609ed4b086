import {BANK_REFUSALS, type BankSignIn} from '../domains/bankSignIn'
import {escape, layout} from './html'

/** A frame of another window can't be looked into, so each page tells the application where it is. */
const REPORT = `<script>
  if (parent !== window) parent.postMessage({type: 'zunto:page', url: location.href}, '*')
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
    REPORT,
  )

export const bankSignedInPage = layout(
  'VQL Online Banking',
  '<h1>Thank you</h1><p>You are signed in. Zunto takes over from here.</p>',
  REPORT,
)
