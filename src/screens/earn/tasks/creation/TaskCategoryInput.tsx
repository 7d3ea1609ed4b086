/*
 * Draws the task categories as a grid of tiles, two to a row, where a press both chooses and moves
 * on. There is no form and no submit button: the press handler adds the category to the gathered
 * data and opens the next step.
 */
import {getTaskIconNew} from '@/design-system/assets/images'
import {Box} from '@/design-system/components/Box'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {TaskCategories, TaskTypeDisplayValues} from './categories'
import type {TaskStepProps} from './types'

export const TaskCategoryInput = ({addToFormData, goToNextPage}: TaskStepProps) => (
  <Box flexDirection="row" flexWrap="wrap" p={10}>
    {TaskCategories.map((category) => (
      <Box key={category} width="50%" p={10}>
        <TouchableBox
          card
          p={15}
          // Room for a name of two lines, so that all are alike.
          minHeight={140}
          flexGrow={1}
          alignItems="center"
          justifyContent="center"
          onPress={() => {
            // Stored first, because the next step takes its icon, heading and placeholders from
            // the category.
            addToFormData({category})
            goToNextPage()
          }}
        >
          <Image source={getTaskIconNew(category)} width={60} height={60} />
          <Text variant="body1" textAlign="center" mt={10}>
            {TaskTypeDisplayValues[category]}
          </Text>
        </TouchableBox>
      </Box>
    ))}
  </Box>
)
