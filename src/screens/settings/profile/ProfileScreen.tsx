/*
 * Shows the member's picture, names, nickname and mailing address, and leads to the screens where
 * the last two are changed. What it shows is read from the store, so an edit made elsewhere
 * appears here once the store has it. ProfileItem draws the rows, and ProfilePicturePicker links
 * the picture view to the profile update and speaks the result.
 */
import type {ReactNode} from 'react'
import {ScrollView} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Card} from '@/design-system/components/Card'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'
import {navigate} from '@/routing/navigation'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {say} from '@/platform/speech'
import {selectCurrentUsersMailingAddress} from '@/store/addresses/selectors'
import type {Address} from '@/store/addresses/types'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {
  selectUpdateMemberProfileErrorAction,
  selectUpdateMemberProfileLoading,
} from '@/store/members/requestSelectors'
import {getMembers} from '@/store/members/actions'
import {currentUserState, isCurrentUserChild} from '@/store/members/selectors'
import {updateMemberProfile} from '@/store/profile/updateProfile'
import {useFreshWhenSeen} from '@/store/requests/useFreshWhenSeen'
import {useNewFailure} from '@/store/requests/useNewFailure'
import {ProfilePictureView} from './ProfilePictureView'

/**
 * The children serve values of several lines, such as the address; value is for a single one.
 */
interface ProfileItemProps extends Omit<TouchableBoxProps, 'children'> {
  name: string
  /**
   * An empty value leaves the row with its name alone, so a nickname row can still be pressed to
   * add one.
   */
  value?: string | null
  /** It leads to where the value is changed. */
  touchable?: boolean
  children?: ReactNode
}

/** One line of what is known about a member. */
const ProfileItem = ({name, value, touchable = false, onPress, children, ...row}: ProfileItemProps) => (
  <TouchableBox
    accessibilityRole={touchable ? 'button' : 'text'}
    disabled={!touchable}
    onPress={onPress}
    flexDirection="row"
    alignItems="center"
    py={15}
    borderTopWidth={1}
    borderColor="black20"
    {...row}
  >
    <Box flex={1}>
      <Text variant="body1" opacity={0.6}>
        {name}
      </Text>
      {value ? <Text variant="body1-bold">{value}</Text> : null}
      {children}
    </Box>
    {touchable ? <Svg source="ChevronRight" width={24} height={24} /> : null}
  </TouchableBox>
)

const ProfilePicturePicker = () => {
  const dispatch = useAppDispatch()
  const {openModal} = useModalSlot()
  // The result is awaited so that only a success is spoken. A path says "changed", no path says
  // "deleted".
  const change = async (path?: string) => {
    // No path becomes an explicit null, the form in which a removal is sent.
    const {ok} = await dispatch(updateMemberProfile({profileImagePath: path ?? null}))
    if (ok) say(`Profile picture ${path ? 'changed' : 'deleted'}`)
  }

  return (
    <ProfilePictureView
      member={useAppSelector(currentUserState)}
      isLoading={useAppSelector(selectUpdateMemberProfileLoading)}
      hasError={!!useNewFailure(selectUpdateMemberProfileErrorAction)}
      openModal={openModal}
      onPictureSelect={(path) => void change(path)}
    />
  )
}

/**
 * Gives the address as it is written on an envelope, always in three lines. A primary line "A"
 * with a secondary "B" makes "A, B"; without the second it is "A", with no comma left over.
 */
const linesOf = ({primaryAddress, secondaryAddress, city, provinceState, postalCode}: Address) => [
  secondaryAddress ? `${primaryAddress}, ${secondaryAddress}` : primaryAddress,
  `${city}, ${provinceState}`,
  postalCode,
]

/** Who one is to the family, and where one's post goes. */
export const ProfileScreen = () => {
  // Until the member is known, the names are empty strings, so neither row shows "undefined".
  const {firstName = '', lastName = '', nickName} = useAppSelector(currentUserState) ?? {}
  // Children don't get the address row, even when an address is there. For others it also stays
  // away until there is an address, so this screen offers no way to add a first one.
  const isChild = useAppSelector(isCurrentUserChild)
  const address = useAppSelector(selectCurrentUsersMailingAddress)
  // Asks for the members under the "family" key, which keeps the rows above from resting on old
  // data.
  useFreshWhenSeen(['family'], getMembers)

  return (
    <ScrollView contentContainerStyle={{padding: 20}}>
      <Card>
        <ProfilePicturePicker />
        <ProfileItem name="First Name" value={firstName} borderTopWidth={0} />
        <ProfileItem name="Last Name" value={lastName} />
        <ProfileItem
          name="Nickname (optional)"
          value={nickName}
          touchable
          onPress={() => navigate('NicknameEdit')}
        />
        {address && !isChild ? (
          <ProfileItem name="Mailing Address" touchable onPress={() => navigate('MailingAddressEdit')}>
            {[`${firstName} ${lastName}`, ...linesOf(address)].map((line, place) => (
              <Text key={place} variant="body1-bold">
                {line}
              </Text>
            ))}
          </ProfileItem>
        ) : null}
      </Card>
    </ScrollView>
  )
}
