/*
 * Holds the ready-made themes as plain data, in the web values that the page's tree uses.
 * `ThemesPart` draws a tile for each and applies it through `applyTheme`.
 */
import { COLORS } from '@/core/look/styles'
import type { Theme } from './pageStyle'

/**
 * The keys are shown to the creator and sent with the tracked click, so renaming one changes both.
 * None of the themes sets `opacity`, hence the default of 0.5 holds for all four.
 */
export const THEMES: Record<'Linen' | 'Gray' | 'Laurel' | 'Marble', Theme> = {
  Linen: {
    headingFont: 'Times New Roman',
    ink: COLORS.black2,
    ground: '#E7D8CD',
    button: {
      borderRadius: '0px',
      backgroundColor: COLORS.white,
      borderWidth: '0.5px',
      borderColor: COLORS.black2,
    },
  },
  Gray: {
    headingFont: 'Futura',
    ink: COLORS.black2,
    ground: '#ADADAD',
    button: { borderRadius: '0px', backgroundColor: '#D4D4D4', borderWidth: '0.5px', borderColor: COLORS.black2 },
  },
  Laurel: {
    headingFont: 'Futura',
    ink: COLORS.black2,
    ground: '#ABA594',
    button: { borderRadius: '0px', backgroundColor: '#ECE8DF', borderWidth: '0px' },
  },
  Marble: {
    headingFont: 'Times New Roman',
    ink: COLORS.black4,
    ground: COLORS.white,
    button: { borderRadius: '25px', backgroundColor: COLORS.gary2, borderWidth: '0.5px', borderColor: '#26362E' },
  },
}
