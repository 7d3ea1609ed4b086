import {ScrollView} from 'react-native'
import type {ReportFile} from '../ReportFile'
import {ImagePicker} from './ImagePicker'
import type {PickedFiles} from './MainPreview'
import {COLUMN} from './sizes'

/** Pictures and videos of the phone's gallery. Each thumbnail opens it again. */
export const ImageAttachments = ({files, setFiles}: PickedFiles) => {
  const add = (picked: readonly ReportFile[]) =>
    setFiles((present) => [
      ...present,
      ...picked.filter(({filename}) => !present.some((file) => file.filename === filename)),
    ])
  const slots = files.length > 0 ? files : [undefined]
  return (
    <ScrollView nestedScrollEnabled style={{...COLUMN, flexGrow: 0}}>
      {slots.map((file, index) => (
        <ImagePicker key={index} previewFile={file} onChange={add} />
      ))}
    </ScrollView>
  )
}
