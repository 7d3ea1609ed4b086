/*
 * Holds the banner's text apart from its expanded state, so that the caller can empty the text,
 * move the banner and fill the text in on arrival. The caller watches active and expanded, and
 * calls openMessage or expandMessage when the movement ends.
 */
import {useEffect, useRef, useState} from 'react'
import {getServiceOutage} from '@/store/appConfig/selectors'
import {useAppSelector} from '@/store/hooks'

const SERVICE_OUTAGE_OPEN_TEXT = 'Service Outage'
const SERVICE_OUTAGE_EXPAND_DURATION = 5000

/** What the outage banner says, and whether it shows the whole message or only its title. */
export const useServiceOutageMessage = (
  titleOverride: string | undefined,
  messageOverride: string | undefined,
) => {
  const outage = useAppSelector(getServiceOutage)
  const [expanded, setExpanded] = useState(true)
  const [message, setMessage] = useState('')
  const collapse = useRef<ReturnType<typeof setTimeout>>(undefined)

  useEffect(() => () => clearTimeout(collapse.current), [])

  return {
    active: Boolean(messageOverride ?? outage),
    expanded,
    message,
    expand: () => setExpanded(true),
    toggleExpanded: () => setExpanded((isExpanded) => !isExpanded),
    clearMessage: () => {
      clearTimeout(collapse.current)
      setMessage('')
    },
    openMessage: () => setMessage(titleOverride ?? SERVICE_OUTAGE_OPEN_TEXT),
    // Starts the five seconds after which expanded turns false. An earlier timer is cleared first,
    // so that two never run side by side.
    expandMessage: () => {
      setMessage(messageOverride ?? outage?.message ?? '')
      clearTimeout(collapse.current)
      collapse.current = setTimeout(() => setExpanded(false), SERVICE_OUTAGE_EXPAND_DURATION)
    },
  }
}
