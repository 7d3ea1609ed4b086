import {Text} from '@/design-system/components/Text'

/** The large title, in two lines, at the top of a page. */
export const PageTitle = ({children}: {children: string}) => (
  <Text fontFamily="black" fontSize={24} lineHeight={30} mb={20} accessibilityRole="header">
    {children}
  </Text>
)
