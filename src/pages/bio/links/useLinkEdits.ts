import { bindLinkedDez } from '@/actions/bio/dez'
import { usePageEdits } from '@/pages/bio/usePageEdits'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { TemplateNode } from '@/types/template'
import { getLinkData, setLinkSwitch } from '@/utils/template/blockAccessors'
import { createLinkData } from './createLinkData'
import type { LinkForm } from './linkForm'
import { zoneOf } from './useLinkTimes'

/** What the Links sheet does to the page. */
export function useLinkEdits() {
  const dispatch = useAppDispatch()
  const { editPage } = usePageEdits()
  const zones = useAppSelector(state => state.link.timeZoneList)

  const changeLinks = (change: (links: TemplateNode[]) => TemplateNode[]) =>
    editPage((tree, style) => {
      const { linkGroup } = getLinkData(style, tree)
      if (linkGroup) linkGroup.props.children = change(linkGroup.props.children ?? [])
    })

  return {
    changeLinks,
    /** One that has gone meanwhile comes back at the end. */
    saveLink: (form: LinkForm) => {
      changeLinks(links => {
        const old = links.find(({ _vid }) => form.vid && _vid === form.vid)
        if (!old) return [...links, createLinkData({ ...form.link, timeZones: zoneOf(form, zones) })]
        old.props = form.link
        return links
      })
      void dispatch(bindLinkedDez(form.link.url ?? ''))
    },
    showLinks: (isOn: boolean) => editPage(tree => setLinkSwitch(tree, isOn)),
  }
}
