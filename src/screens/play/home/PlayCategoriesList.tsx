import type {ReactElement} from 'react'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import type {PlayCategory} from '@/store/play/types'
import {PlayCategoryTile} from './PlayCategoryTile'

interface Props {
  playCategories: readonly PlayCategory[]
  /** Where the child's next trivia is. */
  nextCategory?: PlayCategory
  childMemberId: string
}

/** Two tiles to a line. */
const TileRow = ({children}: {children: ReactElement[]}) => (
  <Box flexDirection="row" flexWrap="wrap">
    {children.map((tile) => (
      <Box key={tile.key} flexGrow={1} flexBasis="40%" maxWidth="45%" m={10}>
        {tile}
      </Box>
    ))}
  </Box>
)

export const PlayCategoriesList = ({playCategories, nextCategory, childMemberId}: Props) => (
  <>
    <Text variant="hero" fontSize={14} textAlign="center" m={15} accessibilityRole="header">
      ALL TOPICS
    </Text>
    <TileRow>
      {playCategories.map((category) => (
        <PlayCategoryTile
          key={category.categoryId}
          playCategory={category}
          isNext={category.categoryId === nextCategory?.categoryId}
          childMemberId={childMemberId}
        />
      ))}
    </TileRow>
  </>
)
