/*
 * Composes wide room scenes from exercise stations, gear sketches and a few pieces of furniture,
 * and pairs each with the path it is served from. The small helpers turn a middle x and a size
 * into a place on the floor or the wall, so a room is just a tone and a list of things, painted in
 * the order given. The backdrop for the workout summary has its own sheet and places its things
 * directly. The SVG text is built as soon as the list of pictures is asked for.
 */
import type { onboardingPresets } from '../../equipment/onboarding'
import { presetPicturePath } from '../../picture-paths'
import { sceneOf } from '../exercise-drawing'
import { palette } from '../figure/palette'
import type { Scene } from '../figure/scene'
import { type MediaSource, svgPicture } from '../media-source'
import { stations } from './equipment-pictures'
import { gearSketches, plusBadge } from './gear-sketches'
import { dottedGround, floorFrom, oval, type Sketch, shape, sheet, sketchAt, slab, stroke, tones } from './pen'
import { staged } from './staging'

const { paper, wood, weight, pad } = palette

const pane: Sketch = [slab(8, 8, 84, 76, paper), stroke('M50 8v76M8 46h84'), slab(3, 84, 94, 7, wood)]
const clock: Sketch = [oval(50, 50, 42, weight), oval(50, 50, 33, paper), stroke('M50 28v22l14 9', 5)]
const plant: Sketch = [
  shape('M50 66c-26 -4 -34 -22 -32 -38c18 4 30 18 32 38c2 -20 14 -34 32 -38c2 16 -6 34 -32 38', tones.emerald),
  shape('M50 66c-16 -20 -12 -44 0 -60c12 16 16 40 0 60', tones.emerald),
  shape('M32 66h36l-6 32h-24z', weight),
]
/**
 * The cord starts at -40, above the sketch's own box, so a lamp placed at the top of a sheet seems
 * to hang from beyond its edge.
 */
const lamp: Sketch = [stroke('M50 -40v80', 3), oval(50, 72, 10, paper), shape('M16 70c2 -42 66 -42 68 0z', pad)]

/** A card shows only a strip above its title, and a square tile only the middle: the room is low, its main thing central. */
const room = (tone: string, ...things: string[]) => sheet(1120, 360, dottedGround(tone, 28), floorFrom(192), ...things)
const inRoom = (scene: Scene, x: number, scale = 1) => staged(scene, { x, y: 216, scale })
/**
 * Here `x` is the middle and the bottom edge is always 222, whatever the size: a kettlebell at 300
 * with size 80 is placed at (260, 142).
 */
const onFloor = (sketch: Sketch, x: number, size: number) => sketchAt(sketch, x - size / 2, 222 - size, size)
const onWall = (sketch: Sketch, x: number, size: number) => sketchAt(sketch, x - size / 2, 36, size)

/**
 * The record type demands a room for each onboarding preset, so a new preset does not compile
 * until it has one. The keys also make the picture paths.
 */
const presetRooms = (): Record<keyof typeof onboardingPresets, string> => ({
  full_gym: room(
    tones.violet,
    inRoom(stations.treadmill, 115),
    inRoom(stations.pin_loaded_machine, 300, 1.1),
    inRoom(stations.squat_rack, 480),
    inRoom(stations.leverage_machine, 665, 1.1),
    onFloor(gearSketches.cable, 850, 180),
    inRoom(stations.exercise_bike, 1035, 1.1),
  ),
  small_gym: room(
    tones.teal,
    onWall(clock, 170, 80),
    onFloor(gearSketches.kettlebell, 300, 80),
    onFloor(gearSketches.cable, 500, 190),
    inRoom(stations.adjustable_bench, 720, 1.4),
    inRoom(stations.pin_loaded_machine, 920, 1.1),
  ),
  home_barbell: room(
    tones.amber,
    onWall(pane, 190, 125),
    onFloor(gearSketches.weight_plate, 380, 90),
    inRoom(stations.squat_rack, 560),
    inRoom(stations.flat_bench, 780, 1.4),
    onWall(gearSketches.pull_up_bar, 950, 120),
  ),
  dumbbells_home: room(
    tones.sky,
    onWall(pane, 210, 125),
    onFloor(gearSketches.dumbbell, 380, 95),
    inRoom(sceneOf('dumbbell_lateral_raise'), 560, 1.12),
    onFloor(plant, 830, 135),
  ),
  no_equipment: room(
    tones.rose,
    onFloor(plant, 270, 135),
    inRoom(sceneOf('bodyweight_squat'), 560, 1.6),
    onWall(pane, 860, 125),
  ),
})

const ownSelection = () =>
  room(
    tones.emerald,
    onFloor(gearSketches.resistance_band, 170, 140),
    onFloor(gearSketches.kettlebell, 360, 140),
    onWall(plusBadge, 560, 150),
    onFloor(gearSketches.dumbbell, 760, 150),
    onFloor(gearSketches.weight_plate, 950, 140),
  )

/** The middle stays empty and the whole is pale: the muscle figure and its numbers stand in front. */
function gymBackdrop(): string {
  // `sketchAt` is called directly here, so x is the left edge and not the middle: lamps at 180,
  // 430 and 680 with size 100 are centred on 230, 480 and 730, even about the sheet's middle at
  // 480.
  const things = [
    floorFrom(470),
    ...[180, 430, 680].map((x) => sketchAt(lamp, x, 0, 100)),
    sketchAt(pane, 395, 150, 170),
    staged(stations.squat_rack, { x: 135, y: 510, scale: 1.75 }),
    staged(stations.pin_loaded_machine, { x: 830, y: 510, scale: 1.75 }),
    sketchAt(gearSketches.kettlebell, 640, 455, 70),
  ]
  // The opacity sits on the group and not on each thing, so overlapping things fade as one picture
  // and do not show through each other.
  return sheet(960, 600, dottedGround(tones.sky), `<g opacity="0.55">${things.join('')}</g>`)
}

export function roomPictures(): MediaSource[] {
  return [
    ...Object.entries(presetRooms()).map(([key, svg]) => svgPicture(presetPicturePath(key), svg)),
    svgPicture('/app-media/ui/onboarding-equipment-custom-popart.webp', ownSelection()),
    svgPicture('/img/workout-summary-gym-popart.webp', gymBackdrop()),
  ]
}
