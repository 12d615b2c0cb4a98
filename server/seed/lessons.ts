/*
 * Holds the built-in lessons as plain data: text for the pages, plus a colour and a piece from
 * which the pictures are drawn. No picture files are kept here, so a new lesson only needs names
 * that the drawing code knows.
 */
import type { Id } from '@/types/common'
import type { Piece } from '../pictures/products'
import type { ColourName } from '../pictures/svg'

/** A lesson of the bootcamp; its pictures are drawn from this. */
export interface Lesson {
  /**
   * Has to differ from lesson to lesson; the seeded ones count up from 'lesson-1'.
   */
  id: Id
  title: string
  /**
   * Limited to the names of the drawing palette, so a misspelt colour fails at type checking and
   * not while drawing.
   */
  colour: ColourName
  /**
   * The product shape to draw; like the colour, it has to be one that the drawings offer.
   */
  piece: Piece
  /**
   * Shown in the order of the array. The type allows any number of pages and points; the seeded
   * lessons have two pages each, with two or three points on a page.
   */
  pages: { heading: string; points: string[] }[]
}

/**
 * A function and not a constant, so each call hands out new objects and a change to one list does
 * not reach the next caller.
 */
export const seedLessons = (): Lesson[] => [
  {
    id: 'lesson-1',
    title: 'Your first post that sells',
    colour: 'terracotta',
    piece: 'crossbody',
    pages: [
      {
        heading: 'Show it in use',
        points: [
          'Wear it, hold it, put it on the table: people buy what they can picture.',
          'Daylight beats every lamp.',
          'Name your size and why you took it.',
        ],
      },
      {
        heading: 'Make it easy to find',
        points: ['Tag two or three products, not ten.', 'Put the link where the question comes up.'],
      },
    ],
  },
  {
    id: 'lesson-2',
    title: 'Links your followers trust',
    colour: 'green',
    piece: 'lipstick',
    pages: [
      {
        heading: 'Say what you earn',
        points: ['A short "I earn when you buy here" builds trust.', 'Only link what you would buy again.'],
      },
      {
        heading: 'Keep links alive',
        points: ['Look through your shop once a month.', 'Swap what is sold out for something close to it.'],
      },
    ],
  },
  {
    id: 'lesson-3',
    title: 'Pictures in good light',
    colour: 'mustard',
    piece: 'sneaker',
    pages: [
      {
        heading: 'One window is enough',
        points: ['Stand beside it, never in front of it.', 'A white sheet on the other side softens the shadows.'],
      },
      {
        heading: 'Mind the background',
        points: ['Two colours are plenty.', 'Move one step back and crop later.'],
      },
    ],
  },
  {
    id: 'lesson-4',
    title: 'A bio page in ten minutes',
    colour: 'berry',
    piece: 'clutch',
    pages: [
      {
        heading: 'Start with your face',
        points: ['A clear portrait, the same as on your other accounts.', 'One line that says what you share.'],
      },
      {
        heading: 'Three links, no more',
        points: ['Your newest find.', 'Your shop.', 'A way to reach you.'],
      },
    ],
  },
  {
    id: 'lesson-5',
    title: 'Read your numbers',
    colour: 'navy',
    piece: 'tote',
    pages: [
      {
        heading: 'Clicks before sales',
        points: [
          'Many views and few clicks: change the first picture.',
          'Many clicks and few orders: check the price.',
        ],
      },
      {
        heading: 'Look at a whole week',
        points: ['Single days jump up and down.', 'Repeat what worked on the same weekday.'],
      },
    ],
  },
]
