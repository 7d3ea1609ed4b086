/*
 * Shows the live camera as a modal dialog and draws the outline over it. Sizes arrive in two
 * steps: the stage is measured first, which lets the camera mount, and the camera then reports the
 * size of its own picture, from which the final layout is worked out. Only then does useCapture
 * get a layout and begin to watch. The screen ends through onEnd, with a result from useCapture,
 * or with none from the cancel or back button.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {colors} from '@/design-system/theme/colors'
import {moveFocusInto, returnFocus} from '@/overlays/focus/moveFocus'
import {LiveRegion} from '@/design-system/components/LiveRegion'
import {backButton} from '@/platform/backButton'
import {Camera, type Size} from '@/platform/camera'
import type {Captured, Target} from '@/platform/camera/captureScreen'
import {StatusBar} from '@/platform/statusBar'
import {layOut} from './layout'
import {Outline} from './Outline'
import {useCapture} from './useCapture'

export interface CaptureScreenProps {
  target: Target
  /**
   * Handed to the camera alone. A glance or a picture that fails inside useCapture is swallowed
   * there and tried again after 200 ms.
   */
  onFailure: (reason: unknown) => void
  /** Without a result the person has backed out. */
  onEnd: (result?: Captured) => void
}

/** The live camera with the outline that a document or a face belongs into. */
export const CaptureScreen = ({target, onFailure, onEnd}: CaptureScreenProps) => {
  const {t} = useTranslation('capture')
  const {top, bottom} = useSafeAreaInsets()
  const dialog = useRef<View>(null)
  const [stage, setStage] = useState<Size>()
  const [shown, setShown] = useState<Size>()
  // Until the camera has opened, the stage stands in for the picture's size, because Camera can't
  // mount without a layout. On a stage of 375 by 812 with a picture of 1080 by 1920, a licence
  // gets an outline 343 wide (375 less 16 on either side) and about 544 high.
  const layout = stage && layOut(target, stage, shown ?? stage)
  const {camera, progress, isByHand, press, readBarcode} = useCapture({
    target,
    layout: shown && layout,
    onEnd,
  })

  useEffect(() => {
    moveFocusInto(dialog.current)
    return returnFocus
  }, [])

  // Reads the latest onEnd, so the back button is subscribed to once per mount, even if the parent
  // passes a new function on every render.
  const cancel = useEffectEvent(() => onEnd())
  useEffect(
    () =>
      backButton.subscribe(() => {
        cancel()
        return true
      }),
    [],
  )

  const isPressable = !!shown && progress !== 'done'
  // Past searching, the progress value itself is the translation key, so a new value needs words
  // under the same name.
  const words = progress === 'searching' ? t(`instruction.${target}`) : t(progress)
  return (
    <View
      ref={dialog}
      role="dialog"
      aria-modal
      aria-label={t(`title.${target}`)}
      tabIndex={-1}
      style={[styles.screen, {paddingTop: top, paddingBottom: bottom}]}
    >
      <StatusBar isHidden icons="light" />
      <View
        style={styles.stage}
        onLayout={({
          nativeEvent: {
            layout: {width, height},
          },
        }) => setStage({width, height})}
      >
        {layout && (
          <View style={[styles.picture, layout.picture]}>
            <Camera
              ref={camera}
              facing={target === 'face' ? 'front' : 'back'}
              onOpen={setShown}
              onFailure={onFailure}
              onBarcode={target === 'licenceBack' ? readBarcode : undefined}
            />
          </View>
        )}
        {layout && shown && (
          <Outline layout={layout} isRound={target === 'face'} progress={progress}>
            <LiveRegion announcement={words} style={layout.isTurned ? styles.wordsInside : styles.words}>
              <Text variant="body0" color="white" textAlign="center">
                {words}
              </Text>
            </LiveRegion>
          </Outline>
        )}
      </View>
      <View style={styles.buttons}>
        <TouchableBox style={styles.cancel} onPress={() => onEnd()}>
          <Text variant="body0" color="white">
            {t('cancel')}
          </Text>
        </TouchableBox>
        {isByHand && (
          <TouchableBox
            accessibilityLabel={t('capture')}
            disabled={!isPressable}
            style={[styles.shutter, !isPressable && styles.resting]}
            onPress={press}
          >
            <View style={styles.knob} />
          </TouchableBox>
        )}
      </View>
    </View>
  )
}

/**
 * The bar below the stage is 72 + 40 = 112 high with or without the button, so the outline doesn't
 * jump when the button appears for a licenceBack after 15 seconds.
 */
const SHUTTER = 72

const styles = StyleSheet.create({
  screen: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    overflow: 'hidden',
    backgroundColor: '#14161a',
  },
  stage: {flex: 1, overflow: 'hidden', alignItems: 'center', justifyContent: 'center'},
  picture: {position: 'absolute'},
  words: {position: 'absolute', bottom: '100%', left: 0, right: 0, marginBottom: 20},
  wordsInside: {
    position: 'absolute',
    top: 16,
    alignSelf: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: 'rgba(20, 22, 26, 0.88)',
  },
  buttons: {height: SHUTTER + 40, alignItems: 'center', justifyContent: 'center'},
  cancel: {position: 'absolute', left: 16, padding: 12},
  shutter: {
    width: SHUTTER,
    height: SHUTTER,
    borderRadius: SHUTTER / 2,
    borderWidth: 4,
    borderColor: colors.white,
    padding: 4,
  },
  resting: {opacity: 0.4},
  knob: {flex: 1, borderRadius: SHUTTER / 2, backgroundColor: colors.white},
})
