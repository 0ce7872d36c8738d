import type { ProgramSplit } from '@/domain/plans/program-splits'
import type { SuggestedTemplateKind } from '@/domain/plans/template-draft-types'
import { figurePictureArea } from '@/widgets/muscles/figure/figure-geometry'
import { palette } from '../figure/palette'
import { type MediaSource, svgPicture } from '../media-source'
import { gearSketches, plusBadge } from './gear-sketches'
import { markedBody } from './marked-body'
import { dottedGround, sheet, sketchAt, tones } from './pen'

type Colours = Readonly<Record<string, string>>

const inTone = (tone: string, ...muscles: string[]): Colours => Object.fromEntries(muscles.map((key) => [key, tone]))

const trunk = ['mage', 'skraMage', 'nedreRygg']
const push = inTone(tones.coral, 'bryst', 'skulder', 'triceps')
const pull = inTone(tones.violet, 'lats', 'ovreRygg', 'nakke', 'biceps', 'underarmer')
const legs = inTone(
  tones.amber,
  ...['rompe', 'bakreLar', 'fremreLar', 'adduktorer', 'abduktorer', 'legger', 'tibialis'],
)
const upper = inTone(tones.coral, ...Object.keys({ ...push, ...pull }), ...trunk)
const lower = inTone(tones.sky, ...Object.keys(legs))
const everything = inTone(tones.coral, ...Object.keys({ ...upper, ...legs }))

/** The ground is the card's own, so that the text on it needs no shade. By night the colours are dimmed. */
const themes = { light: { ground: '#fffbf2', strength: 1 }, dark: { ground: '#1a2432', strength: 0.9 } }
type Theme = keyof typeof themes

/** A card writes over its left 64 %, and cuts off the top and the bottom when it is low. */
const quietShare = 0.66
const height = 580
const wideCard = { width: 880, figureHeight: 326 }
const narrowCard = { width: 530, figureHeight: 366 }

/** A round window at the right edge, with things in front of it. */
function windowed(theme: Theme, width: number, tone: string, ...things: string[]): string {
  const { ground, strength } = themes[theme]
  const radius = 262
  const circle = `<circle cx="${width * quietShare + radius}" cy="${height / 2}" r="${radius}"`
  return sheet(
    width,
    height,
    `<rect width="100%" height="100%" fill="${ground}"/><clipPath id="window">${circle}/></clipPath>`,
    `<g clip-path="url(#window)" opacity="${strength}">${dottedGround(tone)}</g>`,
    `${circle} fill="none" stroke="${palette.ink}" stroke-width="5"/>`,
    ...things,
  )
}

function figure(side: 'front' | 'back', colours: Colours, middle: number, figureHeight: number): string {
  const area = figurePictureArea('male', side)
  const scale = figureHeight / area.height
  const [left, top] = [middle - (area.width / 2) * scale, (height - figureHeight) / 2]
  const place = `translate(${left} ${top}) scale(${scale}) translate(${-area.x} ${-area.y})`
  return `<g transform="${place}">${markedBody('male', side, colours)}</g>`
}

const programTypes: Record<ProgramSplit, readonly [tone: string, Colours]> = {
  full_body: [tones.amber, everything],
  upper_lower: [tones.emerald, { ...upper, ...lower }],
  push_pull_legs: [tones.sky, { ...push, ...pull, ...legs }],
}

/** Each from the side that shows its muscles best, in the colours that they have in the programs. */
const workoutKinds: Record<SuggestedTemplateKind, readonly [tone: string, side: 'front' | 'back', Colours]> = {
  full_body: [tones.amber, 'front', everything],
  upper: [tones.emerald, 'front', upper],
  lower: [tones.emerald, 'back', lower],
  push: [tones.sky, 'front', push],
  pull: [tones.sky, 'back', pull],
  legs: [tones.sky, 'front', legs],
}

const ownChoice = [
  sketchAt(gearSketches.kettlebell, 615, 165, 140),
  sketchAt(gearSketches.dumbbell, 700, 265, 165),
  sketchAt(plusBadge, 755, 165, 95),
]

function drawings(theme: Theme): [name: string, svg: string][] {
  const types = Object.entries(programTypes).map(([type, [tone, colours]]): [string, string] => [
    `program-type-${type}`,
    windowed(
      theme,
      wideCard.width,
      tone,
      figure('front', colours, 676, wideCard.figureHeight),
      figure('back', colours, 798, wideCard.figureHeight),
    ),
  ])
  const kinds = Object.entries(workoutKinds).map(([kind, [tone, side, colours]]): [string, string] => [
    `workout-kind-${kind}`,
    windowed(theme, narrowCard.width, tone, figure(side, colours, 442, narrowCard.figureHeight)),
  ])
  return [...types, ...kinds, ['workout-kind-custom', windowed(theme, wideCard.width, tones.rose, ...ownChoice)]]
}

/** The types of programs and the kinds of saved workouts, by day and by night. */
export function planPictures(): MediaSource[] {
  return (['light', 'dark'] as const).flatMap((theme) =>
    drawings(theme).map(([name, svg]) => svgPicture(`/app-media/ui/${name.replaceAll('_', '-')}-${theme}.webp`, svg)),
  )
}
