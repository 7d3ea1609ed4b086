import words from 'badwords-list/lib/array'
import {object, string} from 'yup'

export const NAME_NO_SPECIAL_CHARACTERS = 'Your name cannot have special characters, spaces, or numbers.'
export const NAME_MIN_MAX_LENGTH = 'Your first and last name must be between 2 to 20 letters.'

/** Words of the list that many people bear as their name. */
const REAL_NAMES = ['butt', 'cox', 'dick', 'dyke', 'fanny', 'hoare', 'kock', 'kummer', 'wang', 'willy']

const badWords = new Set(words.map((word) => word.toLowerCase()))
REAL_NAMES.forEach((name) => badWords.delete(name))

/** A name has letters only, so it holds a bad word as a whole word only when it is one. */
const isAllowed = (name = '') => !badWords.has(name.toLowerCase())

const nameRule = string()
  .required('Required')
  .matches(/^[a-z]+$/i, NAME_NO_SPECIAL_CHARACTERS)
  .min(2, NAME_MIN_MAX_LENGTH)
  .max(20, NAME_MIN_MAX_LENGTH)
  .test('hasBadWords', 'This name is not allowed', isAllowed)

/** The legal names of whoever gets an account. */
export const NameInputValidationSchema = object({firstname: nameRule, lastname: nameRule})
