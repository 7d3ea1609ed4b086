/*
 * Answers both back-end calls with the same fixed list, whichever member or ids are passed in.
 */
import type {CmsAnswer} from '../BackendProvider'

const savedAt = '2026-01-05T15:30:00.000Z'

/**
 * The id has to be one that MockContentfulProvider makes: 'Earning' gives 'earning', and its first
 * answer 'earning-answer-1'.
 */
export const mockCmsAnswers: CmsAnswer[] = [
  {cmsAnswerId: 'earning-answer-1', name: 'By helping others', createdAt: savedAt, updatedAt: savedAt},
]

export const mockSaveCmsAnswersIdsErrorMessage = 'At least one contentfulAnswerId is required'

/** A back end that remembers one answer and nothing else. */
export class MockBackendProvider {
  getCmsAnswers = async (_memberId?: string) => mockCmsAnswers

  saveCmsAnswerIds = async (cmsAnswerIds: string[]) => {
    if (cmsAnswerIds.length === 0) throw new Error(mockSaveCmsAnswersIdsErrorMessage)
    return mockCmsAnswers
  }
}
