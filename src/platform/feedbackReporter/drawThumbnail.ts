/**
 * Loads a video into an element outside the page, moves it to a moment shortly after its start and
 * gives the frame there as a JPEG. Each step waits for the event that confirms it, and an error on
 * the way rejects.
 */
const happens = (video: HTMLVideoElement, event: string) =>
  new Promise((resolve, reject) => {
    video.addEventListener(event, resolve, {once: true})
    video.addEventListener('error', () => reject(new Error('The video can’t be played')), {once: true})
  })

/** A video's very first picture is often black. */
const START = 0.3

/** A picture from a video's beginning. */
export const drawThumbnail = async (address: string): Promise<Blob> => {
  const video = document.createElement('video')
  video.muted = true
  video.src = address
  await happens(video, 'loadeddata')
  video.currentTime = START
  // Before this event the canvas could still get the first picture.
  await happens(video, 'seeked')
  const canvas = document.createElement('canvas')
  canvas.width = video.videoWidth
  canvas.height = video.videoHeight
  canvas.getContext('2d')?.drawImage(video, 0, 0)
  return new Promise((resolve, reject) =>
    canvas.toBlob(
      (blob) => (blob ? resolve(blob) : reject(new Error('The video has no picture'))),
      'image/jpeg',
    ),
  )
}
