/*
 * Lays an announcement over a gradient that fills the whole card behind it. The button needs a
 * label and the cross needs an action, so an owner that passes neither gets a plain card. No state
 * is kept here: pressing the cross only calls the owner's action, and the owner has to stop
 * rendering the card.
 */
import {Platform, StyleSheet} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Button} from '@/design-system/components/Button'
import {Card, type CardProps} from '@/design-system/components/Card'
import {Svg} from '@/design-system/components/Svg'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {theme} from '@/design-system/theme/theme'
import {Gradient} from '@/platform/gradient'
import {layoutAnimation} from '@/platform/layoutAnimation'

interface GradientAnnouncementCardProps extends CardProps {
  /**
   * This alone decides whether the button is drawn; an onPress without a label has no effect.
   */
  ctaButtonLabel?: string
  ctaButtonOnPress?: () => void
  closeButtonAction?: () => void
}

/** News at the top of the home screen. */
export const GradientAnnouncementCard = ({
  children,
  ctaButtonLabel,
  ctaButtonOnPress,
  closeButtonAction,
  ...card
}: GradientAnnouncementCardProps) => (
  <Card p={0} overflow="hidden" {...card}>
    <Gradient
      colors={[theme.colors.zuntoGreen, theme.colors.zuntoBlue]}
      start={{x: 0, y: 0}}
      end={{x: 0.3, y: 1}}
      style={StyleSheet.absoluteFill}
    />
    <Box p={30}>
      {children}
      {ctaButtonLabel ? (
        <Button mt={20} backgroundColor="black" onPress={ctaButtonOnPress}>
          {ctaButtonLabel}
        </Button>
      ) : null}
    </Box>
    {closeButtonAction ? (
      <TouchableBox
        position="absolute"
        top={0}
        right={0}
        accessibilityLabel="Tap to dismiss message"
        // A browser knows no buttons of pictures.
        accessibilityRole={Platform.OS === 'web' ? 'button' : 'imagebutton'}
        onPress={() => {
          // Comes before the action, so that the layout change which the action sets off is the
          // one that gets animated.
          layoutAnimation.animateNext()
          closeButtonAction()
        }}
      >
        <Svg source="xIconLarge" width={48} height={48} />
      </TouchableBox>
    ) : null}
  </Card>
)
