import {useState} from 'react'

/**
 * For a `PullToRefresh`: it turns for whoever asked for news. What a screen loads by itself shows in
 * the screen's own placeholders.
 */
export const useRefresh = (load: () => Promise<unknown>) => {
  const [refreshing, setRefreshing] = useState(false)
  const onRefresh = () => {
    setRefreshing(true)
    void load().finally(() => setRefreshing(false))
  }
  return {refreshing, onRefresh}
}
