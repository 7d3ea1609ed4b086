const cancels = new Set<() => void>()

/** For a question that stands outside the application's screens. Returns the end of the subscription. */
export const onQuestionsCancelled = (cancel: () => void) => {
  cancels.add(cancel)
  return () => void cancels.delete(cancel)
}

/** Alerts and choices that a phone shows by itself stay: it has no way to take them back. */
export const cancelQuestions = () => [...cancels].forEach((cancel) => cancel())
