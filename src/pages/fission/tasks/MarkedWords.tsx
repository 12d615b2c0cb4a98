import { type StyleProp, Text, type TextStyle } from 'react-native'
import { placed } from '@/pages/fission/placed'

interface MarkedWordsProps {
  text?: string
  style: StyleProp<TextStyle>
  /** Of each word that stands between <b> and </b>. */
  boldStyle: StyleProp<TextStyle>
}

const MARKED = /^ ?<b>.*<\/b>\.?$/

export const MarkedWords = ({ text = '', style, boldStyle }: MarkedWordsProps) => (
  <Text style={style}>
    {placed(text.split(/(?= )/)).map(({ key, item: word }) =>
      MARKED.test(word) ? (
        <Text key={key} style={boldStyle}>
          {word.replace('<b>', '').replace('</b>', '')}
        </Text>
      ) : (
        word
      ),
    )}
  </Text>
)
