/*
 * Shows the name of the linked account and takes a long press, not a tap, as the wish to unlink;
 * the unlinking itself is left to the caller's handler.
 */
import {TouchableOpacity} from 'react-native'
import {Typography} from '../widgets'

interface AccountLinkingProps {
  username?: string
  onLongPress: () => void
}

/** The account that reports are sent from. */
export const AccountLinking = ({username, onLongPress}: AccountLinkingProps) => (
  <TouchableOpacity accessibilityRole="button" onLongPress={onLongPress} style={{paddingVertical: 12}}>
    <Typography variant="body2" mb={0}>
      Linked account: {username}
    </Typography>
    <Typography variant="caption" mb={0}>
      Press and hold to unlink it
    </Typography>
  </TouchableOpacity>
)
