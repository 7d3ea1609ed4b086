import {useEffect, useState} from 'react'
import {captureException} from '@/core/tracking/breadcrumbs'
import {splash} from '@/platform/splash'
import {syncUpdate} from './syncUpdate'

/** `isComplete` turns true in the end, whatever the network and the update service do. */
export const useUpdateGate = () => {
  const [isComplete, setIsComplete] = useState(false)
  const [isDownloading, setIsDownloading] = useState(false)
  const [progress, setProgress] = useState(0)

  useEffect(() => {
    const pass = async () => {
      await splash.hide()
      try {
        await syncUpdate({onDownloading: setIsDownloading, onProgress: setProgress})
      } catch (error) {
        captureException(error)
      }
      setIsDownloading(false)
      await splash.show()
      setIsComplete(true)
    }
    void pass()
  }, [])

  return {isComplete, isDownloading, progress}
}
