/*
 * Explains how withdrawn money arrives and what the security answer is for, in a modal with two
 * bullets and a note.
 */
import {BulletList} from '@/components/lists/markedLists'
import {images} from '@/design-system/assets/images'
import {Text} from '@/design-system/components/Text'
import {InformationModal} from '@/overlays/modal-contents/InformationModal'

/**
 * Built once outside the component; the keys tell the two elements of the array apart for React.
 */
const items = [
  <Text key="email" variant="body1-book">
    You'll receive an <Text fontStyle="italic">Interac</Text> e-Transfer to the email address registered with
    your Zunto account.
  </Text>,
  <Text key="answer" variant="body1-book">
    Copy the security answer and use it to accept your withdrawn funds.
  </Text>,
]

/**
 * The handler goes to the Close button unchanged, so the caller decides what else happens on
 * closing.
 */
export const HowItWorksModal = ({onPress}: {onPress: () => void}) => (
  <InformationModal
    imageSource={images.withdrawLarge}
    title="How it Works"
    body={
      <>
        <BulletList name="howWithdrawFundsWorks" items={items} />
        <Text variant="body1-book" mt={20}>
          Note: You won’t need your security answer if you have autodeposit setup.
        </Text>
      </>
    }
    button={{label: 'Close', onPress}}
  />
)
