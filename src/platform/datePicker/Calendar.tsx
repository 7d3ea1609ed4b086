import {useEffect, useRef} from 'react'
import {face} from '../browser/face'
import {addDays, addMonths, daysOfMonth, toDayText} from './localDay'

interface CalendarProps {
  date: Date
  min?: string
  max?: string
  isDark: boolean
  onChange: (date: Date) => void
}

const LOCALE = 'en-CA'
const WEEKDAYS = ['S', 'M', 'T', 'W', 'T', 'F', 'S']
const MONTHS = Array.from({length: 12}, (_, month) =>
  new Date(2000, month, 1).toLocaleDateString(LOCALE, {month: 'long'}),
)

const MOVES: Record<string, (date: Date) => Date> = {
  ArrowLeft: (date) => addDays(date, -1),
  ArrowRight: (date) => addDays(date, 1),
  ArrowUp: (date) => addDays(date, -7),
  ArrowDown: (date) => addDays(date, 7),
  PageUp: (date) => addMonths(date, -1),
  PageDown: (date) => addMonths(date, 1),
}

const field = {
  font: 'inherit',
  fontSize: 15,
  padding: '8px 4px',
  borderRadius: 8,
  border: '1px solid #8a8a8a',
}

export function Calendar({date, min, max, isDark, onChange}: CalendarProps) {
  const grid = useRef<HTMLDivElement>(null)
  const year = date.getFullYear()
  const firstYear = Number(min?.slice(0, 4) ?? year - 110)
  const lastYear = Number(max?.slice(0, 4) ?? year + 20)
  const years = Array.from({length: Math.max(lastYear - firstYear + 1, 1)}, (_, place) => lastYear - place)
  const day = toDayText(date)

  // The arrow keys move the focus along with the choice.
  useEffect(() => {
    const holder = grid.current
    if (holder?.contains(document.activeElement)) {
      holder.querySelector<HTMLElement>('[aria-pressed="true"]')?.focus()
    }
  }, [day])

  return (
    <>
      <div style={{display: 'flex', gap: 8, marginTop: 12}}>
        <select
          aria-label="Month"
          value={date.getMonth()}
          onChange={(event) => onChange(addMonths(date, Number(event.target.value) - date.getMonth()))}
          style={{...field, flex: 3}}
        >
          {MONTHS.map((name, month) => (
            <option key={name} value={month}>
              {name}
            </option>
          ))}
        </select>
        <select
          aria-label="Year"
          value={year}
          onChange={(event) => onChange(addMonths(date, (Number(event.target.value) - year) * 12))}
          style={{...field, flex: 2}}
        >
          {(years.includes(year) ? years : [year, ...years]).map((choice) => (
            <option key={choice}>{choice}</option>
          ))}
        </select>
      </div>
      <div
        ref={grid}
        style={{
          display: 'grid',
          gridTemplateColumns: 'repeat(7, 1fr)',
          minHeight: 240,
          alignContent: 'start',
          marginTop: 12,
          textAlign: 'center',
        }}
        onKeyDown={(event) => {
          const move = MOVES[event.key]
          if (!move) return
          event.preventDefault()
          onChange(move(date))
        }}
      >
        {WEEKDAYS.map((name, place) => (
          <span key={place} aria-hidden style={{fontSize: 12, lineHeight: '24px', opacity: 0.65}}>
            {name}
          </span>
        ))}
        {daysOfMonth(date).map((choice) => {
          const text = toDayText(choice)
          const isChosen = text === day
          const isOutside = (min !== undefined && text < min) || (max !== undefined && text > max)
          return (
            <button
              key={text}
              type="button"
              disabled={isOutside}
              aria-pressed={isChosen}
              aria-label={choice.toLocaleDateString(LOCALE, {dateStyle: 'long'})}
              tabIndex={isChosen ? 0 : -1}
              onClick={() => onChange(choice)}
              style={{
                gridColumnStart: choice.getDate() === 1 ? choice.getDay() + 1 : undefined,
                height: 36,
                padding: 0,
                border: 'none',
                borderRadius: 18,
                ...(isChosen ? face.bold : face.plain),
                fontSize: 15,
                cursor: isOutside ? 'default' : 'pointer',
                opacity: isOutside ? 0.3 : 1,
                color: isChosen === isDark ? '#000' : '#fff',
                background: isChosen ? (isDark ? '#fff' : '#000') : 'transparent',
              }}
            >
              {choice.getDate()}
            </button>
          )
        })}
      </div>
    </>
  )
}
