/*
 * Shows one month as a grid of day buttons under a choice of month and year. It keeps no date of
 * its own: clicks, keys and selects all work out a new moment from `date` and pass it to
 * `onChange`, and the caller draws it again with the result. The bounds limit the years on offer
 * and disable days, but whether a day may be confirmed is for the caller to decide.
 */
import moment, {type Moment, type MomentInput} from 'moment'
import {useEffect, useRef} from 'react'
import {face} from '../browser/face'

interface CalendarProps {
  date: Moment
  /**
   * Both bounds are day texts as toDayText writes them, and are included in the range.
   */
  min?: string
  max?: string
  isDark: boolean
  onChange: (date: Moment) => void
}

/** As a browser's own fields of a date write it. */
export const toDayText = (date: MomentInput) => moment(date).format(moment.HTML5_FMT.DATE)

const WEEKDAYS = ['S', 'M', 'T', 'W', 'T', 'F', 'S']

/**
 * Left and right go by a day, up and down by a week. Months are added by the calendar, so PageDown
 * on 31 January 2024 gives 29 February.
 */
const MOVES: Record<string, {days: number} | {months: number}> = {
  ArrowLeft: {days: -1},
  ArrowRight: {days: 1},
  ArrowUp: {days: -7},
  ArrowDown: {days: 7},
  PageUp: {months: -1},
  PageDown: {months: 1},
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
  const year = date.year()
  const firstYear = Number(min?.slice(0, 4) ?? year - 110)
  const lastYear = Number(max?.slice(0, 4) ?? year + 20)
  // Newest first, and never empty. With max "2024-06-10", no min and 2024 chosen, it runs from
  // 2024 down to 1914. A chosen year outside of the range is put in front below, or the select
  // couldn't show it.
  const years = Array.from({length: Math.max(lastYear - firstYear + 1, 1)}, (_, place) => lastYear - place)
  const day = toDayText(date)

  // The arrow keys move the focus along with the choice.
  useEffect(() => {
    // Focus moves only if it is in the grid already; otherwise typing in the date field or using a
    // select would lose it.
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
          value={date.month()}
          onChange={(event) => onChange(date.clone().month(Number(event.target.value)))}
          style={{...field, flex: 3}}
        >
          {moment.months().map((name, month) => (
            <option key={name} value={month}>
              {name}
            </option>
          ))}
        </select>
        <select
          aria-label="Year"
          value={year}
          onChange={(event) => onChange(date.clone().year(Number(event.target.value)))}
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
          // Keeps the page from scrolling with the same key.
          event.preventDefault()
          // Moments change in place, so a clone is moved and the caller's date stays as it was.
          onChange(date.clone().add(move))
        }}
      >
        {WEEKDAYS.map((name, place) => (
          <span key={place} aria-hidden style={{fontSize: 12, lineHeight: '24px', opacity: 0.65}}>
            {name}
          </span>
        ))}
        {Array.from({length: date.daysInMonth()}, (_, place) => {
          // Only the first day is given a column, from its weekday: a month that starts on a
          // Wednesday begins in column 4, and the other days flow on from there.
          const choice = date.clone().date(place + 1)
          const text = toDayText(choice)
          const isChosen = text === day
          // Texts of the form YYYY-MM-DD sort like the days they name, so they can be compared as
          // they are.
          const isOutside = (min !== undefined && text < min) || (max !== undefined && text > max)
          return (
            <button
              key={text}
              type="button"
              disabled={isOutside}
              aria-pressed={isChosen}
              aria-label={choice.format('LL')}
              tabIndex={isChosen ? 0 : -1}
              onClick={() => onChange(choice)}
              style={{
                gridColumnStart: place === 0 ? choice.day() + 1 : undefined,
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
              {place + 1}
            </button>
          )
        })}
      </div>
    </>
  )
}
