/*
 * Holds the yup rules for the tax answers: a province is required of Canadian tax residents, and
 * one to ten countries of foreign ones.
 */
import {array, boolean, object, string} from 'yup'

export const FOREIGN_RESIDENT_ERROR_MSSG =
  'You must file taxes in a specific country in order to open your account'

/** Everybody pays taxes somewhere. */
export const TaxQuestionsValidation = object({
  canadianResident: boolean().required(),
  canadianProvince: string().when('canadianResident', {is: true, then: (province) => province.required()}),
  foreignResident: boolean()
    .required()
    .when('canadianResident', {
      is: false,
      // Without Canadian taxes "Yes" is the one valid answer here; a second "No" gives this
      // message.
      then: (answer) => answer.oneOf([true], FOREIGN_RESIDENT_ERROR_MSSG),
    }),
  foreignCountries: array().when('foreignResident', {
    is: true,
    then: (countries) =>
      countries
        .required('This is a required field')
        .min(1, 'This is a required field')
        .max(10, 'You can choose only up to ${max} countries.'),
  }),
})
