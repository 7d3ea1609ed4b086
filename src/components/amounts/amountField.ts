import {string} from 'yup'
import {currencyStringToNumber} from '@/core/format/money'

type Rule = [isMet: boolean, message: string]

/** A sum of money that has to meet every rule; the field tells of the first one that it doesn't. */
export const amountField = (
  rulesFor: (amount: number) => Rule[],
  messageWhenEmpty = 'This field is required',
) =>
  string().test('amount', (text, {createError}) => {
    const rules: Rule[] = [[text !== '', messageWhenEmpty], ...rulesFor(currencyStringToNumber(text))]
    const broken = rules.find(([isMet]) => !isMet)
    return !broken || createError({message: broken[1]})
  })
