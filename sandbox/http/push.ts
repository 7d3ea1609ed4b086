/**
 * Plays the push service to a page; `count` notifications were there when it was made. It asks again and again: a stream
 * would hold one of the six connections that all windows of a browser share.
 */
export const pushScript = (count: number) => `<script>{
  let known = ${count}
  setInterval(async () => {
    const now = await fetch('/__sandbox/notifications').then((answer) => answer.json()).catch(() => known)
    if (now > known) dispatchEvent(new CustomEvent('zunto:notification', {detail: {}}))
    known = now
  }, 2000)
}</script>`
