/*
 * Holds the words and pictures shown after an answer and on the report card. Phrases and monsters
 * for answers share the keys correct and incorrect, so one outcome can look up both. The report
 * card has six groups whose position carries the meaning: a group that is added, removed or moved
 * shifts which score gets which words.
 */
import type {ImageName} from '@/design-system/assets/images'

export const cheerAnswerPhrases = {
  correct: [
    'You’re right!',
    'That’s right!',
    'You’ve nailed it! 🎉',
    'You got it!',
    'Yep! that’s the one!',
    'Nice 😀',
    'Great job! 👍',
    'Good work!',
    'You’re doing great!',
    'You’re spot on!',
    'Right on!',
  ],
  incorrect: ['Not really', 'Mmm, not quite!', 'Mmm…not really', 'That’s not it', 'Oops!', 'Not exactly!'],
}

/**
 * With satisfies, a misspelt image name fails to compile, while the type still knows the exact
 * keys and names.
 */
export const cheerAnswerMonsters = {
  correct: ['correctMonster1', 'correctMonster2', 'correctMonster3'],
  incorrect: ['incorrectMonster1', 'incorrectMonster2'],
} satisfies Record<string, ImageName[]>

/** From the worst score to the best; only full marks reach the last. */
export const reportCardPhrases = [
  [
    'Keep trying!',
    'Don’t worry it’s okay to make mistakes.',
    'There’s always next trivia.',
    'Keep working, you’ll get it.',
    'Next trivia will be better.',
    'No worries! We all make mistakes.',
  ],
  [
    'Keep trying!',
    'There’s been a few hiccups along the way.',
    'Hey! It’s a start!',
    'Keep it up - you’ll get it.',
    'Keep working!',
  ],
  ['Good start!', 'Good effort! Keep going!', 'Good start. Keep working!'],
  ['You’re almost there!', 'Great work!', 'Good work! Keep it up!', 'You’re getting it!'],
  ['Excellent work!', 'Way to go!', 'Nice work!', 'Wow! That’s great!'],
  ['You’re an expert!', 'You’re a genius!', 'Nailed it!', 'Top marks!', 'Wow! Impressive!'],
]
