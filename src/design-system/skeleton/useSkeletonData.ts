import {useEffect, useRef, useState} from 'react'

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

  useEffect(() => {
    const {increments, previouslyLoading, rawTries} = record.current
    const isLoading = isLoadingPredicate({data, increments, attempts: rawTries})
    setConnector(isLoading)
    record.current = {
      increments: isLoading === previouslyLoading ? increments : increments + 1,
      previouslyLoading: isLoading,
      rawTries: rawTries + 1,
    }
    // The predicate is asked again only for new data or dependencies, whatever else it reads.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [realData, ...dependencies])

  return {connector, data}
}
