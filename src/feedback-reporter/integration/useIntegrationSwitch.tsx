import {useEffect, useEffectEvent, useState} from 'react'
import {Switch} from '../controls'
import {useStorage} from '../enabling/useStorage'
import {useReportField} from '../submission/useReportField'

interface Options {
  label: string
  /** The form value that it sets. */
  field: 'JIRASwitch' | 'slackSwitch'
  /** Where the device keeps it; on at first. */
  storedAs: string
  /** Without it the integration is off, and there is nothing to switch. */
  isConfigured: boolean
}

/** Switches an integration on and off, for the next reports, too. */
export const useIntegrationSwitch = ({label, field, storedAs, isConfigured}: Options) => {
  const {value, setValue} = useReportField(field)
  const {getItem, setItem} = useStorage({key: storedAs})
  const [isRead, setRead] = useState(false)

  const read = useEffectEvent(async () => [undefined, 'true'].includes(await getItem()))
  const change = useEffectEvent(setValue)
  useEffect(() => {
    if (!isConfigured) return change(false)
    let isOvertaken = false
    void read().then((isOn) => {
      if (isOvertaken) return
      change(isOn)
      setRead(true)
    })
    return () => {
      isOvertaken = true
      setRead(false)
    }
  }, [isConfigured])

  if (!isConfigured || !isRead) return undefined
  return (
    <Switch
      label={label}
      defaultValue={value}
      onChange={(isOn) => {
        setValue(isOn)
        void setItem(String(isOn))
      }}
    />
  )
}
