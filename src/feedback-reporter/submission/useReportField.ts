import {useFormContext, useFormField} from '@/core/form/Form'
import type {ReportValues} from './ReportValues'

/** One value of the report that is being written. */
export const useReportField = <Name extends keyof ReportValues & string>(name: Name) =>
  useFormField(useFormContext<ReportValues>().name(name))
