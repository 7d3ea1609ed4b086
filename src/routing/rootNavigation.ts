import {goBack, navigate, restart} from './navigation'
import {navigationRef} from './navigationRef'
import type {RouteStep} from './routes'

/** The container's own steps, for code that is no screen. They do nothing while no container is mounted. */
export const rootNavigation = {
  pop: goBack,
  popToTop: restart,
  navigate,
  reset: (state: {index: number; routes: RouteStep[]}) => {
    if (navigationRef.isReady()) navigationRef.reset(state)
  },
}
