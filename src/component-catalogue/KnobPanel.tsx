import {useState} from 'react'
import {ScrollView} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Switch} from '@/design-system/components/Switch'
import {Text} from '@/design-system/components/Text'
import {TextBox} from '@/design-system/components/TextBox'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import type {Knob} from './story'

export interface KnobPanelProps {
  knobs: Record<string, Knob>
  values: Record<string, unknown>
  onChange: (name: string, value: unknown) => void
}

export const KnobPanel = ({knobs, values, onChange}: KnobPanelProps) => {
  const names = Object.keys(knobs)
  if (names.length === 0) return null
  const groups = [...new Set(names.map((name) => knobs[name].group))]
  return (
    <Box maxHeight="40%" borderTopWidth={1} borderTopColor="lightGrey" backgroundColor="grey">
      <ScrollView contentContainerStyle={{padding: 20, gap: 15}}>
        {groups.map((group) => (
          <Box key={group ?? ''} gap={15}>
            {group ? <Text variant="h3">{group}</Text> : null}
            {names
              .filter((name) => knobs[name].group === group)
              .map((name) => (
                <Control
                  key={name}
                  knob={knobs[name]}
                  value={values[name]}
                  onChange={(value) => onChange(name, value)}
                />
              ))}
          </Box>
        ))}
      </ScrollView>
    </Box>
  )
}

interface ControlProps {
  knob: Knob
  value: unknown
  onChange: (value: unknown) => void
}

const Control = ({knob, value, onChange}: ControlProps) => {
  if (knob.type === 'choice') return <Choice knob={knob} value={value} onChange={onChange} />
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap={15}>
      <Text variant="body1-book">{knob.label}</Text>
      {knob.type === 'boolean' ? (
        <Switch
          accessibilityLabel={knob.label}
          value={value === true}
          onValueChange={(isOn) => onChange(!isOn)}
        />
      ) : (
        <Field knob={knob} value={value} onChange={onChange} />
      )}
    </Box>
  )
}

const Field = ({knob, value, onChange}: ControlProps) => {
  const [typed, setTyped] = useState(String(value))
  const isNumber = knob.type === 'number'
  const change = (text: string) => {
    setTyped(text)
    if (!isNumber) onChange(text)
    else if (text !== '' && Number.isFinite(Number(text))) onChange(Number(text))
  }
  return (
    <TextBox
      accessibilityLabel={knob.label}
      variant="body1-book"
      value={typed}
      onChangeText={change}
      keyboardType={isNumber ? 'numeric' : 'default'}
      flex={1}
      minWidth={0}
      maxWidth={180}
      height={40}
      px={12}
      borderWidth={1}
      borderColor="darkGrey"
      borderRadius={8}
      backgroundColor="white"
    />
  )
}

const Choice = ({knob, value, onChange}: ControlProps) => {
  const options = Object.entries(knob.options ?? {})
  // By its label: two names may stand for one value.
  const [chosen, setChosen] = useState(options.find(([, option]) => option === value)?.[0])
  return (
    <Box accessibilityRole="radiogroup" accessibilityLabel={knob.label} gap={8}>
      <Text variant="body1-book">{knob.label}</Text>
      <Box flexDirection="row" flexWrap="wrap" gap={8}>
        {options.map(([label, option]) => {
          const isChosen = label === chosen
          return (
            <TouchableBox
              key={label}
              accessibilityRole="radio"
              aria-checked={isChosen}
              px={12}
              py={8}
              borderRadius={20}
              backgroundColor={isChosen ? 'black' : 'white'}
              onPress={() => {
                setChosen(label)
                onChange(option)
              }}
            >
              <Text variant="body2-book" color={isChosen ? 'white' : 'black'}>
                {label}
              </Text>
            </TouchableBox>
          )
        })}
      </Box>
    </Box>
  )
}
