import {makePictures} from './make-pictures'

const make = async () => {
  await makePictures()
}

void make()
