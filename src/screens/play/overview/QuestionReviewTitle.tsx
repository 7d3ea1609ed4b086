/*
 * Draws a question's rich-text title in bold, with a left padding of 40; without a question the
 * padded box stays empty.
 */
import {richTextNodeToJSX} from '../rich-text/richTextNodeToJSX'
import {Box} from '@/design-system/components/Box'
import type {PlayQuestion} from '@/store/play/types'
import {boldText} from '../boldText'

const look = boldText({variant: 'body1-bold'})

/** Stands above the answers, not above their marks. */
export const QuestionReviewTitle = ({question}: {question?: PlayQuestion}) => (
  <Box mt={5} mb={15} pl={40}>
    {richTextNodeToJSX(question?.title, look)}
  </Box>
)
