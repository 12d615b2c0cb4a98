import Link from 'lucide-react-native/icons/link-2'
import Type from 'lucide-react-native/icons/type'
import type { ComponentProps } from 'react'
import { EntryField } from '@/pages/bio/editing/EntryField'
import { latinDigits } from '@/utils/latinDigits'
import { getLinkUrl } from './getLinkUrl'
import type { LinkFormProps, LinkText } from './linkForm'

interface Field extends Omit<ComponentProps<typeof EntryField>, 'onSubmit'> {
  /** What the link gets of the typed text. */
  read?: (text: string) => string
}

const address: Field = { source: Link, keyboardType: 'email-address', read: getLinkUrl }

const FIELDS: Record<LinkText, Field> = {
  title: {
    title: 'LINK NAME',
    placeholder: 'Enter link name',
    source: Type,
    findFault: text => (text.length > 272 ? 'You can enter up 272 characters.' : ''),
  },
  url: { ...address, title: 'LINK URL', placeholder: 'Enter Link URL' },
  leapUrl: { ...address, title: 'REDIRECTION LINK URL', placeholder: 'Enter your redirection link URL' },
  lockPassword: {
    title: 'LINK PASSWORD',
    placeholder: 'Enter 6-digit code',
    keyboardType: 'numeric',
    read: latinDigits,
    findFault: (text, isHandedIn) =>
      (isHandedIn ? /^(\d{6})?$/ : /^\d{0,6}$/).test(latinDigits(text)) ? '' : 'Activate the lock with a 6-digit code.',
  },
}

/** Writes one text of a link. */
export function LinkEntry({ form, show }: LinkFormProps) {
  const { writing = 'title', link } = form
  const { read = text => text, ...field } = FIELDS[writing]
  return (
    <EntryField
      {...field}
      value={link[writing]}
      onSubmit={text =>
        show({
          writing: undefined,
          link: { ...link, [writing]: read(text) },
          isRefused: form.isRefused && writing !== 'title' && writing !== 'url',
        })
      }
    />
  )
}
