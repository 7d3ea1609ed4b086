/*
 * Lets a person drag and pinch a photo behind a round window and hands the resulting frame to
 * onChoose. Touches become points measured from the circle's middle in its widths, followFingers
 * makes the next frame from the former and the present points, and that frame sets the image's
 * size and offset. Because the frame is relative to the circle, a caller can cut the photo without
 * knowing the window's size.
 */
import {useRef, useState} from 'react'
import {
  Image,
  Pressable,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
  type GestureResponderEvent,
} from 'react-native'
import {followFingers, shownSize, type CropFrame, type Point} from './cropFrame'
import {StatusBar} from '../statusBar'
import type {Photo} from './askForFrame'

interface CropScreenProps {
  photo: Photo
  onChoose: (frame: CropFrame) => void
  onCancel: () => void
}

const MARGIN = 24

const Choice = ({label, onPress}: {label: string; onPress: () => void}) => (
  <Pressable role="button" hitSlop={12} onPress={onPress}>
    <Text allowFontScaling={false} style={styles.choice}>
      {label}
    </Text>
  </Pressable>
)

/** The photo behind a round window, as it will be seen. */
export const CropScreen = ({photo, onChoose, onCancel}: CropScreenProps) => {
  const {width, height} = useWindowDimensions()
  const [frame, setFrame] = useState<CropFrame>({x: 0, y: 0, zoom: 1})
  // The touches of the last move. A ref, since remembering them must not draw anything by itself.
  const fingers = useRef<Point[]>([])
  // A window of 390 by 844 gives a circle of 390 - 48 = 342.
  const circle = Math.min(width, height) - 2 * MARGIN
  const shown = shownSize(photo, frame.zoom)
  // The border of the ring around the circle is as thick as the window's longer side, so the ring
  // reaches past the corners in either orientation.
  const shade = Math.max(width, height)

  const follow = ({nativeEvent: {touches}}: GestureResponderEvent) => {
    const before = fingers.current
    // The circle lies in the window's middle, so that is where points are measured from. With a
    // width of 390 and a circle of 342, a touch at 366 gives (366 - 195) / 342 = 0.5, the circle's
    // right edge. Further fingers than two are ignored.
    const after = touches
      .slice(0, 2)
      .map(({pageX, pageY}) => ({x: (pageX - width / 2) / circle, y: (pageY - height / 2) / circle}))
    fingers.current = after
    // A finger that comes or goes moves nothing.
    if (before.length === after.length) setFrame((now) => followFingers(photo, now, before, after))
  }

  return (
    <View style={styles.screen} accessibilityViewIsModal>
      <StatusBar icons="light" />
      <View
        style={styles.middle}
        onStartShouldSetResponder={() => true}
        onResponderGrant={() => {
          // Forgets where the last gesture ended. The first move then only records the fingers,
          // and the picture doesn't jump to them.
          fingers.current = []
        }}
        onResponderMove={follow}
      >
        <Image
          source={{uri: photo.uri}}
          accessibilityLabel="Your picture"
          style={{
            width: shown.width * circle,
            height: shown.height * circle,
            transform: [{translateX: frame.x * circle}, {translateY: frame.y * circle}],
          }}
        />
        <View
          pointerEvents="none"
          style={[
            styles.shade,
            {
              width: circle + 2 * shade,
              height: circle + 2 * shade,
              borderRadius: circle + shade,
              borderWidth: shade,
            },
          ]}
        />
      </View>
      <Text allowFontScaling={false} role="heading" style={styles.title}>
        Move and zoom
      </Text>
      <View style={styles.choices}>
        <Choice label="Cancel" onPress={onCancel} />
        <Choice label="Choose" onPress={() => onChoose(frame)} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {...StyleSheet.absoluteFill, backgroundColor: 'black', overflow: 'hidden'},
  middle: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
  shade: {position: 'absolute', borderColor: 'rgba(0, 0, 0, 0.6)'},
  title: {position: 'absolute', top: 70, width: '100%', textAlign: 'center', color: 'white', fontSize: 17},
  choices: {
    position: 'absolute',
    bottom: 50,
    left: MARGIN,
    right: MARGIN,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  choice: {color: 'white', fontSize: 17, fontWeight: '700'},
})
