/** For so long a second tap may belong to the first one. */
const DOUBLE_TAP = 300
const NEARBY = 25

const CONTROLS = 'a, button, input, textarea, [role][tabindex="0"]'
const FIELDS = 'input, textarea'

const nothing = {control: null as Element | null, time: 0, x: 0, y: 0}
let first = nothing
let isStray = false

const controlAt = (x: number, y: number) => document.elementFromPoint(x, y)?.closest(CONTROLS) ?? null

function judge({timeStamp: time, clientX: x, clientY: y}: PointerEvent): void {
  const isSecond = time - first.time < DOUBLE_TAP && Math.hypot(x - first.x, y - first.y) < NEARBY
  isStray = isSecond && first.control !== null && controlAt(first.x, first.y) !== first.control
  first = isStray ? {...first, time} : {control: controlAt(x, y), time, x, y}
}

function drop(event: MouseEvent): void {
  // A press of a key is a click without a tap.
  if (!isStray || event.detail === 0) return
  event.stopPropagation()
  event.preventDefault()
}

/** Browsers select the text nearest to a double click. */
function keepUnselected(event: MouseEvent): void {
  if (event.detail > 1 && first.control && !first.control.matches(FIELDS)) event.preventDefault()
}

/**
 * Screens and modals open at once in a browser. The second tap of whoever taps a button twice would press what has come
 * to lie under the finger.
 */
export const ignoreStrayTaps = () => {
  window.addEventListener('pointerdown', judge, true)
  window.addEventListener('mousedown', keepUnselected, true)
  window.addEventListener('click', drop, true)
}
