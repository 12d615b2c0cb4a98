import { useCallback, useState } from 'react'
import { ProfileSheet } from '@/pages/bio/profile/ProfileSheet'
import type { TemplateStyle } from '@/types/template'
import type { BlockProps } from './blockProps'
import { EditProfile } from './EditProfile'
import { Info3 } from './Info3'
import { Info6 } from './Info6'
import { Info7 } from './Info7'

const PROFILES = { module3: Info3, module6: Info6, module7: Info7 }

/** The head of a page. */
export function Profile({ moduleName, ...page }: BlockProps & { moduleName: TemplateStyle }) {
  const Info = PROFILES[moduleName]
  const [isEditing, setIsEditing] = useState(false)
  const edit = useCallback(() => setIsEditing(true), [])
  return (
    <EditProfile.Provider value={edit}>
      <Info {...page} />
      <ProfileSheet
        id={`info${moduleName.slice(-1)}`}
        showSheet={isEditing}
        onShow={edit}
        onClose={() => setIsEditing(false)}
      />
    </EditProfile.Provider>
  )
}
