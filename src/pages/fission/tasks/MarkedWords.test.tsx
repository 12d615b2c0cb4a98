import { render, screen } from '@testing-library/react-native'
import { MarkedWords } from './MarkedWords'

const BOLD = { fontWeight: '600' } as const

test.each([
  ['<b>Earn</b> it now', 'Earn it now', ['Earn']],
  ['Earn <b>$10</b> now', 'Earn $10 now', [' $10']],
  ['It is <b>yours</b>.', 'It is yours.', [' yours.']],
  ['Earn <b>$10 now</b>', 'Earn <b>$10 now</b>', []],
  [undefined, '', []],
])('of %j, each marked word is bold by itself', (text, shown, bold) => {
  render(<MarkedWords text={text} style={{}} boldStyle={BOLD} />)
  expect(screen.root).toHaveTextContent(shown)
  expect(
    screen.root.findAllByProps({ style: BOLD }, { deep: false }).map(({ props }) => [props.children].flat().join('')),
  ).toEqual(bold)
})
