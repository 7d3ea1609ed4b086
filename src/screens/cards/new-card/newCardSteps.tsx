/*
 * Builds the pages for replacing a member's digital or physical card, and decides which of them
 * follow a choice. The pages call choosePath themselves, and newCardSteps turns the chosen path,
 * plus what is known already, into the list to walk through. Every list begins with the type page,
 * and every physical one goes on to the reason page, so pages already passed keep their positions
 * when the path changes. Without a path the list is the digital one.
 */
import type {Step} from '@/components/form-flow/StepFlow'
import {RequestButton} from '@/components/RequestButton'
import {useOrder} from '@/components/orders/useOrder'
import {useTranslation} from '@/core/hooks/useTranslation'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {replace} from '@/routing/navigation'
import {requestNewDigitalCard} from '@/store/cards/actions'
import {CardTypeEnum, CardStatusEnum} from '@/store/cards/types'
import {useAppSelector} from '@/store/hooks'
import {getMemberById} from '@/store/members/selectors'
import {selectCardsByMemberIdAndType} from '@/store/physicalCards/selectors'
import {CardReplacementEnum} from '@/store/physicalCards/types'
import {cardOrder} from '../cardOrder'
import {LockMissingCard} from '../missing-card/LockMissingCard'
import {MissingDate} from '../missing-card/MissingDate'
import type {MissingCardData} from '../missing-card/types'
import {useFirstCardId, useMissingCardId} from '../missing-card/useMissingCardId'
import {OptionsCard} from '../OptionsCard'
import {StepCard} from '../StepCard'
import {PhysicalCardOrderReview} from './PhysicalCardOrderReview'
import type {NewCardStep, NewCardShared, ReplacementReason, RequestNewCardPath} from './types'

const CardTypeSelection = ({memberId, choosePath, goToNextPage}: NewCardStep) => {
  const {t} = useTranslation('physicalCard')
  const {PHYSICAL, DIGITAL} = CardTypeEnum
  // Only the number of physical cards matters here: with none there is nothing physical to
  // replace, and the digital option stands alone.
  const physicalCards = useAppSelector((state) => selectCardsByMemberIdAndType(state, memberId, PHYSICAL))
  // The path is set before the page is turned, because the path decides what the next page is.
  const option = (title: string, path: RequestNewCardPath) => ({
    title,
    onPress: () => {
      choosePath(path)
      goToNextPage()
    },
  })
  const digital = option(t('cardTypeSelectionScreen.digital'), {type: DIGITAL})
  // A physical path must carry a reason, so one is filled in for now. It doesn't matter which: the
  // page after this one is the reason page either way, and the choice made there replaces it.
  const physical = option(t('cardTypeSelectionScreen.physical'), {type: PHYSICAL, reason: 'LOST/STOLEN'})
  return (
    <OptionsCard
      svg="OrderPhysicalCard"
      title={t('cardTypeSelectionScreen.title')}
      options={physicalCards.length > 0 ? [physical, digital] : [digital]}
    />
  )
}

/** The digital card ends and a new one takes its place. */
const LockDigitalCard = ({memberId}: NewCardStep) => {
  const {t} = useTranslation('physicalCard')
  // An unknown member or one without a card gives an empty string, so that currentCardId is a
  // string in each case.
  const currentCardId = useAppSelector((state) => getMemberById(state, memberId)?.card) ?? ''
  // useOrder supplies the customer when the order is placed. The second argument is built from the
  // member alone, so a repeated attempt carries the same text: member 'noah' gives
  // 'noah-digital-card-request'.
  const request = useOrder(
    (customer) =>
      requestNewDigitalCard({memberId, currentCardId, customer}, `${memberId}-digital-card-request`),
    cardOrder,
  )
  return (
    <StepCard
      svg="PadlockLocked"
      title={t('lockCardScreen.title')}
      paragraphs={t('lockCardScreen.main', {returnObjects: true})}
    >
      <RequestButton
        label={t('lockCardScreen.cta')}
        request={request}
        onPress={() => void request.run()}
        onDone={() => replace('DigitalCardReplaceConfirmation')}
        onRefused={request.explain}
      />
    </StepCard>
  )
}

const PhysicalCardDamageAddress = ({memberId}: NewCardStep) => {
  // The active card is preferred, and the first card asked for without a status stands in for it.
  // Both hooks are called on each render, since a hook can't sit behind a condition. The choice
  // below uses ||, so an empty id falls through to the second one as well.
  const activeCardId = useFirstCardId(memberId, CardStatusEnum.ACTIVE)
  const firstCardId = useFirstCardId(memberId)
  return (
    <PhysicalCardOrderReview
      memberId={memberId}
      physicalCardId={activeCardId || firstCardId}
      replacementReason={CardReplacementEnum.DAMAGED}
      confirmation="PhysicalCardDamageConfirmation"
    />
  )
}

const PhysicalCardDamageInfo = ({goToNextPage}: NewCardStep) => {
  const {t} = useTranslation('physicalCard')
  return (
    <StepCard
      svg="OrderPhysicalCard"
      title={t('physicalCardDamagedInfoScreen.title')}
      paragraphs={[t('physicalCardDamagedInfoScreen.main')]}
    >
      <ZuntoButton label={t('physicalCardDamagedInfoScreen.cta')} onPress={goToNextPage} />
    </StepCard>
  )
}

