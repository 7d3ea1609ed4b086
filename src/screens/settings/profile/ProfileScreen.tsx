import {ScrollView} from 'react-native'
import {Card} from '@/design-system/components/Card'
import {Text} from '@/design-system/components/Text'
import {navigate} from '@/navigation/navigation'
import {selectCurrentUsersMailingAddress} from '@/store/addresses/selectors'
import type {Address} from '@/store/addresses/types'
import {useAppSelector} from '@/store/hooks'
import {currentUserState, isCurrentUserChild} from '@/store/members/selectors'
import {ProfileItem} from './ProfileItem'
import {ProfilePicturePicker} from './ProfilePicturePicker'

const linesOf = ({primaryAddress, secondaryAddress, city, provinceState, postalCode}: Address) => [
  secondaryAddress ? `${primaryAddress}, ${secondaryAddress}` : primaryAddress,
  `${city}, ${provinceState}`,
  postalCode,
]

/** Who one is to the family, and where one's post goes. */
export const ProfileScreen = () => {
  const {firstName = '', lastName = '', nickName} = useAppSelector(currentUserState) ?? {}
  const isChild = useAppSelector(isCurrentUserChild)
  const address = useAppSelector(selectCurrentUsersMailingAddress)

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
