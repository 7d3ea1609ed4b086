/*
 * Draws amounts as one segmented bar, with a legend above it and the formatted total and caption
 * below. The track reports its width through onLayout; until then no segment is drawn. calcWidths
 * turns that width, the amounts and their total into one width per entry, and each Segment
 * animates towards the one it is given. Segments are keyed by all the amounts together, so new
 * amounts mount new segments that grow from zero, while a mere change of the bar's width lets the
 * mounted ones go on from where they are.
 */
import {DecimalConstants} from '@/core/DecimalConstants'
import {useEffect, useState} from 'react'
import {Animated, Easing, StyleSheet, View} from 'react-native'
import {formatAmountToCurrency} from '@/core/format/money'
import {Box} from '@/design-system/components/Box'
import {readAs} from '@/design-system/components/pictureRole'
import {Text} from '@/design-system/components/Text'
import {colors} from '@/design-system/theme/colors'
import {fontFaces} from '@/design-system/theme/fonts'
import {motion} from '@/platform/motion'
import {ARC_RADIUS, calcWidths, hasRoomFor, ITEM_HEIGHT, MIN_ITEM_WIDTH, type ChartEntry} from './calcWidths'

const WIDTH_ANIM_DURATION = 500
const OPACITY_ANIM_DURATION = 200

interface ProgressChartProps {
  /**
   * Labels serve as React keys in the legend and in the bar, so no two entries may share one.
   */
  values: readonly ChartEntry[]
  chartLabel: string
  isLoading?: boolean
}

interface SegmentProps {
  entry: ChartEntry
  width: number
  isFirst: boolean
  /**
   * Used as zIndex: three entries get 3, 2 and 1, so each round right end lies over the start of
   * its neighbour.
   */
  order: number
}

/** Grows to its width; its amount fades in when there is room for it. */
const Segment = ({entry, width, isFirst, order}: SegmentProps) => {
  // Held in state so that one Animated.Value lives as long as the segment; a fresh one per render
  // would start at zero again.
  const [length] = useState(() => new Animated.Value(0))
  const [opacity] = useState(() => new Animated.Value(0))
  const amount = formatAmountToCurrency(entry.amount.toFixed())
  // A later segment starts 16 pixels under its neighbour, so only the rest can show text: of 60
  // pixels 44 count, too few for the 46.4 that '$251.25' needs.
  const hasRoom = width > MIN_ITEM_WIDTH && hasRoomFor(amount, isFirst ? width : width - ARC_RADIUS)

  useEffect(() => {
    // The amount is mounted only when there is room, so full opacity here can't show a cut one.
    if (motion.isReduced()) {
      length.setValue(width)
      opacity.setValue(1)
      return
    }
    const fade = (toValue: number) =>
      Animated.timing(opacity, {toValue, duration: OPACITY_ANIM_DURATION, useNativeDriver: false})
    // In order: 200 ms to hide the amount, 500 ms to grow, 200 ms to show it. A layout width can't
    // run on the native driver.
    const growth = Animated.sequence([
      fade(0),
      Animated.timing(length, {
        toValue: width,
        duration: WIDTH_ANIM_DURATION,
        easing: Easing.ease,
        useNativeDriver: false,
      }),
      fade(hasRoom ? 1 : 0),
    ])
    growth.start()
    // Stopped before the next run, so that two sequences don't drive the same values.
    return () => growth.stop()
  }, [width, hasRoom, length, opacity])

  return (
    <Animated.View
      style={[
        styles.segment,
        isFirst ? null : styles.following,
        {width: length, zIndex: order, backgroundColor: entry.color ?? colors.grey},
      ]}
    >
      {hasRoom ? (
        <Animated.View style={{opacity}}>
          <Text style={styles.amount} numberOfLines={1}>
            {amount}
          </Text>
        </Animated.View>
      ) : null}
    </Animated.View>
  )
}

