import {useSyncExternalStore} from 'react'
import {motion} from '.'

/** Whether the person asked the system for less motion: then nothing bounces, drifts or rains. */
export const useLessMotion = () => useSyncExternalStore(motion.subscribe, motion.isReduced, motion.isReduced)
