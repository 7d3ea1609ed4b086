import {captureException} from '@/core/tracking/breadcrumbs'
import {errorTracking} from '@/platform/errorTracking'
import {updates} from '@/platform/updates'

/** How long the update service may say nothing before the application starts without it. */
const LONGEST_SILENCE = 10_000

interface Listeners {
  onDownloading: (isDownloading: boolean) => void
  onProgress: (progress: number) => void
}

const nameRelease = async () => {
  const running = await updates.getRunning()
  if (running) errorTracking.setRelease(`${running.appVersion}-codepush:${running.label}`)
}

/** Ends when the application can start: it is up to date, the check has failed, or nothing more is heard. */
export const syncUpdate = ({onDownloading, onProgress}: Listeners) =>
  new Promise<void>((resolve) => {
    let isWaiting = true
    let silence: ReturnType<typeof setTimeout>
    const end = () => {
      isWaiting = false
      clearTimeout(silence)
      resolve()
    }
    const hear = () => {
      clearTimeout(silence)
      if (isWaiting) silence = setTimeout(end, LONGEST_SILENCE)
    }

    hear()
    updates
      .sync({
        onStatus: (status) => {
          hear()
          onDownloading(status === 'downloading')
          if (status === 'upToDate') end()
        },
        onProgress: (received, total) => {
          hear()
          if (total > 0) onProgress(received / total)
        },
        // Nobody is thrown out of what they are doing by an update that came late.
        mayRestart: () => isWaiting,
      })
      .then(nameRelease)
      .catch((error) => {
        captureException(error)
        end()
      })
  })
