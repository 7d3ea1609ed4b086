/*
 * Builds the one play service from lesson content on one side and the back end on the other.
 */
import {BackendProvider} from './BackendProvider'
import {ContentfulProvider} from './content/ContentfulProvider'
import {ContentfulService} from './content/ContentfulService'
import {PlayService} from './PlayService'

export const playService = new PlayService(
  new ContentfulService(new ContentfulProvider()),
  new BackendProvider(),
)
