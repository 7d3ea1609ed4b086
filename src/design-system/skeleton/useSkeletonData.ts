import {useEffect, useEffectEvent, useRef, useState} from 'react'

interface SkeletonDataInput<Data> {
  realData: Data
  placeHolderData?: Data
  /** `increments` counts how often the answer has changed, `attempts` how often it was asked. */
  isLoadingPredicate: (state: {data: Data | undefined; increments: number; attempts: number}) => boolean
}

/** Placeholder data until the predicate, asked whenever the data or a dependency changes, says that loading is over. */
export const useSkeletonData = <Data>(
  {realData, placeHolderData, isLoadingPredicate}: SkeletonDataInput<Data>,
  dependencies: readonly unknown[] = [],
) => {
  const [connector, setConnector] = useState(true)
  const record = useRef({increments: 0, previouslyLoading: false, rawTries: 0})
  const data = connector ? placeHolderData : realData

  const ask = useEffectEvent(() => {
    const {increments, previouslyLoading, rawTries} = record.current
    const isLoading = isLoadingPredicate({data, increments, attempts: rawTries})
    setConnector(isLoading)
    record.current = {
      increments: isLoading === previouslyLoading ? increments : increments + 1,
      previouslyLoading: isLoading,
      rawTries: rawTries + 1,
    }
  })
  // oxlint-disable-next-line react/exhaustive-deps -- the caller names them
  useEffect(() => ask(), [realData, ...dependencies])

  return {connector, data}
}
