/*
 * Puts its children in a scroll view, with the terms folded away below them. Opening the terms
 * brings them into view in steps: the section reports that it is open, the content changes size,
 * and the page scrolls to the offset that the terms' box last reported.
 */
import {useRef, useState, type ReactNode} from 'react'
import {ScrollView} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/onboarding-kit/atoms/Text'
import {CollapsibleSectionAnimated} from '@/onboarding-kit/molecules/CollapsibleSectionAnimated'

/** A page with the programme's terms at its foot, which it scrolls to when they are opened. */
export const ReferralPage = ({children}: {children: ReactNode}) => {
  const {t} = useTranslation('referAFriend')
  const page = useRef<ScrollView>(null)
  const {bottom} = useSafeAreaInsets()
  // Offset of the terms within the scrolled content, 0 until the first layout. It is measured
  // again when the children above push the terms up or down.
  const [termsTop, setTermsTop] = useState(0)
  const [areTermsOpen, setTermsOpen] = useState(false)
  const title = (
    <Text fontSize={10} textDecoration="underline" weight="bold" opacity={0.6}>
      {t('termsAndConditions.title')}
    </Text>
  )
  return (
    <ScrollView
      ref={page}
      contentContainerStyle={{paddingBottom: bottom}}
      onContentSizeChange={() => {
        // Closing the terms changes the size too, and must not scroll.
        if (areTermsOpen) page.current?.scrollTo({y: termsTop, animated: true})
      }}
    >
      {children}
      <Box onLayout={({nativeEvent}) => setTermsTop(nativeEvent.layout.y)}>
        <CollapsibleSectionAnimated label={title} onChanged={setTermsOpen}>
          <Box px={30}>
            <Text fontSize={10} lineHeight={22} textAlign="center">
              {t('termsAndConditions.body')}
            </Text>
          </Box>
        </CollapsibleSectionAnimated>
      </Box>
    </ScrollView>
  )
}
