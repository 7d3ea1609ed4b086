/** Fails when nothing has been heard for so long. What comes later reaches nobody. */
export const inTime = <Value>(answer: Promise<Value>, longest: number, complaint: string) => {
  let timer: ReturnType<typeof setTimeout>
  const silence = new Promise<never>((_, reject) => {
    const failure = new Error(complaint)
    timer = setTimeout(() => reject(failure), longest)
  })
  return Promise.race([answer, silence]).finally(() => clearTimeout(timer))
}
