import {createPortal} from 'react-dom'
import {takeScreenshot} from './screenshots'
import {UNSEEN} from './unseen'

/** At the page's edge, above every modal, and not in the picture. */
export const ScreenshotButton = () =>
  createPortal(
    <button
      type="button"
      aria-label="Take a screenshot"
      title="Take a screenshot"
      onClick={() => void takeScreenshot()}
      // To the application around it, it isn't there.
      onPointerDown={(event) => event.stopPropagation()}
      {...{[UNSEEN]: ''}}
      style={{
        position: 'fixed',
        right: 0,
        top: '42%',
        zIndex: 10_000,
        width: 36,
        height: 44,
        padding: '0 0 0 4px',
        border: 'none',
        borderRadius: '22px 0 0 22px',
        background: 'rgba(0, 0, 0, 0.55)',
        cursor: 'pointer',
      }}
    >
      <svg width="22" height="22" viewBox="0 0 24 24" fill="none" stroke="#fff" strokeWidth="2">
        <path d="M4 7h4l1.5-2.5h5L16 7h4a1 1 0 0 1 1 1v10a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1V8a1 1 0 0 1 1-1z" />
        <circle cx="12" cy="13" r="3.5" />
      </svg>
    </button>,
    document.body,
  )
