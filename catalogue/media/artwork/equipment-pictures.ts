/*
 * Makes one picture for every equipment key, in one of two ways. Keys found in gearSketches are
 * drawn flat, and the rest are rendered from the three-dimensional scenes in stations, many of
 * them borrowed from an exercise through vacated. The type check on stations ties the two
 * together: a key without a flat sketch must have a scene, or the code does not compile.
 */
import type { EquipmentKey } from '../../equipment/equipment'
import { equipmentPicturePath } from '../../picture-paths'
import { stillDrawing } from '../exercise-drawing'
import { backrest, bench, box, seat, uprights } from '../figure/furniture'
import { palette } from '../figure/palette'
import { type Scene, views } from '../figure/scene'
import { frame, line, tube } from '../figure/shapes'
import { barbell } from '../figure/weights'
import { listQuality, type MediaSource, svgPicture } from '../media-source'
import { gearSketches } from './gear-sketches'
import { sticker } from './pen'
import { furnished, vacated } from './staging'

const size = 256

/**
 * A pair of uprights at the same x, one on each side of the middle at z -46 and 46.
 */
const posts = (x: number, height: number) => [-46, 46].map((z) => frame([x, 2, z], [x, height, z]))
/**
 * The floor rails reach from x -50 to 44, beyond the posts at -40 and 30, while the top rails end
 * at the posts. Only the pair at -40 is joined by a crossbeam. The squat rack's barbell lies at x
 * 36, just outside the posts at 30.
 */
const cage = [
  ...posts(-40, 190),
  ...posts(30, 190),
  ...[-46, 46].flatMap((z) => [frame([-50, 2, z], [44, 2, z]), frame([-40, 190, z], [30, 190, z])]),
  ...[-46, 46].map((z) =>
    tube(
      [
        [-40, 70, z],
        [42, 70, z],
      ],
      2.4,
      palette.pad,
    ),
  ),
  frame([-40, 190, -46], [-40, 190, 46]),
]

/**
 * Six rungs, 30 apart, whose ends at z -43 and 43 stop just inside the line of the posts.
 */
const wallBars = [
  ...posts(0, 190),
  ...[25, 55, 85, 115, 145, 175].map((y) =>
    tube(
      [
        [0, y, -43],
        [0, y, 43],
      ],
      2.4,
      palette.wood,
    ),
  ),
]

/** What stands in the room is drawn from the same props as the exercises that use it. */
export const stations = {
  pin_loaded_machine: vacated('lever_chest_press'),
  leverage_machine: vacated('leverage_chest_press'),
  smith_machine: vacated('smith_squat'),
  flat_bench: furnished([bench(-55, 55)], [28, 18]),
  adjustable_bench: furnished([seat, backrest(-45, 80), frame([-42, 3], [4, 3])], [24, 14]),
  squat_rack: furnished([cage, barbell(18, () => [36, 135, 0])], views.corner),
  dip_bars: vacated('bodyweight_dip', { view: [50, 18] }),
  low_bar: furnished(
    [
      uprights(0, 70),
      tube(
        [
          [0, 70, -56],
          [0, 70, 56],
        ],
        2.4,
        palette.pad,
      ),
    ],
    views.corner,
  ),
  back_extension_bench: vacated('bodyweight_back_extension', { view: views.side }),
  sit_up_bench: vacated('bodyweight_decline_sit_up'),
  step_box: furnished([box(-28, 28, 42), line([-9, 28, 25], [9, 28, 25], 2, 1)], [32, 20]),
  sled: vacated('weighted_sled_push', { view: [30, 16] }),
  other_machine: vacated('lever_leg_extension'),
  other_rig: furnished(wallBars, views.corner),
  treadmill: vacated('lever_treadmill'),
  // The last of its props is the rider's helmet.
  bicycle: vacated('lever_outdoor_cycling', { props: vacated('lever_outdoor_cycling').props?.slice(0, -1) }),
  exercise_bike: vacated('lever_indoor_cycling'),
  air_bike: vacated('lever_air_bike'),
  rowing_machine: vacated('lever_rowing'),
  elliptical: vacated('lever_elliptical'),
  stair_machine: vacated('lever_stair_climb'),
} satisfies Record<Exclude<EquipmentKey, keyof typeof gearSketches>, Scene>

export function equipmentPictures(): MediaSource[] {
  // Both halves share size and quality. The flat ones also get the sticker's margin of 5%, so
  // their box fills about 230 of the 256 pixels.
  return [
    ...Object.entries(gearSketches).map(([key, sketch]) =>
      svgPicture(equipmentPicturePath(key), sticker(sketch, size), listQuality),
    ),
    ...Object.entries(stations).map(([key, scene]) =>
      svgPicture(equipmentPicturePath(key), stillDrawing(scene, size), listQuality),
    ),
  ]
}
