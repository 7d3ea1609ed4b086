import {useEffect, useEffectEvent, useRef} from 'react'
import {ScrollView, View} from 'react-native'
import {useNavigation} from '../modal/useNavigation'
import type {ReportFile} from '../ReportFile'
import {metrics} from '../theme/metrics'
import {Tab} from '../widgets'
import {FilePreview} from './FilePreview'
import {MainPreview, type PickedFiles} from './MainPreview'

/** So long does a new tab take to be laid out. */
const SETTLING = 300

/** The screenshot, and a tab for each file that the tester wants to look at. */
export const Preview = ({
  allFilesToUpload,
  ...picked
}: PickedFiles & {allFilesToUpload: readonly ReportFile[]}) => {
  const shown = allFilesToUpload
    .filter(({preview}) => preview)
    .sort((one, other) => Number(one.preview) - Number(other.preview))
  const {Navigation, pageNumber, setPageNumber} = useNavigation({
    data: [
      {component: () => <MainPreview {...picked} />},
      ...shown.map((file) => ({component: () => <FilePreview file={file} />})),
    ],
  })

  const tabs = useRef<ScrollView>(null)
  const showLast = useEffectEvent(() => {
    setPageNumber(shown.length)
    tabs.current?.scrollToEnd()
  })
  useEffect(() => {
    const timer = setTimeout(() => showLast(), SETTLING)
    return () => clearTimeout(timer)
  }, [shown.length])

  return (
    <>
      {shown.length > 0 && (
        <ScrollView
          ref={tabs}
          horizontal
          role="tablist"
          showsHorizontalScrollIndicator={false}
          style={{marginLeft: metrics.margin, flexGrow: 0}}
        >
          {['Preview', ...shown.map(({filename}) => filename)].map((label, index) => (
            <Tab
              key={label}
              label={label}
              isSelected={index === pageNumber}
              onPress={() => setPageNumber(index)}
            />
          ))}
        </ScrollView>
      )}
      <View style={{height: metrics.margin / 2}} />
      {Navigation}
    </>
  )
}
