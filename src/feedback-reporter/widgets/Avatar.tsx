/*
 * Draws a round picture, or the first letter of the username where there is no uri.
 */
import {Image, View, type ViewProps} from 'react-native'
import {useTheme} from '../theme/ThemeProvider'
import {Typography} from './Typography'

/**
 * The union makes the compiler ask for a username when there is no uri.
 */
type AvatarProps = ViewProps & {size?: number} & (
    {uri: string; username?: string} | {uri?: undefined; username: string}
  )

/**
 * Spreading the username splits it by code point, which keeps an emoji's surrogate pair whole. At
 * size 60, radius and letter are 30 each.
 */
export const Avatar = ({size = 60, username = '', uri, style, ...circle}: AvatarProps) => (
  <View
    {...circle}
    style={[
      {
        width: size,
        height: size,
        borderRadius: size / 2,
        backgroundColor: useTheme().colors.maleColor,
        overflow: 'hidden',
        alignItems: 'center',
        justifyContent: 'center',
      },
      style,
    ]}
  >
    {uri ? (
      <Image source={{uri}} accessibilityLabel={username} style={{width: size, height: size}} />
    ) : (
      <Typography color="brandPrimary" fontSize={size / 2} lineHeight={size} m={0}>
        {[...username][0]?.toUpperCase()}
      </Typography>
    )}
  </View>
)
