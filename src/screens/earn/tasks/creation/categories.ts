/*
 * Holds the texts of the task categories: the name, a sample title and sample details for each.
 * The names also define the list of tiles, so adding one there adds a tile. Each table is a Record
 * over the category type, so a category left out of one fails to compile.
 */
import type {TaskCategory as Category} from '@/store/earn/types'

/** In the order of their tiles. */
export const TaskTypeDisplayValues: Record<Category, string> = {
  CLEANING: 'Cleaning',
  MAKING_BED: 'Making Bed',
  LAWN_MOWING: 'Lawn Mowing',
  PET_CARE: 'Pet Care',
  BABY_SITTING: 'Babysitting',
  LAUNDRY: 'Laundry',
  TAKING_OUT_GARBAGE: 'Taking Out Garbage',
  SNOW_SHOVELING: 'Snow Shoveling',
  OTHER: 'Custom',
}

/**
 * Object.keys follows the order of writing for keys like these, so moving a line above moves its
 * tile. The cast is needed because Object.keys is typed as string[].
 */
export const TaskCategories = Object.keys(TaskTypeDisplayValues) as Category[]

export const TitlePlaceholders: Record<Category, string> = {
  CLEANING: 'Vacuum and dust the living room',
  MAKING_BED: 'Make your bed',
  LAWN_MOWING: 'Mow the lawn',
  PET_CARE: "Brush your pet's fur",
  BABY_SITTING: 'Take care of your siblings',
  LAUNDRY: 'Wash your clothes from this week',
  TAKING_OUT_GARBAGE: 'Take out the green bin and garbage',
  SNOW_SHOVELING: 'Shovel the walkways',
  OTHER: '',
}

export const DetailPlaceholders: Record<Category, string> = {
  CLEANING: 'Be careful with the breakables',
  MAKING_BED: 'Tuck the bottom sheet under the mattress',
  LAWN_MOWING: 'Mow both the front and back yards',
  PET_CARE: 'Make sure to clean the brush after',
  BABY_SITTING: "Don't let them eat candy",
  LAUNDRY: 'Keep the colours away from the whites!',
  TAKING_OUT_GARBAGE: 'Pick them up from the driveway after school',
  SNOW_SHOVELING: 'Please put down salt too',
  OTHER: '',
}
