import { StyleSheet, View } from 'react-native'
import { PlatformIcon } from '@/components/pictures/PlatformIcon'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { IconTile, IconTiles } from '@/pages/bio/editing/IconTile'
import { SheetHeading } from '@/pages/bio/editing/SheetHeading'
import { SortableNodes } from '@/pages/bio/editing/SortableNodes'
import { editedPage } from '@/store/editor'
import { useAppSelector } from '@/store/rootStore'
import type { TemplateNode } from '@/types/template'
import { getSoicalData } from '@/utils/template/blockAccessors'
import { SocialIcon } from './SocialIcon'
import { canAdd, SOCIAL_PLATFORMS } from './socialPlatforms'
import { useSocialEdits } from './useSocialEdits'

interface SocialListProps {
  onAdd: (platform: string) => void
  onOpen: (account: TemplateNode) => void
}

/** The page's accounts, and the platforms for further ones. */
export function SocialList({ onAdd, onOpen }: SocialListProps) {
  const { changeAccounts } = useSocialEdits()
  const page = useAppSelector(editedPage)
  const accounts: TemplateNode[] = getSoicalData(page?.parentId, page?.templateOptions).iconGroup?.props?.children ?? []
  const taken: string[] = accounts.map(({ props }) => props.icon)

  return (
    <View style={styles.list}>
      <SortableNodes
        nodes={accounts}
        textOf={({ props }) => props.url}
        iconOf={({ props }) => <SocialIcon account={props} />}
        maxHeight={pt(912)} // all eight
        question="Delete this social media platform?"
        onOpen={onOpen}
        onChange={changeAccounts}
      />
      <View style={styles.heading}>
        <SheetHeading title=" SELECT SOCIALS" desc=" Share your social media accounts with your audience." />
      </View>
      <IconTiles role="group">
        {Object.keys(SOCIAL_PLATFORMS).map(platform => {
          const isFree = canAdd(platform, taken)
          return (
            <IconTile
              key={platform}
              accessibilityLabel={`Add ${platform}`}
              disabled={!isFree}
              onPress={() => onAdd(platform)}
            >
              <PlatformIcon name={platform} size={pt(42)} color={isFree ? COLORS.weightBlack : COLORS.gary4} />
            </IconTile>
          )
        })}
      </IconTiles>
    </View>
  )
}

const styles = StyleSheet.create({
  list: { flexShrink: 1, paddingHorizontal: pt(32) },
  heading: { marginVertical: pt(24) },
})
