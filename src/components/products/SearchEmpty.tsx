import Annoyed from 'lucide-react-native/icons/annoyed'
import Coffee from 'lucide-react-native/icons/coffee'
import Gift from 'lucide-react-native/icons/gift'
import HeartCrack from 'lucide-react-native/icons/heart-crack'
import ScanSearch from 'lucide-react-native/icons/scan-search'
import SearchX from 'lucide-react-native/icons/search-x'
import Smile from 'lucide-react-native/icons/smile'
import { type ComponentProps, memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { QuotedText } from '@/components/waiting/QuotedText'
import { pt } from '@/core/look/pt'

type Lines = ComponentProps<typeof QuotedText>['lines']

const ALL_ADDED: Lines = ["SEEMS LIKE *YOU'VE*", '*ADDED* ALL THE', 'PRODUCTS YOU JUST', ['SEARCHED FOR.', Coffee]]

/** What each list says when nothing was found, and when all that was found is added already. */
const TEXTS = {
  Search: {
    none: ['*NOTHING* MATCHES', ['YOUR SEARCH.', SearchX], 'CHECK THE *SPELLING*', 'OR TRY *ANOTHER ONE.*'],
    done: ALL_ADDED,
  },
  AI: {
    none: ['*NO* RECOMMENDED', ['PRODUCTS.', Annoyed]],
    done: ["SEEMS LIKE *YOU'VE ADDED*", 'ALL THE PRODUCTS WE', ['RECOMMEND.', Coffee]],
  },
  Products: { none: [['*NO* PRODUCTS', Gift]], done: [['*NO* PRODUCTS', Smile]] },
  Saved: {
    none: [['*NO PRODUCTS* FOUND.', HeartCrack]],
    done: ["SEEMS LIKE *YOU'VE ADDED*", 'ALL THE PRODUCTS YOU', ['SAVED.', Coffee]],
  },
  VisualSearch: {
    none: [
      '*NO* RECOMMENDED',
      ['PRODUCTS.', ScanSearch],
      'PLEASE *PINPOINT*',
      '*SPECIFIC ITEMS* IN',
      'THE IMAGE AGAIN.',
    ],
    done: ALL_ADDED,
  },
  Convert: {
    none: ['*NO* RECOMMENDED', ['PRODUCTS.', Annoyed]],
    done: ['*ALL* THE RECOMMENDED', '*PRODUCTS* HAVE BEEN', '*ADDED* TO THIS POST.'],
  },
} satisfies Record<string, Record<'none' | 'done', Lines>>

interface SearchEmptyProps {
  emtyAddredss: keyof typeof TEXTS
  /** Whatever was found is added already. */
  done?: boolean
}

/** Stands in the place of a list of products that has none. */
export const SearchEmpty = memo(function SearchEmpty({ emtyAddredss, done }: SearchEmptyProps) {
  return (
    <View style={[styles.frame, emtyAddredss === 'Convert' && styles.section]}>
      <QuotedText lines={TEXTS[emtyAddredss][done ? 'done' : 'none']} />
    </View>
  )
})

const styles = StyleSheet.create({
  frame: { width: '100%', alignItems: 'center', paddingTop: pt(484) },
  section: { paddingTop: pt(170) },
})
