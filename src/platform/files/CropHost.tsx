/*
 * Shows the crop screen while a question is open and nothing otherwise. On mounting it lends
 * askForFrame a function that keeps the photo and its finish callback in state. Choosing,
 * cancelling and onQuestionsCancelled all end in finish, which takes the screen away and settles
 * the promise.
 */
import {useEffect, useState} from 'react'
import {lendCropScreen, type Photo} from './askForFrame'
import {onQuestionsCancelled} from '../questions'
import {CropScreen} from './CropScreen'
import type {CropFrame} from './cropFrame'

interface Asked {
  photo: Photo
  finish: (frame: CropFrame | null) => void
}

/** Where a phone shows a photo that is to be cropped: above the application. */
export const CropHost = () => {
  const [asked, setAsked] = useState<Asked>()

  useEffect(
    () =>
      lendCropScreen(
        (photo) =>
          new Promise((resolve) => {
            const finish = (frame: CropFrame | null) => {
              setAsked(undefined)
              resolve(frame)
            }
            setAsked({photo, finish})
          }),
      ),
    [],
  )

  // Without an open question there is nothing to listen for, and the effect gives no cleanup.
  useEffect(() => asked && onQuestionsCancelled(() => asked.finish(null)), [asked])

  return asked ? (
    <CropScreen photo={asked.photo} onChoose={asked.finish} onCancel={() => asked.finish(null)} />
  ) : null
}
