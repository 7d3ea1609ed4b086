/*
 * Puts a date wheel into a sheet with Cancel and Confirm. Turning the wheel only changes the state
 * kept here; the caller hears of a day when Confirm is pressed. Cancel, a press on the backdrop
 * and the system's own request to close all end in `onCancel`.
 */
import DateTimePicker from '@react-native-community/datetimepicker'
import moment from 'moment'
import {useState} from 'react'
import {Modal, Pressable, StyleSheet, Text, View} from 'react-native'
import {useOpenWindow} from '../windows'
import type {DatePickerProps} from './types'

/** iOS has a date wheel but no dialog around it. */
export function IosSheet({
  date,
  minimumDate,
  maximumDate,
  isDark = false,
  onConfirm,
  onCancel,
}: DatePickerProps) {
  // `date` is just the starting value: a later change of that prop doesn't move the wheel while
  // the sheet is mounted. The value may carry a time of day, which Confirm cuts off, so 18:30 on 9
  // July is handed on as midnight of 9 July.
  const [picked, setPicked] = useState(date)
  useOpenWindow(true)
  const color = isDark ? 'white' : 'black'
  return (
    <Modal transparent animationType="slide" onRequestClose={onCancel}>
      <Pressable style={styles.backdrop} onPress={onCancel} accessibilityLabel="Cancel" />
      <View style={[styles.sheet, {backgroundColor: isDark ? '#242424' : 'white'}]}>
        <View style={styles.buttons}>
          <Pressable role="button" hitSlop={12} onPress={onCancel}>
            <Text allowFontScaling={false} style={{color, fontSize: 17}}>
              Cancel
            </Text>
          </Pressable>
          <Pressable
            role="button"
            hitSlop={12}
            onPress={() => onConfirm(moment(picked).startOf('day').toDate())}
          >
            <Text allowFontScaling={false} style={{color, fontSize: 17, fontWeight: '700'}}>
              Confirm
            </Text>
          </Pressable>
        </View>
        <DateTimePicker
          mode="date"
          display="spinner"
          themeVariant={isDark ? 'dark' : 'light'}
          value={picked}
          minimumDate={minimumDate}
          maximumDate={maximumDate}
          onValueChange={(_event, changed) => setPicked(changed)}
        />
      </View>
    </Modal>
  )
}

/**
 * The backdrop takes all the height that the sheet leaves, which is what holds the sheet at the
 * bottom.
 */
const styles = StyleSheet.create({
  backdrop: {flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.4)'},
  sheet: {paddingBottom: 34, borderTopLeftRadius: 14, borderTopRightRadius: 14},
  buttons: {flexDirection: 'row', justifyContent: 'space-between', padding: 20},
})
