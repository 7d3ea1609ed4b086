/*
 * Shows one screenshot in a frame, or several in a list that is swiped sideways or turned with
 * numbered buttons. All sizes come from the window's size, read once when the module loads. In the
 * gallery the page number is shared state: the buttons set it, scrolling sets it again from the
 * offset, and it decides which buttons are drawn.
 */
import {useRef, useState} from 'react'
import {FlatList, Image, Platform, TouchableOpacity, View, type ImageProps} from 'react-native'
import {metrics, windowSize} from '../theme/metrics'
import {useTheme} from '../theme/ThemeProvider'
import {Typography} from './Typography'

const FRAME = {
  width: metrics.screenShotPreview * windowSize.width,
  height: metrics.screenShotPreview * windowSize.height,
}
/**
 * The margin is taken off on both sides: a frame 200 wide with a margin of 10 leaves a picture 180
 * wide.
 */
const IMAGE = {width: FRAME.width - 2 * metrics.margin, height: FRAME.height - 2 * metrics.margin}
/**
 * One step of the gallery. The list's item layout and the page number worked out from scrolling
 * both rely on each item being exactly this wide.
 */
const PAGE = {width: windowSize.width - 2 * metrics.margin, height: IMAGE.height}

/** A page on a desk has another shape than the place of its picture. */
const resizeMode = Platform.OS === 'web' ? 'contain' : 'stretch'

type PictureProps = Omit<ImageProps, 'source'> & {uri: string}

/**
 * The caller's props come before the source, so they can change the label or the resize mode but
 * not the picture.
 */
const Picture = ({uri, style, ...image}: PictureProps) => (
  <Image
    accessibilityLabel="Screenshot"
    resizeMode={resizeMode}
    {...image}
    source={{uri}}
    style={[
      {
        ...IMAGE,
        alignSelf: 'center',
        borderRadius: 4,
        borderWidth: 0.5,
        borderColor: useTheme().colors.brandSecondary,
      },
      style,
    ]}
  />
)

const PageButton = ({
  page,
  side,
  onPress,
}: {
  /**
   * The page the button leads to, which is also the number it shows.
   */
  page: number
  side: 'left' | 'right'
  onPress: (page: number) => void
}) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label={`Page ${page}`}
    onPress={() => onPress(page)}
    style={{
      position: 'absolute',
      zIndex: 1,
      [side]: 0,
      paddingTop: 4,
      paddingHorizontal: 16,
      borderRadius: 4,
      backgroundColor: useTheme().colors.brandSecondary,
    }}
  >
    <Typography variant="button" color="brandPrimary">
      {page}
    </Typography>
  </TouchableOpacity>
)

const Gallery = ({uris, ...image}: Omit<PictureProps, 'uri'> & {uris: readonly string[]}) => {
  // Counts from 1. With pages 300 wide, an offset of 460 gives 1.53, which rounds to 2, so page 3
  // is current.
  const [page, setPage] = useState(1)
  const list = useRef<FlatList<string>>(null)
  // Pages count from 1 and list items from 0, so page 3 scrolls to index 2. The list can jump to
  // an item it hasn't drawn yet because getItemLayout works out the offset.
  const open = (next: number) => {
    list.current?.scrollToIndex({index: next - 1})
    setPage(next)
  }
  return (
    <View style={{...PAGE, alignSelf: 'center', justifyContent: 'center'}}>
      {page > 1 && <PageButton side="left" page={page - 1} onPress={open} />}
      <FlatList
        ref={list}
        tabIndex={0}
        horizontal
        pagingEnabled
        removeClippedSubviews
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({nativeEvent}) => setPage(Math.round(nativeEvent.contentOffset.x / PAGE.width) + 1)}
        data={uris}
        keyExtractor={(_uri, index) => String(index)}
        getItemLayout={(_data, index) => ({length: PAGE.width, offset: PAGE.width * index, index})}
        renderItem={({item}) => (
          <View style={PAGE}>
            <Picture {...image} uri={item} />
          </View>
        )}
      />
      {page < uris.length && <PageButton side="right" page={page + 1} onPress={open} />}
    </View>
  )
}

/** One picture, or several to page through. */
export const ScreenshotPreview = ({
  uri,
  ...image
}: Omit<PictureProps, 'uri'> & {uri: string | readonly string[]}) => {
  // A list goes to the gallery even with one entry or none; neither button is drawn then.
  if (typeof uri !== 'string') return <Gallery {...image} uris={uri} />
  return (
    <View style={{...FRAME, alignSelf: 'center'}}>
      <Picture {...image} uri={uri} />
    </View>
  )
}
