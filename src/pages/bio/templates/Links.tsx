import { useState } from 'react'
import { LinkActionSheet } from '@/pages/bio/links/LinkActionSheet'
import type { TemplateNode } from '@/types/template'
import { getLinkSwitch } from '@/utils/template/blockAccessors'
import type { BlockProps } from './blockProps'
import { LinkButtons } from './LinkButtons'

/** The page's links, and the sheet that a press opens: it stays when the creator switches the links off there. */
export function Links(page: BlockProps) {
  const { moduleName, element } = page
  const [isEditing, setIsEditing] = useState(false)
  const [edited, setEdited] = useState<TemplateNode>()

  const edit = (link?: TemplateNode) => {
    setEdited(link)
    setIsEditing(true)
  }
  return (
    <>
      {getLinkSwitch(moduleName, element) && <LinkButtons {...page} onPress={edit} />}
      <LinkActionSheet
        id={`linkFromLink${moduleName?.slice(-1)}${edited ? 'edit' : 'add'}`}
        showSheet={isEditing}
        onClose={() => setIsEditing(false)}
        link={edited}
      />
    </>
  )
}
