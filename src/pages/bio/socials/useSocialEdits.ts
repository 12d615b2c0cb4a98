import { usePageEdits } from '@/pages/bio/usePageEdits'
import type { TemplateNode } from '@/types/template'
import { getSoicalData } from '@/utils/template/blockAccessors'
import { createComponent } from '@/utils/template/nodeIds'
import type { SocialFields, SocialForm } from './socialForm'

const MESSAGE_TYPE = 'type.googleapis.com/quorvelin.kelpa.v1.bio.TemplateData.SocialAccount'

const createAccount = (account: SocialFields) =>
  createComponent({ moduleName: 'SocialItem', props: { ...account, '@type': MESSAGE_TYPE } })

/** What the Socials sheet does to the page. */
export function useSocialEdits() {
  const { editPage } = usePageEdits()
  const changeAccounts = (change: (accounts: TemplateNode[]) => TemplateNode[]) =>
    editPage((tree, style) => {
      const { iconGroup } = getSoicalData(style, tree)
      if (iconGroup) iconGroup.props.children = change(iconGroup.props.children ?? [])
    })

  return {
    changeAccounts,
    /** One that has gone meanwhile comes back at the end. */
    saveAccount: ({ vid, account }: SocialForm) =>
      changeAccounts(accounts => {
        const old = accounts.find(({ _vid }) => vid && _vid === vid)
        if (!old) return [...accounts, createAccount(account)]
        old.props = account
        return accounts
      }),
  }
}
