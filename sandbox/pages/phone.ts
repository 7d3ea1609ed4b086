import type {Phone} from '../phones'
import {layout} from './html'

const picture = (width: number, height: number, drawing: string) =>
  `url("data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${drawing}</svg>`)}")`

const notch = picture(160, 31, '<path d="M0 0h160q-7 0-7 7v4q0 20-20 20H27Q7 31 7 11V7q0-7-7-7"/>')
const island = picture(124, 48, '<rect y="11" width="124" height="37" rx="18.5"/>')
const homeIndicator = picture(134, 34, '<rect y="21" width="134" height="5" rx="2.5" fill="#fff"/>')
const threeButtons = picture(
  240,
  48,
  '<g fill="none" stroke="#fff" stroke-width="2"><path d="M34 17v14l-12-7z"/><circle cx="120" cy="24" r="7"/><rect x="206" y="18" width="12" height="12" rx="2"/></g>',
)

/**
 * What a phone draws over every page. The application tells in `data-clock` how it wants the clock, which Android never
 * hides; what lies at the bottom takes the colour that stands out there.
 */
export const phoneBars = ({os, top, bottom}: Phone) => {
  const camera = os === 'android' || top < 40 ? 'none' : top > 50 ? island : notch
  const foot = os === 'android' ? threeButtons : homeIndicator
  return `<style>
  html::before, html::after { position: fixed; left: 0; right: 0; z-index: 2147483647; pointer-events: none; }
  html::before {
    content: '9:41' / ''; top: 0; height: ${top}px; box-sizing: border-box; padding-left: 28px;
    font: 600 14px/${top}px system-ui, sans-serif; color: #000;
    background: ${camera} no-repeat top center;
  }
  html[data-clock~='light']::before { color: #fff; }
  ${os === 'ios' ? "html[data-clock~='hidden']::before { color: transparent; }" : ''}
  html::after {
    content: ''; bottom: 0; height: ${bottom}px;
    background: ${foot} no-repeat center; mix-blend-mode: difference;
  }
</style>`
}

/** The application in a window as large as the phone's. */
export const phonePage = ({width, height}: Phone) =>
  layout(
    'Zunto on a phone',
    `<iframe src="/" title="Zunto" allow="camera; clipboard-write; publickey-credentials-get; publickey-credentials-create"></iframe>`,
    `<style>
  body { margin: 0; padding: 24px; max-width: none; display: flex; justify-content: center; }
  iframe { flex: none; width: ${width}px; height: ${height}px; border: 10px solid #1d2333; border-radius: 44px; background: #fff; }
</style>`,
  )
