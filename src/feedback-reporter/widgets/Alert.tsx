/*
 * Shows a message on a strip whose colour comes from the variant, lightened by lvl2, with a
 * spinner while something loads. The danger variant also switches the role to 'alert' and the text
 * to brandPrimary, because it stands on brandDanger instead of a surface colour. The caller's
 * props follow the default role, and style follows the strip's own, so both can be overridden.
 */
import {useLayoutEffect} from 'react'
import {ActivityIndicator, View, type ViewProps} from 'react-native'
import {layoutAnimation} from '@/platform/layoutAnimation'
import {lighten} from '../theme/lighten'
import type {ColorRole} from '../theme/theme'
import {useTheme} from '../theme/ThemeProvider'
import {Typography} from './Typography'

interface AlertProps extends ViewProps {
  alert: string
  variant?: ColorRole
  isLoading?: boolean
}

export const Alert = ({alert, variant = 'brandPrimary', isLoading = false, style, ...strip}: AlertProps) => {
  const {colors} = useTheme()
  // Runs on mount and whenever isLoading flips, not when only the text changes.
  useLayoutEffect(() => layoutAnimation.animateNext(), [isLoading])
  return (
    <View
      role={variant === 'brandDanger' ? 'alert' : 'status'}
      {...strip}
      style={[
        {
          flexDirection: 'row',
          justifyContent: 'center',
          alignItems: 'flex-start',
          margin: 8,
          paddingVertical: 6,
          paddingHorizontal: 16,
          borderRadius: 4,
          backgroundColor: lighten(colors.lightenLevels.lvl2, colors[variant]),
        },
        style,
      ]}
    >
      {isLoading && (
        <ActivityIndicator
          aria-label="Loading"
          color={colors.brandSecondary}
          style={{paddingVertical: 10, paddingHorizontal: 8}}
        />
      )}
      <Typography
        variant="subtitle2"
        color={variant === 'brandDanger' ? 'brandPrimary' : 'brandSecondary'}
        textAlign="center"
        my={2}
        style={{flexShrink: 1}}
      >
        {alert}
      </Typography>
    </View>
  )
}
