/**
 * Plays the push service to a page that was made when there was so much `news`. It asks again and again: a stream would
 * hold one of the six connections that all windows of a browser share.
 */
export const pushScript = (news: number) => `<script>{
  let known = ${news}
  setInterval(async () => {
    const now = await fetch('/__sandbox/news').then((answer) => answer.json()).catch(() => known)
    if (now > known) dispatchEvent(new CustomEvent('zunto:notification', {detail: {}}))
    known = now
  }, 2000)
}</script>`
