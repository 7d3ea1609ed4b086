/*
 * Gathers the story groups of the app into one list and sorts them by kind for the catalogue. The
 * groups are imported statically, so loading this module also loads the components that they draw.
 * `loadStories` derives the kinds from the list itself; there is no separate register of kinds to
 * keep in step. Nothing is cached or changed: a call builds new arrays around the same group
 * objects, so a group's `Frame` and stories reach the catalogue as they were declared.
 */
import {cardComponentStories} from '@/components/cards/cards.stories'
import {familyStories} from '@/components/family/family.stories'
import {fieldStories} from '@/components/fields/choices.stories'
import {listStoriesOfComponents} from '@/components/lists/lists.stories'
import {noticeCardStories} from '@/components/notice-cards/noticeCards.stories'
import {progressStories} from '@/components/progress/progress.stories'
import {swiperStories} from '@/components/swiper/ZuntoSwiper.stories'
import {addressFormStories} from '@/components/address-form/AddressForm.stories'
import {amountStories} from '@/components/amounts/ButtonAmounts.stories'
import {authWebViewModalStories} from '@/components/bank-sign-in/AuthWebViewModal.stories'
import {carouselHeaderStories} from '@/components/carousel-header/ChildrenCarouselHeader.stories'
import {datePickerStories} from '@/components/fields/ZuntoDatePicker.stories'
import {formFlowStories} from '@/components/form-flow/FormFlow.stories'
import {pinCodeInputStories, typedPinCodeStories} from '@/components/pin-code/PinCodeInput.stories'
import {dividerStories} from '@/onboarding-kit/atoms/Divider.stories'
import {inputStories} from '@/onboarding-kit/atoms/Input.stories'
import {linearGradientBoxStories} from '@/onboarding-kit/atoms/LinearGradientBox.stories'
import {listStories} from '@/onboarding-kit/atoms/List.stories'
import {passwordValidatorItemStories} from '@/onboarding-kit/atoms/PasswordValidatorItem.stories'
import {svgBoxStories} from '@/onboarding-kit/atoms/SvgBox.stories'
import {olderTextStories} from '@/onboarding-kit/atoms/Text.stories'
import {olderButtonStories} from '@/onboarding-kit/molecules/Button.stories'
import {checkboxStories} from '@/onboarding-kit/molecules/Checkbox.stories'
import {helpBubbleStories} from '@/onboarding-kit/molecules/HelpBubble.stories'
import {inputCodeStories} from '@/onboarding-kit/molecules/InputCode.stories'
import {linkStories} from '@/design-system/components/Link.stories'
import {modalCardStories} from '@/onboarding-kit/molecules/ModalCard.stories'
import {passwordValidatorStories} from '@/onboarding-kit/molecules/PasswordValidator.stories'
import {progressBarStories} from '@/onboarding-kit/molecules/ProgressBar.stories'
import {referralButtonStories} from '@/onboarding-kit/molecules/ReferralButton.stories'
import {textInputStories} from '@/onboarding-kit/molecules/TextInput.stories'
import {zuntoInputStories} from '@/onboarding-kit/organisms/ZuntoInput.stories'
import {baseColorStories} from '@/onboarding-kit/theme/colors.stories'
import {avatarStories} from '@/design-system/components/Avatar.stories'
import {buttonStories} from '@/design-system/components/Button.stories'
import {cardStories} from '@/design-system/components/Card.stories'
import {pillStories} from '@/design-system/components/Pill.stories'
import {selectStories} from '@/design-system/components/Select.stories'
import {spinnerStories} from '@/design-system/components/Spinner.stories'
import {svgStories} from '@/design-system/components/Svg.stories'
import {switchStories} from '@/design-system/components/Switch.stories'
import {textStories} from '@/design-system/components/Text.stories'
import {textBoxStories} from '@/design-system/components/TextBox.stories'
import {zuntoButtonStories} from '@/design-system/components/ZuntoButton.stories'
import {colourStories} from '@/design-system/theme/colour.stories'
import {reporterStories} from '@/feedback-reporter/reporter.stories'
import {confettiStories} from '@/components/confetti/Confetti.stories'
import {copyButtonStories} from '@/onboarding-kit/molecules/CopyButton.stories'
import {lottieStories} from '@/overlays/modal-contents/Lottie.stories'
import {progressStepperStories} from '@/components/progress-stepper/ProgressStepper.stories'
import type {StoryGroup} from './story'

/**
 * The order here is the order of the catalogue. A kind takes its place from the first group that
 * names it, and later groups of that kind join it there, in the order of this list. If three
 * groups had the kinds A, B, A, the result would be A with the first and third group, then B with
 * the second. A new stories file shows up once its group is imported above and added here; a group
 * that is listed twice would also appear twice under its kind.
 */
export const stories: readonly StoryGroup[] = [
  confettiStories,
  zuntoButtonStories,
  pinCodeInputStories,
  progressStepperStories,
  spinnerStories,
  avatarStories,
  buttonStories,
  cardStories,
  pillStories,
  selectStories,
  svgStories,
  switchStories,
  textStories,
  textBoxStories,
  colourStories,
  dividerStories,
  inputStories,
  linearGradientBoxStories,
  listStories,
  passwordValidatorItemStories,
  svgBoxStories,
  olderTextStories,
  olderButtonStories,
  helpBubbleStories,
  referralButtonStories,
  inputCodeStories,
  checkboxStories,
  copyButtonStories,
  linkStories,
  modalCardStories,
  passwordValidatorStories,
  progressBarStories,
  textInputStories,
  zuntoInputStories,
  baseColorStories,
  lottieStories,
  formFlowStories,
  amountStories,
  datePickerStories,
  typedPinCodeStories,
  addressFormStories,
  authWebViewModalStories,
  carouselHeaderStories,
  fieldStories,
  familyStories,
  noticeCardStories,
  progressStories,
  listStoriesOfComponents,
  cardComponentStories,
  swiperStories,
  reporterStories,
]

/**
 * One entry of the catalogue, with the groups that share a kind. Entries are made from kinds that
 * occur in `stories`, so an entry has at least one group, and an empty list of stories would give
 * no entries at all.
 */
export interface StoryKind {
  /**
   * Compared by strict equality, so two spellings that differ in a capital letter make two
   * entries. It is unique within one result, because the kinds pass through a `Set`, which also
   * keeps them in the order of their first appearance.
   */
  kind: string
  /**
   * Whole groups rather than a flat list of stories, since the `Frame` belongs to the group: two
   * groups of one kind may stand in different frames, and merging their stories would lose which
   * frame goes with which.
   */
  files: readonly StoryGroup[]
}

/** The stories by their kind. Files of one kind keep their own frames. */
export const loadStories = (): StoryKind[] =>
  [...new Set(stories.map(({kind}) => kind))].map((kind) => ({
    kind,
    files: stories.filter((file) => file.kind === kind),
  }))
