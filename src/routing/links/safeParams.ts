import type {HeaderParams} from '../headerParams'

/** The header runs and draws these, so they never come from outside. */
const headerParams: Record<keyof HeaderParams, true> = {
  headerTitle: true,
  showHeaderTitleContent: true,
  showWalletContent: true,
  showTitlePrimaryElement: true,
  titlePrimaryElementOnPress: true,
  showTitleSecondaryElement: true,
  titleSecondaryElementOnPress: true,
  titleSecondaryElementComponent: true,
  isHeld: true,
  showHeaderTitle: true,
  useTitleTransition: true,
  headerContainerStyle: true,
}

/** Leads away from an unfinished page without a question, which only our own ways may. */
const UNASKED = 'overrideOnBlur'

const isPlain = (value: unknown) => ['string', 'number', 'boolean'].includes(typeof value)

/** Whose account it is, the invitation or the sign-in says, and not whoever wrote the link. */
const toldByOthers: Record<string, string[]> = {
  ChildAcceptInvitationScreen: ['email', 'dateOfBirth'],
  ConfirmParentActivation: ['email'],
}

/** Texts, numbers and flags that a link gives to its screen. Anyone can write a link, of whichever kind. */
export const safeParams = (route: string, params: unknown) =>
  Object.fromEntries(
    Object.entries(typeof params === 'object' && params ? params : {}).filter(
      ([name, value]) =>
        isPlain(value) &&
        name !== UNASKED &&
        !Object.hasOwn(headerParams, name) &&
        !toldByOthers[route]?.includes(name),
    ),
  )
