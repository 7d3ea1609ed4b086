/*
 * Lists the files of a report with a checkbox for sending and a button for previewing. The list
 * belongs to the caller: a press derives a new array from the latest one through the setter, and
 * the result comes back as a prop.
 */
import type {Dispatch, SetStateAction} from 'react'
import {TouchableOpacity, View} from 'react-native'
import {CheckboxRow} from '../controls/CheckboxRow'
import type {ReportFile} from '../ReportFile'
import {CollapsibleView, Typography} from '../widgets'

interface AttachmentsProps {
  allFilesToUpload: readonly ReportFile[]
  setFilesToUpload: Dispatch<SetStateAction<readonly ReportFile[]>>
}

/** Which files leave the device, and which of them have a tab among the previews. */
export const Attachments = ({allFilesToUpload, setFilesToUpload}: AttachmentsProps) => {
  // Files are told apart by `filename`, which must therefore be unique in the list. The updater
  // works on the latest list, so two quick presses do not undo each other.
  const change = (changed: ReportFile, part: Partial<ReportFile>) =>
    setFilesToUpload((files) =>
      files.map((file) => (file.filename === changed.filename ? {...file, ...part} : file)),
    )
  // Of three files with one exempt, the heading counts 2.
  const sent = allFilesToUpload.filter(({exempt}) => !exempt).length
  return (
    <CollapsibleView label={`Attachments (${sent})`}>
      {allFilesToUpload.map((file) => {
        // `preview` is a date, the moment of the press, and undefined closes the preview again.
        // Hiding a preview leaves `exempt` alone, so the file is still sent.
        const {filename, friendlyName = filename, exempt, preview} = file
        return (
          <View
            key={filename}
            style={{flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16, gap: 8}}
          >
            <CheckboxRow
              label={friendlyName}
              isChecked={!exempt}
              onPress={() => change(file, {exempt: !exempt})}
              style={{flexShrink: 1, paddingVertical: 8}}
            />
            <TouchableOpacity
              accessibilityRole="button"
              aria-label={`${preview ? 'Hide' : 'Preview'} ${friendlyName}`}
              onPress={() => change(file, {preview: preview ? undefined : new Date()})}
              style={{justifyContent: 'center'}}
            >
              <Typography variant="caption" mb={0} style={{textDecorationLine: 'underline'}}>
                {preview ? 'Hide' : 'Preview'}
              </Typography>
            </TouchableOpacity>
          </View>
        )
      })}
    </CollapsibleView>
  )
}
