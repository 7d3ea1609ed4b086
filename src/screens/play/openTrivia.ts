/*
 * Opens a child's trivia, to play or to look over, by naming the screen inside TriviaStack, so
 * callers needn't be in that stack themselves.
 */
import {navigate} from '@/routing/navigation'
import type {PlayTrivia} from '@/store/play/types'

type Named = Pick<PlayTrivia, 'triviaId' | 'title'>

export const openTrivia = (childMemberId: string, {triviaId, title}: Named) =>
  navigate('TriviaStack', {screen: 'Trivia', params: {triviaId, triviaTitle: title, childMemberId}})

export const openTriviaOverview = (childMemberId: string, {triviaId}: Pick<PlayTrivia, 'triviaId'>) =>
  navigate('TriviaStack', {screen: 'TriviaOverview', params: {triviaId, childMemberId}})
