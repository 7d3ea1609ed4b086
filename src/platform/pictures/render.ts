import {ImageManipulator, type useImageManipulator} from 'expo-image-manipulator'

type Picture = Parameters<typeof useImageManipulator>[0]
type Context = ReturnType<typeof useImageManipulator>

/** The package's own type is another one while the browser's form is checked. */
const tools = ImageManipulator as unknown as {manipulate: (picture: Picture) => Context}

/** A phone's picture, upright and changed. Whoever gets it releases it. */
export const render = async (picture: Picture, change = (_: Context) => {}) => {
  const context = tools.manipulate(picture)
  change(context)
  try {
    return await context.renderAsync()
  } finally {
    context.release()
  }
}
