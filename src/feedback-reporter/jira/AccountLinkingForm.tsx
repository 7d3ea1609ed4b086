/*
 * Asks for a username and an API token, tries the pair against the tracker, and stores it in the
 * shared auth state only when the answer holds an email address. The schema requires both fields.
 * A check that fails leaves the fields and the auth state as they were.
 */
import {View} from 'react-native'
import {object, string} from 'yup'
import {Config} from '@/core/config/Config'
import type {FieldName} from '@/core/form/createFormStore'
import {Form, useForm, useFormField, useFormState} from '@/core/form/Form'
import {links} from '@/platform/links'
import {useGlobalProps, type LinkedAccount} from '../GlobalProps'
import {ButtonWithLabel, TextInput, Typography} from '../widgets'
import type {TextInputProps} from '../widgets/TextInput'
import {getJIRASelf, initJIRAApi} from './JIRAApi'

const GUIDE =
  '/atlassian-account/docs/manage-api-tokens-for-your-atlassian-account/#APItokens-CreateanAPItoken'

export const AccountLinkingFormValidation = object({
  username: string().required('Username is required'),
  token: string().required('API token is required'),
})

const Field = ({name, ...input}: TextInputProps & {name: FieldName}) => {
  const {value = '', error, isTouched, setValue, touch} = useFormField(name)
  // The error is held back until the field counts as touched. It then stands in the empty input as
  // its placeholder, because the separate message is hidden.
  const shownError = isTouched ? error : undefined
  return (
    <TextInput
      {...input}
      value={value}
      onChangeText={setValue}
      onBlur={touch}
      autoCapitalize="none"
      autoCorrect={false}
      error={shownError}
      hideErrorMessage
      placeholder={shownError}
    />
  )
}

/** Links the tester's own account, once the tracker knows it. */
export const AccountLinkingForm = () => {
  const {jira, setAuthState} = useGlobalProps()
  const form = useForm<LinkedAccount>({
    initialValues: {username: '', token: ''},
    schema: AccountLinkingFormValidation,
    onSubmit: async ({username, token}) => {
      // The setting supplies the tracker's domain, so without it there is nothing to ask.
      if (!jira) return
      // The typed pair goes in as the linked account and so wins over the setting's own. A
      // rejected request becomes undefined and ends like an answer without an address: nothing is
      // linked.
      const self = await getJIRASelf(initJIRAApi({...jira, jira: {username, token}})).catch(() => undefined)
      if (!self?.emailAddress) return
      // Just the name is lowercased, so "Ann" is kept as "ann"; a token is case-sensitive and
      // stays as typed.
      setAuthState({jira: {username: username.toLowerCase(), token}})
      form.reset()
    },
  })
  const isSubmitting = useFormState(form, (state) => state.isSubmitting)
  return (
    <Form form={form}>
      <Field name={form.name('username')} label="Username" />
      <Field name={form.name('token')} label="API token" secureTextEntry />
      <Typography variant="caption" mx={8} my={4}>
        How to create a JIRA api token?{' '}
        <Typography variant="link" role="link" onPress={() => void links.open(Config.JIRA_HELP_SITE + GUIDE)}>
          Guide me
        </Typography>
      </Typography>
      <View style={{flexDirection: 'row'}}>
        <ButtonWithLabel isLoading={isSubmitting} onPress={() => void form.submit()}>
          Link Account
        </ButtonWithLabel>
      </View>
    </Form>
  )
}
