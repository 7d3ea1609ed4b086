/*
 * Holds the fixed page that confirms an activated account.
 */
import {layout} from './html'

export const activatedPage = layout(
  'Zunto',
  '<h1>Your account is active</h1><p>You can <a href="/signin">sign in</a> to Zunto now.</p>',
)
