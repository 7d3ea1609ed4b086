/**
 * What a phone's system reports to the application, a page can be told by a window event:
 * `dispatchEvent(new CustomEvent('zunto:link', {detail: url}))`.
 */
export function onWindowEvent<T>(name: `zunto:${string}`, listener: (detail: T) => void): () => void {
  const handle = (event: Event) => listener((event as CustomEvent<T>).detail)
  window.addEventListener(name, handle)
  return () => window.removeEventListener(name, handle)
}
