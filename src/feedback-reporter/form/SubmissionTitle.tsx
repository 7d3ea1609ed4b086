/*
 * Shows the title of the report under a small caption; it reads the form field, so it must stand
 * inside a `Form`.
 */
import {useFormField} from '@/core/form/Form'
import {Box, Typography} from '../widgets'

export const SubmissionTitle = () => (
  <Box px={16} pt={24} pb={8}>
    <Typography variant="caption" textAlign="center" mb={0}>
      Your report
    </Typography>
    <Typography variant="h5" role="heading" textAlign="center">
      {useFormField('title').value}
    </Typography>
  </Box>
)
