import {createContext, useContext, type ReactElement, type ReactNode} from 'react'
import type {ModalProps, ViewProps} from 'react-native'
import type {ThemeSetting} from './theme/theme'
import type {ModalHeaderProps} from './widgets/ModalHeader'

export interface LinkedAccount {
  /** In lower case. */
  username: string
  token: string
}

/** The accounts that this device's tester has linked. */
export interface AuthState {
  jira?: LinkedAccount
}

export interface JIRASetting {
  /** With its scheme, and without "/" at the end. */
  domain: string
  /** Used where no linked account has one. */
  username?: string
  token?: string
  projectField?: {defaultValue: string}
  issueTypeField?: {defaultValue: string}
  /** Which items the section shows, and in which order. */
  order?: readonly string[]
}

export interface SlackSetting {
  botToken: string
  order?: readonly string[]
}

export type DevNotes = string | (() => string | Promise<string>)

export interface IFeedbackReporterProps {
  children: ReactElement
  /** With any other than "onScreenShot", which is the default, nothing opens the report. */
  mode?: string
  /** Touches leave no breadcrumbs. */
  disableBreadrumbs?: boolean
  containerViewProps?: ViewProps
  theme?: ThemeSetting
  modalProps?: ModalProps & {header?: Partial<ModalHeaderProps>}
  jira?: JIRASetting
  slack?: SlackSetting
  devNotes?: DevNotes
  additionalInformation?: (values: Record<string, unknown>) => ReactNode
  /** Lets testers add pictures and videos. */
  extraSource?: 'image-picker'
}

export interface HeaderButton {
  label: string
  onPress: () => void
}

export interface IGlobalProps extends Omit<IFeedbackReporterProps, 'children' | 'mode'> {
  mode: string
  isModalOpen: boolean
  setIsModalOpen: (isOpen: boolean) => void
  authState: AuthState
  /** Lays the given accounts over the present ones. */
  setAuthState: (part: AuthState) => void
  modalHeaderLeftState?: HeaderButton
  setModalHeaderLeftState: (button?: HeaderButton) => void
}

/** Stands around the report while the reporter is on. */
export const GlobalProps = createContext<IGlobalProps | undefined>(undefined)

export const useGlobalProps = () => {
  const props = useContext(GlobalProps)
  if (!props) throw new Error('A part of the report stands outside the feedback reporter')
  return props
}
