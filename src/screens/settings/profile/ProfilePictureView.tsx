/*
 * Shows the member's picture and offers to replace or delete it. A press asks for photo access and
 * opens a sheet; the choice made there is kept locally, so it shows at once, and is also reported
 * to the parent, which does the saving. The parent answers through isLoading and hasError, and a
 * new error clears the local choice. Each step that follows the sheet first checks that nobody has
 * signed out since the press.
 */
import {useState, useEffect} from 'react'
import {Platform, StyleSheet} from 'react-native'
import {defaultPictureOf, storedPicture} from '@/components/family/memberPictures'
import {usePhotoLibraryPermission} from '@/core/permissions/usePhotoLibraryPermission'
import {lottieAnimations} from '@/design-system/assets/lottieAnimations'
import {Avatar} from '@/design-system/components/Avatar'
import {Box} from '@/design-system/components/Box'
import {Image} from '@/design-system/components/Image'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import type {ModalSlot} from '@/overlays/modal-slot/ModalContext'
import {showActionSheet} from '@/platform/actionSheet'
import {files} from '@/platform/files'
import {layoutAnimation} from '@/platform/layoutAnimation'
import {links} from '@/platform/links'
import {LottiePlayer} from '@/platform/lottie'
import {countSignOuts} from '@/store/http/tokens'
import type {Member} from '@/store/members/types'

const photosRefused = {
  name: 'Photos permission requested',
  component: (
    <ErrorModal
      animatedViewSource={lottieAnimations.brokenZ}
      title="Access Required"
      body="Please give Zunto permission to access your photos. The app will restart after you grant access."
      button={{label: 'Go to Settings', onPress: () => void links.openSettings()}}
    />
  ),
}

/** A local picture; null: none; undefined: the member's own. */
type Choice = string | null | undefined

/** The picture that shows: what was chosen here, until the screen is opened again. */
const usePictureChoice = (member: Member | undefined, hasError: boolean) => {
  const [choice, choose] = useState<Choice>()
  const [hadError, setHadError] = useState(false)
  // State is set during rendering here, which React allows when a condition ends it: hadError
  // catches up with hasError, so the branch runs once for each change and not in a loop.
  if (hasError !== hadError) {
    setHadError(hasError)
    if (hasError) choose(null)
  }

  // The stored picture counts only while nothing was chosen. After a deletion choice is null, so
  // stored and own are undefined, the default picture shows and isOwn is false, although the
  // member may still carry a profileImgKey.
  const stored =
    choice === undefined && member?.profileImgKey ? storedPicture(member.profileImgKey) : undefined
  const own = choice ? {uri: choice} : stored
  return {source: own ?? defaultPictureOf(member), isOwn: own !== undefined, choose}
}

interface ProfilePictureViewProps {
  member?: Member
  isLoading: boolean
  hasError: boolean
  openModal: ModalSlot['openModal']
  /** Without a path the picture is removed. */
  onPictureSelect: (path?: string) => void
}

/** The member's picture, and the ways to change it. */
export const ProfilePictureView = ({
  member,
  isLoading,
  hasError,
  openModal,
  onPictureSelect,
}: ProfilePictureViewProps) => {
  const {request: askForPhotos} = usePhotoLibraryPermission()
  const {source, isOwn, choose} = usePictureChoice(member, hasError)
  useEffect(() => layoutAnimation.animateNext(), [isLoading])

  const select = (path?: string) => {
    // Undefined has to become null here, since an undefined choice would bring the stored picture
    // back.
    choose(path ?? null)
    onPictureSelect(path)
  }

  const openSheet = async () => {
    // A phone's own sheet and picker outlast the session, and would change the next member's picture.
    const signOutsBefore = countSignOuts()
    // Wraps a step so that the count is compared when the step runs, not when it is wrapped. If
    // the count was 2 at the press and is 3 by then, nothing happens.
    const ifStillHere = (goOn: () => void) => () => {
      if (countSignOuts() === signOutsBefore) goOn()
    }
    // Closing the picker without a photo does nothing. A picker that fails leads to the modal
    // about access, and this is where a refusal is dealt with, as the answer to the question
    // itself isn't read.
    const pick = () =>
      void files.pickPhoto().then(
        (photo) => photo && ifStillHere(() => select(photo.uri))(),
        ifStillHere(() => openModal(photosRefused)),
      )

    // Asked on every platform, but only Android waits for it; elsewhere the sheet opens while the
    // question may still be pending.
    const answer = askForPhotos()
    // The question for access would take the choices' place there.
    if (Platform.OS === 'android') await answer
    // Delete is offered only while the picture shown is the member's own or one just chosen, as a
    // default picture can't be removed.
    showActionSheet('Profile picture', [
      {text: 'Cancel', style: 'cancel'},
      {text: 'Select Profile Picture', onPress: ifStillHere(pick)},
      ...(isOwn
        ? [
            {
              text: 'Delete Profile Picture',
              style: 'destructive' as const,
              onPress: ifStillHere(() => select()),
            },
          ]
        : []),
    ])
  }

  return (
    <Box alignSelf="center" width={100} height={100} mb={10}>
      <TouchableBox
        accessibilityLabel="Profile picture"
        disabled={isLoading}
        onPress={() => void openSheet()}
      >
        <Avatar source={source} size={100} />
        {isLoading ? (
          <Box style={styles.busy} backgroundColor="grey70">
            <LottiePlayer source={lottieAnimations.spinner} autoPlay loop style={styles.spinner} />
          </Box>
        ) : null}
      </TouchableBox>
      <TouchableBox
        accessibilityLabel="Change picture"
        hitSlop={8}
        onPress={() => void openSheet()}
        style={styles.badge}
      >
        <Image source="cameraIcon" width={29} height={29} />
      </TouchableBox>
    </Box>
  )
}

const styles = StyleSheet.create({
  busy: {
    ...StyleSheet.absoluteFill,
    borderRadius: 50,
    alignItems: 'center',
    justifyContent: 'center',
  },
  spinner: {width: 50, height: 50},
  badge: {position: 'absolute', right: 0, bottom: 0},
})
