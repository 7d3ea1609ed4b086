import {Box} from '@/design-system/components/Box'
import {Svg} from '@/design-system/components/Svg'

/** The logo with its padlock; `lockOffset` is how far the lock hangs below its place. */
export const SignInHeaderLogo = ({lockOffset}: {lockOffset: number}) => (
  <Box flexDirection="row" mb={10} aria-hidden>
    <Box flex={2}>
      {/* Its lettering, which has some air around it, stands flush with what follows. */}
      <Svg source="ZuntoLogoVertical" width={150} height={150} ml={-11} />
    </Box>
    <Box flex={1} />
    <Box flex={1} justifyContent="flex-end" alignItems="flex-end">
      <Box
        width="100%"
        height={80}
        style={{transform: [{translateX: 5}, {translateY: lockOffset}, {rotate: '15deg'}]}}
      >
        <Svg source="LoginLock" width="100%" height={80} />
      </Box>
    </Box>
  </Box>
)
