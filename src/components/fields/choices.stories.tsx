/*
 * Puts the form fields into the component catalogue as two stories. The choices are driven by
 * local state, so that each control can be seen changing; the text inputs get their values from a
 * form whose schema checks the email. A field is tied to its form by the name that form.name
 * returns.
 */
import {useState} from 'react'
import {object, string} from 'yup'
import {Form, useForm} from '@/core/form/Form'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {PasswordValidator} from '../password/PasswordValidator'
import {ZuntoSearchableMultiSelector} from '../searchable-selector/ZuntoSearchableMultiSelector'
import {FormFrame} from '../storyFrames'
import {ZuntoAsyncCheckbox} from './ZuntoAsyncCheckbox'
import {ZuntoCheckbox} from './ZuntoCheckbox'
import {ZuntoInput} from './ZuntoInput'
import {ZuntoRadioButton} from './ZuntoRadioButton'

/**
 * The label doubles as the id, so two countries must not share one.
 */
const countries = ['France', 'Germany', 'India', 'Mexico', 'Other'].map((label) => ({id: label, label}))

const Choices = () => {
  // Shared by the first checkbox and the async one, so a change to either shows in both.
  const [isChecked, setChecked] = useState(true)
  const [isLoading, setLoading] = useState(false)
  // -1 means no account, which is also what a radio button hands back when the chosen one is
  // pressed again.
  const [account, setAccount] = useState(-1)
  // The selector shows this list as its selection; the form's initial values hold no countries.
  const [chosen, setChosen] = useState<readonly (typeof countries)[number][]>([])
  const form = useForm<{countries?: typeof countries}>({initialValues: {}})
  // Stands in for a slow save: the checkbox shows its loading state for 800 ms and changes only
  // afterwards. The value flipped is the one from the render of the press, so a press on a ticked
  // box ends unticked.
  const tick = () => {
    setLoading(true)
    setTimeout(() => {
      setLoading(false)
      setChecked(!isChecked)
    }, 800)
  }
  return (
    <Form form={form}>
      <ZuntoCheckbox label="Remember me" isChecked={isChecked} onChangeCheck={setChecked} />
      <ZuntoCheckbox label="Not now" isChecked disabled />
      <ZuntoAsyncCheckbox
        accessibilityLabel="Feed the cat"
        isChecked={isChecked}
        isLoading={isLoading}
        onPress={tick}
      >
        <Text variant="body1">Feed the cat</Text>
      </ZuntoAsyncCheckbox>
      <Box accessibilityRole="radiogroup" accessibilityLabel="Account" gap={15} my={20}>
        {['Chequing', 'Savings'].map((name, index) => (
          <ZuntoRadioButton
            key={name}
            index={index}
            isSelected={account === index}
            selectedIndex={account}
            handleSelection={setAccount}
          >
            <Text variant="body1">{name}</Text>
          </ZuntoRadioButton>
        ))}
      </Box>
      <ZuntoSearchableMultiSelector
        name={form.name('countries')}
        label="Countries"
        placeholder="Where you pay taxes"
        items={countries}
        selected={chosen}
        onChange={setChosen}
      />
    </Form>
  )
}

/**
 * The two rules carry their own messages, one for a malformed address and one for an empty field.
 * Password and nickname have no rule here.
 */
const schema = object({email: string().email('Please enter a valid email address.').required('Required')})

const Fields = () => {
  // Mirrors the form's password, because the validator takes it as a prop. It is undefined until
  // the first change, when the callback reads the value out of the form's state.
  const [password, setPassword] = useState<string>()
  const form = useForm({initialValues: {email: '', password: '', nickname: ''}, schema})
  return (
    <Form form={form}>
      <Box gap={30}>
        <ZuntoInput name={form.name('email')} label="Email" placeholder="Enter your email here" />
        <ZuntoInput
          name={form.name('nickname')}
          label="Nickname"
          maxLength={30}
          externalError="This name is taken."
        />
        <ZuntoInput
          name={form.name('password')}
          label="Password"
          secureTextEntry
          onChangeCallback={() => setPassword(form.getState().values.password)}
        />
        <PasswordValidator password={password} onValidation={() => {}} />
      </Box>
    </Form>
  )
}

export const fieldStories: StoryGroup = {
  kind: 'Fields',
  Frame: FormFrame,
  stories: [story('texts', Fields), story('choices', Choices)],
}
