import {useEffect, useEffectEvent, useState} from 'react'

/** What a service answers; asked again whenever `source` changes, and not at all without one. */
export const useAnswer = <Source, Answer>(
  source: Source | undefined,
  request: (source: Source) => Promise<Answer>,
) => {
  const [state, setState] = useState<{data?: Answer; error?: unknown}>({})
  const send = useEffectEvent(request)
  useEffect(() => {
    if (!source) return
    let isOvertaken = false
    const change = (next: typeof state) => {
      if (!isOvertaken) setState((last) => ({...last, ...next}))
    }
    send(source).then(
      (data) => change({data, error: undefined}),
      (error: unknown) => change({error}),
    )
    return () => {
      isOvertaken = true
    }
  }, [source])
  return state
}
