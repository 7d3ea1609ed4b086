// What a test leaves running, such as an animation, would go on without its environment, and can end the whole process.
const begun = new Set()
const begin = globalThis.setTimeout

globalThis.setTimeout = (...args) => {
  const timer = begin(...args)
  begun.add(timer)
  return timer
}

afterAll(() => {
  begun.forEach(clearTimeout)
  globalThis.setTimeout = () => 0
})
