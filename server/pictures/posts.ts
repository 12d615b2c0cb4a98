/*
 * Composes the pictures of posts from a fixed list of scenes. A post's number selects the scene by
 * its remainder and a mood colour by a second formula, and the scene's draw function turns colour,
 * number and height into one SVG fragment. That fragment is then scaled to the wanted height and
 * wrapped as a document, whose definitions supply the gradients and filters that the fragments
 * refer to by id. Within a scene, things are painted from back to front, so the order of the
 * joined pieces matters.
 */
import { balm, bucketBag, clutch, crossbody, gloss, lipstick, pump, runner, sandal, sneaker, tote } from './accessories'
import { blazer, knit, maxiDress, midiDress, shirt, slipDress, trench } from './clothes'
import { person } from './people'
import { box, colours, darker, lighter, line, mix, oval, place, shadow, solid, svg } from './svg'

/** A scene is drawn 800 wide around its middle; `number` varies who and what is on it. */
interface Scene {
  height: number
  /**
   * Gets the scene's own height even when a taller picture is wanted; the enlarging happens
   * afterwards in postPicture.
   */
  draw: (colour: string, number: number, height: number) => string
}

/**
 * The foot of the leaf is at 0,0, so turning it swings the tip and leaves the foot where it is.
 */
const leaf = (x: number, y: number, turn: number, colour: string = colours.sage) =>
  place(
    solid('M0 0 C-34 -40 -26 -110 0 -150 C26 -110 34 -40 0 0 Z', colour) + line('M0 0 L0 -130', darker(colour), 2),
    x,
    y,
    1,
    turn,
  )

/**
 * Five leaves fan out from one point, and the pot is drawn after them to hide where they meet.
 * Even positions are green, odd ones sage.
 */
const plant = (x: number, y: number, scale = 1) =>
  place(
    [-58, -30, -6, 22, 50].map((turn, index) => leaf(0, 0, turn, index % 2 ? colours.sage : colours.green)).join('') +
      solid('M-44 -6 L44 -6 L32 84 L-32 84 Z', colours.terracotta),
    x,
    y,
    scale,
  )

/**
 * The foot stands at x,y and everything else rises above it. The glow is painted first so that it
 * lies behind stand and shade; it needs the gradient that svg puts into the definitions.
 */
const lamp = (x: number, y: number, shade: string) =>
  place(
    oval(0, -330, 420, 420, 'url(#glow)') +
      line('M0 -300 L0 0', darker(colours.camel), 9) +
      oval(0, 2, 130, 26, darker(colours.camel)) +
      solid('M-52 -400 L52 -400 L92 -276 L-92 -276 Z', shade),
    x,
    y,
  )

/**
 * Seen from above, so the circles go from the outside in: blurred shadow, saucer, cup, coffee. The
 * handle is painted before the coffee to keep the drink's edge whole.
 */
const cup = (x: number, y: number, scale = 1) =>
  place(
    oval(8, 12, 230, 226, '#000', 'opacity=".14" filter="url(#blur)"') +
      oval(0, 0, 220, 220, '#fbfaf7') +
      oval(0, 0, 150, 150, '#efece6') +
      line('M68 -30 q54 -20 48 20 q-10 26 -52 16', '#fbfaf7', 14) +
      oval(0, 0, 126, 126, '#7a4b2c') +
      `<path d="M0 40 C-50 6 -30 -34 0 -14 C30 -34 50 6 0 40 Z" fill="#ecd3b4"/>`,
    x,
    y,
    scale,
  )

/**
 * Two scenes pick from this list by remainder, so changing its order changes what existing numbers
 * show.
 */
const hangers: ((colour: string) => string)[] = [blazer, midiDress, knit, trench, slipDress, shirt, maxiDress]

/**
 * The position in this list decides which numbers get a scene. Inserting or moving one gives other
 * pictures to existing posts.
 */
