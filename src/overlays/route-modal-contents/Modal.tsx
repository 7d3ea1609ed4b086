/*
 * Provides the building blocks from which route modals are laid out. They nest: Card puts a
 * scrolling design card into Blur, and Blur fills Base, which covers its parent from edge to edge.
 * CloseX stands apart and is placed over a corner.
 */
import {ScrollView, StyleSheet} from 'react-native'
import {Box, type BoxProps} from '@/design-system/components/Box'
import {Card as DesignCard, type CardProps} from '@/design-system/components/Card'
import {Svg} from '@/design-system/components/Svg'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'
import {Blur as PlatformBlur} from '@/platform/blur'
import {halo} from '../halo'

const Base = (props: BoxProps) => (
  <Box position="absolute" top={0} right={0} bottom={0} left={0} width="100%" flexGrow={1} {...props} />
)

/**
 * The props go to the inner Box and not to Base, so a caller styles the contents while the blurred
 * area keeps its full size.
 */
const Blur = (props: BoxProps) => (
  <Base>
    <PlatformBlur tint="light" amount={10} style={StyleSheet.absoluteFill}>
      <Box flexGrow={1} width="100%" borderTopWidth={1} borderColor="transparent" {...props} />
    </PlatformBlur>
  </Base>
)

/** In the middle of the screen; a card that is taller than the screen scrolls. */
const Card = ({children, ...props}: CardProps) => (
  <Blur flex={1}>
    <ScrollView contentContainerStyle={styles.middle} showsVerticalScrollIndicator={false}>
      <DesignCard shadow="xLarge" style={{boxShadow: halo}} {...props}>
        {children}
      </DesignCard>
    </ScrollView>
  </Blur>
)

/**
 * Children that a caller passes are dropped in favour of the icon. The other props come last and
 * can override the position and the label.
 */
const CloseX = ({children: _children, ...props}: TouchableBoxProps) => (
  <TouchableBox
    position="absolute"
    top={10}
    right={10}
    zIndex={10}
    accessibilityRole="button"
    accessibilityLabel="Close"
    {...props}
  >
    <Svg source="xIcon" width={48} height={48} />
  </TouchableBox>
)

/** Layout kit of the contents that route modals show. */
export const Modal = {Base, Blur, Card, CloseX}

/**
 * With flexGrow the content is at least as tall as the scroll view, which gives justifyContent
 * room to centre a short card, and it can still grow past that height.
 */
const styles = StyleSheet.create({middle: {flexGrow: 1, justifyContent: 'center', padding: 20}})