/**
 * The whole step goes to useMissingCardId, not just the member's id. The hook is called within the
 * props, which is allowed because nothing before it can return early or skip it.
 */
const PhysicalCardLostOrStolenAddress = (step: NewCardStep) => (
  <PhysicalCardOrderReview
    memberId={step.memberId}
    physicalCardId={useMissingCardId(step)}
    replacementReason={CardReplacementEnum.LOST_STOLEN}
    confirmation="PhysicalCardLostOrStolenConfirmation"
  />
)

/**
 * Months count from zero in a Date, so 6 is July: the first of July 2021, at midnight local time.
 */
const EARLIEST = new Date(2021, 6, 1)

/**
 * Passes the step's own props on to MissingDate. The props written after the spread win over any
 * of the same name in the step.
 */
const PhysicalCardLostOrStolenDate = (step: NewCardStep) => {
  const {t} = useTranslation('physicalCard')
  return (
    <MissingDate
      {...step}
      earliest={EARLIEST}
      title={t('missingCardDateScreen.title')}
      placeholder={t('missingCardDateScreen.datepicker')}
      cta={t('missingCardDateScreen.cta')}
    />
  )
}

const PhysicalCardLostOrStolenInfo = (step: NewCardStep) => {
  // The first namespace is the default, so keys without a prefix are looked up in physicalCard,
  // and those from the other one need the 'components:' prefix.
  const {t} = useTranslation(['physicalCard', 'components'])
  return (
    <LockMissingCard
      {...step}
      title={t('components:physicalCardLock.title')}
      paragraphs={t('physicalCardLostorStolenInfoScreen.main', {returnObjects: true})}
      cta={t('components:physicalCardLock.cta')}
    />
  )
}

const PhysicalCardReason = ({choosePath, goToNextPage}: NewCardStep) => {
  const {t} = useTranslation('physicalCard')
  // Called while rendering, it returns the press handler for one reason. The handler overwrites
  // the reason filled in on the type page: after 'DAMAGED' the list is type, reason, damageInfo,
  // damageAddress, with this page still second.
  const choose = (reason: ReplacementReason) => () => {
    choosePath({type: 'PHYSICAL', reason})
    goToNextPage()
  }
  return (
    <OptionsCard
      svg="OrderPhysicalCard"
      title={t('physicalCardReasonSelectionScreen.title')}
      options={[
        {title: t('physicalCardReasonSelectionScreen.damaged'), onPress: choose('DAMAGED')},
        {title: t('physicalCardReasonSelectionScreen.lost'), onPress: choose('LOST/STOLEN')},
      ]}
    />
  )
}

type NewCardPage = Step<MissingCardData, NewCardShared>

/**
 * Gives each page of this flow the same two flags, so a page that needs others can't be made with
 * this helper as it is.
 */
const page = (stepName: string, component: NewCardPage['component']): NewCardPage => ({
  stepName,
  component,
  showPrimaryElement: true,
  showSecondaryElement: true,
})

/**
 * Made once for the module, so lists for different paths share the same page objects and
 * components.
 */
const pages = {
  type: page('Card type selection', CardTypeSelection),
  digital: page('Lock Digital Card', LockDigitalCard),
  reason: page('Physical Card Reason', PhysicalCardReason),
  damageInfo: page('Physical Card Damage Info', PhysicalCardDamageInfo),
  damageAddress: page('Physical Card Damage Address', PhysicalCardDamageAddress),
  lostInfo: page('Physical Card Lost or Stolen Info', PhysicalCardLostOrStolenInfo),
  lostDate: page('Physical Card Lost or Stolen Date', PhysicalCardLostOrStolenDate),
  lostAddress: page('Physical Card Lost or Stolen Address', PhysicalCardLostOrStolenAddress),
}

/**
 * What the caller can tell beforehand about a lost or stolen card. Each flag that is true takes
 * one page out of the path.
 */
interface Known {
  /** Nothing is left to lock. */
  isLocked: boolean
  /**
   * The date page is left out when this is true.
   */
  isDateSet: boolean
}

/** What is known already isn't asked for. */
const pagesAfter: Record<ReplacementReason, (known?: Known) => readonly NewCardPage[]> = {
  // Damage asks for neither a lock nor a date, so what is known is ignored. For a lost card that
  // is locked but has no date yet, the pages are lostDate and lostAddress; with nothing known,
  // lostInfo comes before them. The address page stays in both paths, since the order is placed
  // there.
  DAMAGED: () => [pages.damageInfo, pages.damageAddress],
  'LOST/STOLEN': (known) => [
    ...(known?.isLocked ? [] : [pages.lostInfo]),
    ...(known?.isDateSet ? [] : [pages.lostDate]),
    pages.lostAddress,
  ],
}

/** The pages of a path. */
export const newCardSteps = (path?: RequestNewCardPath, known?: Known): readonly NewCardPage[] =>
  path?.type === 'PHYSICAL'
    ? [pages.type, pages.reason, ...pagesAfter[path.reason](known)]
    : [pages.type, pages.digital]