const scenes: Scene[] = [
  {
    // A picture of oneself in the mirror.
    height: 1100,
    // The mirror is a camel shape with a lighter one, 18 smaller on each side, on top. The hips of
    // the person are 560 above the lower edge; the soles, 190 below them in the figure, come 399
    // lower at scale 2.1 and so meet the shadow.
    draw: (colour, number, height) =>
      box(0, 0, 800, height, lighter(colour, 0.72)) +
      box(0, height - 150, 800, 150, '#c9a27c') +
      box(0, height - 160, 800, 12, '#fff') +
      `<path d="M170 ${height - 110} L170 360 C170 40 630 40 630 360 L630 ${height - 110} Z" fill="${colours.camel}"/>` +
      `<path d="M188 ${height - 128} L188 362 C188 64 612 64 612 362 L612 ${height - 128} Z" fill="${lighter(colour, 0.86)}"/>` +
      `<path d="M230 330 C240 190 320 130 400 120" fill="none" stroke="#fff" stroke-width="16" opacity=".7" stroke-linecap="round"/>` +
      shadow(400, height - 158, 230) +
      place(person(number, colour), 400, height - 560, 2.1) +
      plant(706, height - 170, 1.3),
  },
  {
    // On the way through town.
    height: 1000,
    // The bag is painted after the person to hang in front, close to the right hand, which ends at
    // about 471,586.
    draw: (colour, number, height) =>
      box(0, 0, 800, height, lighter(colours.sky, 0.45)) +
      [0, 210, 560]
        .map((x, index) => {
          // One wall colour for each of the three houses, found by the same index that shifts them
          // down by 30.
          const wall = [colours.blush, lighter(colours.sand), lighter(colours.terracotta, 0.5)][index] as string
          // Four rows of two windows, darker than their wall. In the first house the rows begin at
          // 130, 280, 430 and 580.
          const windows = [0, 1, 2, 3].flatMap(row =>
            [0, 1].map(column =>
              box(x + 34 + column * 90, 130 + index * 30 + row * 150, 52, 92, darker(wall, 0.28), 'rx="26"'),
            ),
          )
          // A house is as high as the whole picture and so runs out below it; the pavement,
          // painted later, covers its lower part.
          return box(x, 60 + index * 30, index === 1 ? 350 : 240, height, wall) + windows.join('')
        })
        .join('') +
      box(0, height - 170, 800, 170, '#d9d4cc') +
      line(
        `M0 ${height - 168} L800 ${height - 168} M120 ${height} L240 ${height - 168} M560 ${height} L520 ${height - 168}`,
        '#c2bcb2',
        4,
      ) +
      shadow(410, height - 66, 250) +
      place(person(number + 1, colour), 400, height - 460, 2.1) +
      place(tote(darker(colour, 0.25)), 496, height - 370, 0.72, 4),
  },
  {
    // What one wears today, laid out on linen.
    height: 800,
    draw: (colour, number, height) => {
      const linen = lighter(colours.cream, 0.4)
      // At a height of 800 this makes 26 threads, from 0 to 800 in steps of 32, joined into a
      // single path. Each falls by 10 on its way across, which keeps the weave from looking ruled.
      const threads = Array.from(
        { length: height / 32 + 1 },
        (_, index) => `M0 ${index * 32} L800 ${index * 32 + 10}`,
      ).join(' ')
      // The piece is drawn twice: first in black, blurred and faint, as its own shadow, then in
      // colour 12 further left and up. Both need the same scale and turn, or the shadow would not
      // fit.
      const piece = hangers[number % hangers.length] as (typeof hangers)[number]
      return (
        box(0, 0, 800, height, linen) +
        line(threads, darker(linen, 0.12), 2, 'opacity=".5"') +
        leaf(60, 770, 28) +
        leaf(110, 800, 52, colours.green) +
        place(`<g opacity=".18" filter="url(#blur)">${piece('#000000')}</g>`, 300, 400, 2.7, -7) +
        place(piece(colour), 288, 388, 2.7, -7) +
        place(crossbody(colours.camel), 634, 250, 1.25, 10) +
        place(sandal(colours.brown), 640, 520, 1.05, -24) +
        place(lipstick(colours.red), 560, 690, 0.75, 64) +
        place(balm(colours.rose), 700, 680, 0.6)
      )
    },
  },
  {
    // A dressing table in the morning.
    height: 960,
    draw: (colour, number, height) => {
      // Sets the colour for the whole table: the gloss and the balm are lighter versions of it,
      // the second lipstick a darker one.
      const lips = [colours.red, colours.berry, colours.rose, colours.terracotta][number % 4] as string
      return (
        box(0, 0, 800, height, lighter(colour, 0.62)) +
        oval(400, 330, 500, 500, colours.camel) +
        oval(400, 330, 470, 470, lighter(colours.sky, 0.72)) +
        line('M250 300 Q280 190 380 150', '#fff', 14, 'opacity=".8"') +
        solid(`M0 ${height - 310} L800 ${height - 310} L800 ${height} L0 ${height} Z`, '#f3efe9') +
        line(
          `M60 ${height - 260} Q240 ${height - 190} 330 ${height} M500 ${height - 300} Q620 ${height - 160} 800 ${height - 130}`,
          '#d5cec5',
          5,
        ) +
        [170, 300, 424, 610].map(x => shadow(x, height - 148, 120)).join('') +
        place(lipstick(lips), 170, height - 270, 1.2) +
        place(gloss(mix(lips, '#ffffff', 0.2)), 300, height - 270, 1.15) +
        place(lipstick(darker(lips, 0.3)), 424, height - 256, 1.05) +
        place(balm(lighter(lips, 0.2)), 610, height - 220, 1.25) +
        (number % 2 ? plant(90, height - 420, 0.9) : place(clutch(colours.cream), 620, height - 350, 1))
      )
    },
  },
  {
    // The sea, late in the afternoon.
    height: 1200,
    // The person is number 0 or 4, whatever the post's number is, because these two wear the maxi
    // and the slip dress. The fill named sky is not among the shared definitions; postPicture
    // hands it to svg.
    draw: (colour, number, height) =>
      `<rect width="800" height="${height}" fill="url(#sky)"/>` +
      oval(590, 430, 460, 460, 'url(#glow)') +
      oval(590, 430, 130, 130, '#fff3d6') +
      box(0, 560, 800, 240, mix(colours.teal, '#ffffff', 0.35)) +
      line('M40 600 h130 M260 636 h190 M520 598 h120 M90 690 h220 M480 710 h230', '#fff', 5, 'opacity=".6"') +
      solid(`M0 780 Q200 740 420 790 T800 770 L800 ${height} L0 ${height} Z`, '#ecd2ab') +
      line('M0 784 Q200 744 420 794 T800 774', '#fff', 14, 'opacity=".85"') +
      shadow(350, height - 90, 260) +
      place(person(number % 2 ? 0 : 4, colour), 340, height - 500, 2.15) +
      place(bucketBag(colours.sand), 560, height - 170, 1),
  },
  {
    // A break with coffee, seen from above.
    height: 800,
    draw: (colour, number, height) => {
      // Six boards at a height of 800. Each is 157 high but they lie 160 apart, so 3 of the dark
      // ground shows as a gap. Their tone runs through shares 0, 0.5 and 1 and starts again.
      const boards = Array.from({ length: height / 160 + 1 }, (_, index) =>
        box(0, index * 160, 800, 157, mix('#b98a5e', '#d3a878', (index % 3) / 2)),
      )
      return (
        box(0, 0, 800, height, '#8d6542') +
        boards.join('') +
        cup(250, 270, 1.35) +
        place(`<g opacity=".25" filter="url(#blur)">${clutch('#000000')}</g>`, 532, 582, 1.9, -14) +
        place((number % 2 ? crossbody : clutch)(colour), 520, 566, 1.9, -14) +
        place(
          box(-62, -120, 124, 240, '#1f1f24', 'rx="20"') + box(-54, -108, 108, 216, lighter(colour, 0.55), 'rx="12"'),
          610,
          220,
          1,
          16,
        ) +
        place(gloss(colours.berry), 130, 610, 1, -38)
      )
    },
  },
  {
    // The wardrobe.
    height: 900,
    draw: (colour, number, height) => {
      const shades = [colour, colours.cream, lighter(colour, 0.4), colours.black, darker(colour, 0.25), colours.sand]
      // Five neighbours from a list of seven, so no piece hangs here twice. Number 6 gives maxi
      // dress, blazer, midi dress, knit and trench, at x from 140 to 660.
      const pieces = [0, 1, 2, 3, 4].map(index => {
        const piece = hangers[(number + index) % hangers.length] as (typeof hangers)[number]
        const x = 140 + index * 130
        // Hook and hanger come first, so the garment covers the part of the hanger that it hides.
        return (
          line(`M${x} 150 q16 -26 0 -32 M${x - 62} 196 L${x} 150 L${x + 62} 196`, '#6d5a48', 6) +
          place(piece(shades[index] as string), x, 400, 1.95)
        )
      })
      return (
        box(0, 0, 800, height, '#efe8df') +
        box(0, height - 120, 800, 120, '#cdb295') +
        line('M40 124 L760 124', colours.camel, 12) +
        pieces.join('') +
        shadow(220, height - 64, 220) +
        shadow(560, height - 64, 220) +
        place(sneaker(colour), 220, height - 120, 1) +
        place(pump(darker(colour, 0.2)), 560, height - 140, 1)
      )
    },
  },
  {
    // A corner of the living room, with today's find on the chair.
    height: 1060,
    // The back of the chair is painted before the seat and the bag last, which makes the bag sit
    // on it. The chair's measures count from the lower edge, like the floor's.
    draw: (colour, number, height) =>
      box(0, 0, 800, height, lighter(colours.sage, 0.55)) +
      box(0, height - 220, 800, 220, '#b88c63') +
      oval(400, height - 110, 720, 150, lighter(colour, 0.6)) +
      lamp(650, height - 150, lighter(colours.mustard, 0.35)) +
      box(90, 130, 220, 280, '#fff') +
      box(110, 150, 180, 240, lighter(colour, 0.3)) +
      oval(200, 270, 100, 130, lighter(colour, 0.75)) +
      solid(
        `M130 ${height - 480} Q330 ${height - 560} 530 ${height - 480} L540 ${height - 230} L120 ${height - 230} Z`,
        darker(colour, 0.12),
      ) +
      solid(
        `M80 ${height - 350} Q110 ${height - 390} 150 ${height - 340} L160 ${height - 270} L500 ${height - 270} L510 ${height - 340} Q550 ${height - 390} 580 ${height - 350} L570 ${height - 150} L90 ${height - 150} Z`,
        colour,
      ) +
      line(`M130 ${height - 148} l-10 50 M530 ${height - 148} l10 50`, '#4c3524', 14) +
      place((number % 2 ? tote : bucketBag)(colours.cream), 330, height - 350, 1.25),
  },
  {
    // New shoes.
    height: 760,
    // Both shoes choose by the same remainder and use the same colour, which makes them a pair;
    // the two conditions have to change together. One stands tilted on the box, the smaller one on
    // the floor.
    draw: (colour, number, height) =>
      box(0, 0, 800, height, lighter(colour, 0.55)) +
      oval(400, 330, 560, 560, lighter(colour, 0.78)) +
      box(0, height - 200, 800, 200, lighter(colour, 0.3)) +
      box(190, height - 330, 420, 190, '#fff') +
      box(190, height - 330, 420, 190, 'url(#light)') +
      shadow(390, height - 330, 400) +
      place((number % 2 ? runner : sneaker)(darker(colour, 0.1)), 380, height - 440, 1.9, -8) +
      shadow(590, height - 90, 280) +
      place((number % 2 ? runner : sneaker)(darker(colour, 0.1)), 580, height - 160, 1.3),
  },
]

