import {apiClient} from '../../http/client'
import {path} from '@/core/format/path'
import {requireList} from '../../http/shape'

/** An answer that a child chose and the back end keeps. */
export interface CmsAnswer {
  cmsAnswerId: string
  name: string
  createdAt: string
  updatedAt: string
}

export class BackendProvider {
  /** Without a member: those of whoever is signed in. */
  async getCmsAnswers(memberId?: string) {
    const {data} = await apiClient.get(memberId ? path`/users/${memberId}/play` : '/play')
    return requireList<CmsAnswer>(data)
  }

  async saveCmsAnswerIds(cmsAnswerIds: string[]) {
    const {data} = await apiClient.post('/play', {cmsAnswerIds})
    return data
  }
}
