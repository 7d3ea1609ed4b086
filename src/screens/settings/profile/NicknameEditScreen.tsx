/*
 * Lets members change their nickname. The form starts from the name in the store, checks it
 * against the schema and hands its values to the profile update, while SubmitButton follows the
 * request and closes the screen whether it is saved or refused.
 */
import {ScrollView} from 'react-native'
import {object, string} from 'yup'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm} from '@/core/form/Form'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Card} from '@/design-system/components/Card'
import {useCloseScreen} from '@/routing/screen'
import {useAppSelector} from '@/store/hooks'
import {currentUserState} from '@/store/members/selectors'
import {updateMemberProfile} from '@/store/profile/updateProfile'
import {useServerAction} from '@/store/requests/useServerAction'
import {useExitGuard} from './useExitGuard'

/**
 * Trimming comes before the required check, so a name of three spaces becomes an empty string and
 * is refused.
 */
const schema = object({nickName: string().trim().label('Nickname').required()})

export const NicknameEditScreen = () => {
  const {t} = useTranslation('physicalCard')
  // A missing member, or one without a nickname, gives an empty string, so the field starts with
  // text and not with null or undefined.
  const nickName = useAppSelector((state) => currentUserState(state)?.nickName) ?? ''
  const request = useServerAction(updateMemberProfile)
  const form = useForm({initialValues: {nickName}, schema, onSubmit: (change) => request.run(change)})
  const close = useCloseScreen()
  // Asks before leaving only while the name is changed, valid and not yet submitted.
  useExitGuard(form)

  return (
    <Form form={form}>
      <ScrollView contentContainerStyle={{padding: 20}} keyboardShouldPersistTaps="handled">
        <Card gap={20}>
          <ZuntoInput
            name={form.name('nickName')}
            label={t('nickNameEditScreen.nickNameLabel')}
            placeholder={t('nickNameEditScreen.nickNamePlaceholder')}
            returnKeyType="done"
            trimWhiteSpace
          />
          <SubmitButton
            label={t('nickNameEditScreen.saveButton')}
            needsChange
            request={request}
            onDone={close}
            onRefused={close}
            // The store tells of a refusal wherever people are by then.
            holdsPage={false}
          />
        </Card>
      </ScrollView>
    </Form>
  )
}