/**
 * Runs from top to bottom and reaches its last colour halfway, which then fills the rest. The id
 * has to match the fill in the sea scene.
 */
const sky = `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="#f3b79b"/><stop offset=".5" stop-color="#fbe3c6"/></linearGradient>`
const moods = [
  colours.terracotta,
  colours.sage,
  colours.rose,
  colours.navy,
  colours.mustard,
  colours.lilac,
  colours.teal,
  colours.berry,
]

/**
 * Wraps around: with nine scenes, number 9 is the first one again. Expects a whole number from 0
 * up.
 */
const sceneOf = (number: number) => scenes[number % scenes.length] as Scene

/** What a phone films. */
export const VIDEO_STILL = { width: 800, height: 1422 }

/**
 * Tells the size without drawing. It matches postPicture as long as that gets no height of its
 * own.
 */
export const postSize = (number: number) => ({ width: 800, height: sceneOf(number).height })

/** The same number always shows the same; the still of a video comes closer, so that its middle shows as much. */
export function postPicture({ number, height }: { number: number; height?: number }) {
  // The added quotient shifts the colours with each round through the scenes: number 0 is
  // terracotta, number 9 shows the same scene in mustard.
  const colour = moods[(number * 3 + Math.floor(number / scenes.length)) % moods.length] as string
  const { height: ownHeight, draw } = sceneOf(number)
  // A still 1422 high of a scene of 1100 is scaled by about 1.29. The drawing then starts at about
  // -117, so that 400 stays in the middle and both sides are cut equally, while the top edge stays
  // at 0. With a height below the scene's own, the background would no longer reach the sides.
  const scale = (height ?? ownHeight) / ownHeight
  return svg(800, height ?? ownHeight, place(draw(colour, number, ownHeight), 400 - 400 * scale, 0, scale), sky)
}
