/*
 * Asks for a day in a form and sends it together with the id of the missing card. The form's
 * submit runs the same request that the submit button is given, and the button gets goToNextPage
 * for when it is done.
 */
import {date, object} from 'yup'
import {ZuntoDatePicker} from '@/components/fields/ZuntoDatePicker'
import {SubmitButton} from '@/components/SubmitButton'
import {dateFormats, formatDate} from '@/core/format/dates'
import {Form, useForm} from '@/core/form/Form'
import {Box} from '@/design-system/components/Box'
import {reportLostOrStolenMissingDate} from '@/store/physicalCards/actions'
import {useServerAction} from '@/store/requests/useServerAction'
import {getRequestId} from '../getRequestId'
import {StepCard} from '../StepCard'
import type {MissingCardStep} from './types'
import {useMissingCardId} from './useMissingCardId'

/**
 * An undefined date fails this, so the form starts out invalid and is only submitted with a day
 * chosen.
 */
const schema = object({missingDate: date().required()})

interface MissingDateProps extends MissingCardStep {
  title: string
  placeholder: string
  accessibilityLabel?: string
  cta: string
  /**
   * The first day the picker offers; each flow sets its own.
   */
  earliest: Date
}

/** Asks on which day the card went missing. */
export const MissingDate = ({goToNextPage, title, cta, earliest, ...step}: MissingDateProps) => {
  const request = useServerAction(reportLostOrStolenMissingDate)
  // The rest props still hold memberId and formData, which the hook needs. Taking either of them
  // out in the parameter list above would break this.
  const physicalCardId = useMissingCardId(step)
  const form = useForm<{missingDate?: Date}>({
    initialValues: {missingDate: undefined},
    schema,
    validateOnMount: true,
    onSubmit: ({missingDate}) => {
      // The server action gets the day as text in this format, not as a Date.
      const day = formatDate(missingDate, dateFormats.LONG_YEAR_MONTH_DAY)
      return request.run({missingDate: day, physicalCardId}, getRequestId(step.memberId))
    },
  })

  return (
    <Form form={form}>
      <StepCard svg="OrderPhysicalCard" title={title}>
        <Box mb={20}>
          <ZuntoDatePicker
            name={form.name('missingDate')}
            placeholder={step.placeholder}
            accessibilityLabel={step.accessibilityLabel}
            datePickerOptions={{minimumDate: earliest}}
            isPast
          />
        </Box>
        <SubmitButton label={cta} request={request} onDone={goToNextPage} />
      </StepCard>
    </Form>
  )
}
