/*
 * Shows the two ways of entering a sum in the component catalogue: a currency field bound to a
 * small form, and the row of amount buttons. The buttons' story keeps the last number reported and
 * prints it below, so that each report can be seen.
 */
import {useState} from 'react'
import {Form, useForm} from '@/core/form/Form'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {booleanKnob, story, textKnob, type StoryGroup} from '@/component-catalogue/story'
import {ZuntoInput} from '../fields/ZuntoInput'
import {FormFrame} from '../storyFrames'
import {ButtonAmounts} from './ButtonAmounts'

const MoneyField = () => {
  const form = useForm({initialValues: {amount: ''}})
  return (
    <Form form={form}>
      <ZuntoInput
        name={form.name('amount')}
        label="Amount"
        placeholder="$0.00"
        keyboardType="decimal-pad"
        isCurrency
      />
    </Form>
  )
}

const Amounts = ({large, error}: {large: boolean; error: string}) => {
  // Undefined until the first report. The fallback is "??", so a reported 0 is printed as 0 and
  // not as "nothing".
  const [amount, setAmount] = useState<number>()
  return (
    <Box>
      <ButtonAmounts large={large} error={error} onChange={setAmount} />
      <Text variant="body1-book" textAlign="center">
        Chosen: {amount ?? 'nothing'}
      </Text>
    </Box>
  )
}

export const amountStories: StoryGroup = {
  kind: 'Amounts',
  Frame: FormFrame,
  stories: [
    story('money field', MoneyField),
    story('ButtonAmounts', Amounts, {large: booleanKnob('large'), error: textKnob('error')}),
  ],
}