/** Several amounts as one bar, with their names above it and their sum below. */
export const ProgressChart = ({values, chartLabel, isLoading = false}: ProgressChartProps) => {
  const [barWidth, setBarWidth] = useState(0)
  // Hidden entries count here too, which leaves their part of the track grey: 10, 7.5 and a hidden
  // 12 make 29.5.
  const total = values.reduce((sum, {amount}) => sum.plus(amount), DecimalConstants.ZERO)
  const totalText = formatAmountToCurrency(total.toFixed())
  const {itemWidths, indexOfFirstWidthGreaterThan0} = calcWidths(values, total, barWidth)
  // Other amounts are another chart: all of it grows anew.
  const chart = values.map(({amount}) => amount.toFixed()).join(' ')

  return (
    <View>
      <Box flexDirection="row" flexWrap="wrap" mb={20}>
        {values.map((entry) =>
          entry.isLegendHidden ? null : (
            <Box
              key={entry.label}
              flexDirection="row"
              alignItems="center"
              mb={10}
              {...(isLoading
                ? null
                : readAs(`${entry.label}: ${formatAmountToCurrency(entry.amount.toFixed())}`))}
            >
              <Box width={32} height={16} borderRadius={8} backgroundColor={entry.color ?? colors.grey} />
              <Text fontFamily="regular" fontSize={10} lineHeight={15.6} pl={10} pr={20}>
                {entry.label}
              </Text>
            </Box>
          ),
        )}
      </Box>
      {isLoading ? (
        <>
          <View style={[styles.bar, styles.loading]} />
          <View style={styles.loadingTotal} />
        </>
      ) : (
        <>
          <View
            // A view of its own: one that is kept from the loading doesn't tell how wide it is.
            key="track"
            aria-hidden
            style={[styles.bar, styles.track]}
            onLayout={(event) => setBarWidth(event.nativeEvent.layout.width)}
          >
            {barWidth > 0
              ? values.map((entry, index) =>
                  entry.isLegendHidden || itemWidths[index] === 0 ? null : (
                    <Segment
                      key={`${chart} ${entry.label}`}
                      entry={entry}
                      width={itemWidths[index]}
                      isFirst={index === indexOfFirstWidthGreaterThan0}
                      order={values.length - index}
                    />
                  ),
                )
              : null}
          </View>
          <Text
            {...readAs(`${chartLabel}: ${totalText}`)}
            fontFamily="bold"
            fontSize={14}
            lineHeight={21}
            textAlign="right"
          >
            {totalText}
          </Text>
        </>
      )}
      <Text aria-hidden={!isLoading} fontFamily="regular" fontSize={10} lineHeight={15.6} textAlign="right">
        {chartLabel}
      </Text>
    </View>
  )
}

/**
 * The negative margin takes back the 16 pixels that calcWidths adds to each later segment, so
 * widths of 92.72 and 223.28 fill a track of 300 exactly.
 */
const styles = StyleSheet.create({
  bar: {width: '100%', height: ITEM_HEIGHT, borderRadius: ARC_RADIUS, marginBottom: 15},
  track: {flexDirection: 'row', overflow: 'hidden', backgroundColor: colors.grey},
  loading: {backgroundColor: colors.lightgrey},
  loadingTotal: {
    width: 100,
    height: 14,
    marginBottom: 7,
    borderRadius: 7,
    alignSelf: 'flex-end',
    backgroundColor: colors.lightgrey,
  },
  segment: {height: ITEM_HEIGHT, borderRadius: ARC_RADIUS, justifyContent: 'center'},
  following: {
    marginLeft: -ARC_RADIUS,
    // What lies under the neighbour's round end can't be read.
    paddingLeft: ARC_RADIUS,
    borderTopLeftRadius: 0,
    borderBottomLeftRadius: 0,
  },
  amount: {fontSize: 12, fontFamily: fontFaces.bold, textAlign: 'center'},
})
