/*
 * Finds a task's template by its payout id and shows it as a row with the recurring badge and a
 * fixed due text.
 */
import {getTaskIconNew} from '@/design-system/assets/images'
import {selectTaskTemplateFromTaskPayoutId} from '@/store/earn/selectors'
import {useAppSelector} from '@/store/hooks'
import {EarnItem} from './EarnItem'

interface NotCompletableTaskItemProps {
  taskPayoutId: string
  onPress?: () => void
}

/** A weekly task whose days had all passed when it was made. */
export const NotCompletableTaskItem = ({taskPayoutId, onPress}: NotCompletableTaskItemProps) => {
  // May be undefined; the row then has no title but keeps its due text.
  const template = useAppSelector((state) => selectTaskTemplateFromTaskPayoutId(state, taskPayoutId))
  return (
    <EarnItem
      icon={getTaskIconNew(template?.category)}
      topRightCornerIcon="recurringTaskIcon"
      title={template?.name}
      description="Due Next Week"
      onPress={onPress}
    />
  )
}
