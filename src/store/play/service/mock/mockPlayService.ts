import {ContentfulService} from '../content/ContentfulService'
import {PlayService} from '../PlayService'
import {MockBackendProvider} from './MockBackendProvider'
import {MockContentfulProvider} from './MockContentfulProvider'

/** Play without a network. */
export const mockPlayService = new PlayService(
  new ContentfulService(new MockContentfulProvider()),
  new MockBackendProvider(),
)
