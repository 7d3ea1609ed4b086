import {useState} from 'react'
import {TouchableOpacity, View} from 'react-native'
import {Typography} from '../widgets'

type Entry = [key: string, value: unknown]

const entriesOf = (value: unknown): Entry[] | undefined =>
  typeof value === 'object' && value !== null ? Object.entries(value) : undefined

const countOf = (value: unknown, {length}: Entry[]) =>
  Array.isArray(value) ? `[] ${length} items` : `{} ${length} keys`

const Node = ({name, value}: {name: string; value: unknown}) => {
  const [isOpen, setOpen] = useState(false)
  const inner = entriesOf(value)
  if (!inner)
    return (
      <Typography variant="body2" mb={4} ml={16}>
        {name}:{' '}
        <Typography variant="body2" color="brandDanger">
          {JSON.stringify(value) ?? 'undefined'}
        </Typography>
      </Typography>
    )
  return (
    <View>
      <TouchableOpacity accessibilityRole="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
        <Typography variant="body2" mb={4}>
          {isOpen ? '▾' : '▸'} {name}:{' '}
          <Typography variant="body2" color="brandMuted">
            {countOf(value, inner)}
          </Typography>
        </Typography>
      </TouchableOpacity>
      {isOpen && (
        <View style={{marginLeft: 16}}>
          <JSONTree data={value} />
        </View>
      )}
    </View>
  )
}

/** A value's members; those of each open when it is pressed. */
export const JSONTree = ({data}: {data: unknown}) =>
  (entriesOf(data) ?? [['value', data] as Entry]).map(([name, value]) => (
    <Node key={name} name={name} value={value} />
  ))
