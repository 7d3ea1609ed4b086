/*
 * Shows a child's invite code and copies it to the clipboard. The code comes from the member in
 * the store and fills a read-only field of four places, above instructions that name the child.
 * The same value goes to the clipboard, and the outcome switches the button's content.
 */
import {useState} from 'react'
import {ScrollView} from '@/components/containers'
import {PinCodeInput} from '@/components/pin-code/PinCodeInput'
import {nickNameOrFirstName} from '@/core/format/names'
import {Box} from '@/design-system/components/Box'
import {Button} from '@/design-system/components/Button'
import {Card} from '@/design-system/components/Card'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {useScreenParams} from '@/routing/screen'
import {clipboard} from '@/platform/clipboard'
import {useAppSelector} from '@/store/hooks'
import {getMemberById} from '@/store/members/selectors'

/** The code with which an invited child gets in without the mailed link. */
export const InvitationCode = () => {
  const {childMemberId} = useScreenParams('InvitationCode')
  const child = useAppSelector((state) => getMemberById(state, childMemberId))
  // Never set back to false, so the confirmation stays until the screen unmounts; another press
  // still copies.
  const [isCopied, setCopied] = useState(false)
  const code = child?.inviteCode

  const copy = async () => {
    // Without a code the check stops before the clipboard is touched. The confirmation waits for
    // setText to resolve to a truthy result, so a copy that reports false leaves the button at
    // 'Copy'.
    if (code && (await clipboard.setText(code))) setCopied(true)
  }

  return (
    <ScrollView>
      <Card alignItems="center">
        <PinCodeInput readonly length={4} value={code} />
        <Text variant="body1-book" textAlign="center" mt={30}>
          After downloading the Zunto app <Text variant="body1-bold">{nickNameOrFirstName(child)}</Text> can
          select <Text variant="body1-bold">Child Sign Up</Text> and use this code to open their account.
        </Text>
        <Button mt={20} width="100%" onPress={() => void copy()}>
          {isCopied ? (
            <Box flexDirection="row" alignItems="center" justifyContent="center" gap={8}>
              <Text variant="body1" color="white">
                Copied to clipboard
              </Text>
              <Svg source="CheckMark" />
            </Box>
          ) : (
            'Copy'
          )}
        </Button>
      </Card>
    </ScrollView>
  )
}
