/*
 * Makes the pictures of the movement patterns, the exercise guide and the exercise editor.
 * Exercise scenes, gear sketches and symbols are placed either on wide cards with a dotted ground
 * and a floor, or on plain squares of 320. The helpers return SVG text by picture name, and
 * guidePictures turns those names into paths and wraps each text as a media source.
 */
import { sceneOf, stillDrawing } from '../exercise-drawing'
import { listQuality, type MediaSource, svgPicture } from '../media-source'
import { gearSketches } from './gear-sketches'
import { muscleGroupsDrawing } from './muscle-filter-pictures'
import { dottedGround, floorFrom, type Sketch, sheet, sketchAt, sticker, tones } from './pen'
import { facingUs, relaxed, staged } from './staging'
import { symbols } from './symbol-sketches'

const size = 320

/** Each movement pattern by the lift that everybody knows it from. */
const patterns = {
  hinge: ['barbell_romanian_deadlift', tones.amber],
  squat: ['barbell_squat', tones.sky],
  'horizontal-push': ['barbell_bench_press', tones.violet],
  'vertical-push': ['dumbbell_seated_overhead_press', tones.rose],
  'horizontal-pull': ['cable_seated_row', tones.sky],
  'vertical-pull': ['cable_lat_pulldown', tones.amber],
  isolation: ['dumbbell_biceps_curl', tones.violet],
  carry: ['dumbbell_farmers_carry', tones.rose],
  combination: ['kettlebell_swing', tones.sky],
  jump: ['bodyweight_box_jump', tones.amber],
  throw: ['weighted_ball_slam', tones.violet],
} as const

/** The cards cut the top and the bottom off and write over the left half, so what matters stands on the right. */
const card = (tone: string, ...things: string[]) => sheet(800, 440, dottedGround(tone), floorFrom(325), ...things)
/**
 * The feet are set at y 350, below the floor's upper edge at 325, so the figure stands on the
 * floor and not on its outline. Without a position, staged is left to settle the moment that is
 * shown.
 */
const onCard = (exerciseKey: string, x: number, position?: number) =>
  staged(sceneOf(exerciseKey), { x, y: 350, scale: 1.4, position })

/** An exercise that is logged this way, and beside it what is logged. */
function trackingCard(tone: string, exerciseKey: string, ...logged: Sketch[]): string {
  const side = 112
  // The column is centred on y 208 whatever its length. Two sketches start at 96 and 208 and end
  // at 320, just above the floor, while a single one spans 152 to 264.
  const column = logged.map((sketch, row) => sketchAt(sketch, 672, 208 + (row - logged.length / 2) * side, side))
  return card(tone, onCard(exerciseKey, 575), ...column)
}

/**
 * The keys are file names, so renaming one moves its picture to another path.
 */
function editorCards(): Record<string, string> {
  const { stopwatch, tally, route } = symbols
  const { weight_plate: plate } = gearSketches
  return {
    drill_create_strength: card(tones.amber, onCard('barbell_deadlift', 640, 0)),
    drill_create_cardio: card(tones.sky, onCard('bodyweight_running', 650)),
    'create-tracking-weight-reps': trackingCard(tones.amber, 'barbell_squat', plate, tally),
    'create-tracking-time-distance': trackingCard(tones.sky, 'bodyweight_running', stopwatch, route),
    'create-tracking-weight-distance-time': trackingCard(tones.violet, 'dumbbell_farmers_carry', plate, route),
    'create-tracking-reps-only': trackingCard(tones.rose, 'bodyweight_squat', tally),
    'create-tracking-time-only': trackingCard(tones.sky, 'bodyweight_plank', stopwatch),
  }
}

function guideArtworks(): Record<string, string> {
  // Both figures of the body positions share this ground height and scale, and differ only in x,
  // 75 and 220, to fit side by side in one square.
  const small = { y: 290, scale: 1.45 }
  return {
    'free-workout': sticker(symbols.flexedArm, size),
    'exercise-guide-strength': stillDrawing({ ...sceneOf('barbell_deadlift'), still: 0 }, size),
    'exercise-guide-cardio': stillDrawing(sceneOf('bodyweight_running'), size),
    'exercise-guide-muscle-groups': muscleGroupsDrawing(),
    'exercise-guide-movements': stillDrawing(sceneOf('bodyweight_lunge'), size),
    'exercise-guide-equipment': sheet(
      size,
      size,
      sketchAt(gearSketches.weight_plate, 125, 20, 180),
      sketchAt(gearSketches.kettlebell, 5, 80, 180),
      sketchAt(gearSketches.dumbbell, 135, 155, 170),
    ),
    'exercise-guide-body-positions': sheet(
      size,
      size,
      staged(facingUs(relaxed), { ...small, x: 75 }),
      staged(sceneOf('dumbbell_concentration_curl'), { ...small, x: 220 }),
    ),
  }
}

/** The movement patterns, and the artworks of the exercise guide, the finder and the exercise editor. */
export function guidePictures(): MediaSource[] {
  // Each pattern gives two pictures, a square of 240 and a wide card, hence flatMap. The two
  // records below are merged by name, so names must differ between them: on a clash the editor's
  // card would silently replace the guide's artwork.
  return [
    ...Object.entries(patterns).flatMap(([name, [exerciseKey, tone]]) => [
      svgPicture(`/img/movement-patterns/${name}.webp`, stillDrawing(sceneOf(exerciseKey), 240), listQuality),
      svgPicture(`/app-media/ui/movement-pattern-cards/${name}.webp`, card(tone, onCard(exerciseKey, 635))),
    ]),
    ...Object.entries({ ...guideArtworks(), ...editorCards() }).map(([name, svg]) =>
      svgPicture(`/app-media/ui/${name}.webp`, svg),
    ),
  ]
}
