import {useEffect, useState} from 'react'
import {splash} from '@/platform/splash'
import {updates} from '@/platform/updates'
import {syncUpdate} from './syncUpdate'

/**
 * `isComplete` turns true in the end, whatever the network and the update service do. Where no update can come,
 * nobody waits.
 */
export const useUpdateGate = () => {
  const [isComplete, setIsComplete] = useState(!updates.isEnabled)
  const [isDownloading, setIsDownloading] = useState(false)
  const [progress, setProgress] = useState(0)

  useEffect(() => {
    if (!updates.isEnabled) return
    const pass = async () => {
      await splash.hide()
      await syncUpdate({onDownloading: setIsDownloading, onProgress: setProgress})
      setIsDownloading(false)
      await splash.show()
      setIsComplete(true)
    }
    void pass()
  }, [])

  return {isComplete, isDownloading, progress}
}
