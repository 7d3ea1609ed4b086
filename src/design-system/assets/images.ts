import type {ImageSourcePropType} from 'react-native'
import {imageNames} from './names'

export type ImageName = (typeof imageNames)[number]

const standIn: ImageSourcePropType = require('../../../assets/images/standIn.png')

/** The pictures by their keys. */
export const images = Object.fromEntries(imageNames.map((name) => [name, standIn])) as Record<
  ImageName,
  ImageSourcePropType
>

/** The picture of a task, by its category. */
export const getTaskIconNew = (taskType?: string) =>
  taskType ? images[`${taskType}_NEW` as ImageName] : undefined
