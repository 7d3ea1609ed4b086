import type {ComponentType} from 'react'
import {ActionsPanel} from './ActionsPanel'
import {KnobPanel, type KnobPanelProps} from './KnobPanel'

/** What stands below a story, from top to bottom. */
export const catalogueAddons: readonly ComponentType<KnobPanelProps>[] = [ActionsPanel, KnobPanel]
