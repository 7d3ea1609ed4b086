/*
 * Listens for screenshots while the mode asks for it and shows the report form in a window over
 * the application. An event stores the picture's address and opens the window through the shared
 * open flag; closing ends the report and lowers the flag. Unmounting goes through the same closing
 * step.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {Modal} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {useWindowBack} from '@/platform/backButton/useWindowBack'
import {feedbackReporter, type ScreenshotEvent} from '@/platform/feedbackReporter'
import {useOpenWindow} from '@/platform/windows'
import {ReportForm} from '../form/ReportForm'
import {useGlobalProps} from '../GlobalProps'
import {ScreenShot} from '../package/ScreenShot'
import {closeReport, openReport} from '../submission/openReport'
import {chooseTheme} from '../theme/theme'
import {ThemeProvider} from '../theme/ThemeProvider'
import {ModalHeader} from '../widgets'
import {Popover} from '../widgets/Popover'

/** A screenshot opens it. What it holds is made anew at each opening. */
export const FeedbackReporterModal = () => {
  const {
    mode,
    isModalOpen,
    setIsModalOpen,
    modalHeaderLeftState,
    modalProps = {},
    ...settings
  } = useGlobalProps()
  const [screenshot, setScreenshot] = useState('')
  const [opening, setOpening] = useState(0)
  const theme = chooseTheme(settings.theme)
  useOpenWindow(isModalOpen)

  // The listener is registered once per mode, yet an effect event lets it see the current open
  // flag and counter.
  const open = useEffectEvent(async ({code, uri}: ScreenshotEvent) => {
    // Events with another code are ignored and open nothing.
    if (code !== 200) return
    // A screenshot taken while the window is open just swaps the picture. The key stays the same,
    // so the modal isn't remounted.
    if (!isModalOpen) {
      await feedbackReporter.untilWindowIsFree()
      // The counter is the modal's key: going from 0 to 1 makes React build a new window with
      // fresh content.
      setOpening(opening + 1)
    }
    openReport()
    setScreenshot(uri)
    setIsModalOpen(true)
  })
  useEffect(() => {
    if (mode !== 'onScreenShot') return
    ScreenShot.startListener((event) => void open(event))
    return () => ScreenShot.stopListener()
  }, [mode])

  const close = () => {
    closeReport()
    setIsModalOpen(false)
  }
  const closeWithReporter = useEffectEvent(close)
  // The empty list makes this cleanup run at unmount alone; without it the shared flag could stay
  // true after the reporter is gone.
  useEffect(() => () => closeWithReporter(), [])

  // The remaining properties are spread last onto the window, so they override the defaults given
  // there, the closing handler included.
  const {header, ...windowProps} = modalProps
  return (
    <ThemeProvider value={theme}>
      <Modal
        // A browser draws a window above those that were made before it, such as the dialog in the picture.
        key={opening}
        visible={isModalOpen}
        animationType="slide"
        accessibilityLabel="Feedback"
        onRequestClose={useWindowBack(isModalOpen, close)}
        {...windowProps}
      >
        <Popover>
          <SafeAreaView style={{flex: 1, backgroundColor: theme.colors.brandPrimary}}>
            <ModalHeader
              left={modalHeaderLeftState}
              heading="Wanna talk about it?"
              right={{label: 'Close', onPress: close}}
              {...header}
            />
            <ReportForm screenshot={screenshot} handleClose={close} />
          </SafeAreaView>
        </Popover>
      </Modal>
    </ThemeProvider>
  )
}
