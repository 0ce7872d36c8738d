import { palette } from './palette'
import { bare, block, frame, line, type Part, pad, solid, tube } from './shapes'
import { between, cos, moved, type Place, point, sin } from './space'

/** A post from a place down to a foot on the floor. */
export function stand([x, y, z = 0]: Place): Part[] {
  return [frame([x, 2, z - 17], [x, 2, z + 17]), frame([x, y, z], [x, 3, z])]
}

/** Its top is at 42. */
export function bench(from: number, to: number): Part[] {
  return [...stand([from + 10, 38]), ...stand([to - 10, 38]), pad([from, 38.5], [to, 38.5])]
}

/** A bench that stands across the figure's way, with its top at `height`. */
export function crossBench(x: number, height = 42): Part[] {
  const legs = [-26, 26].flatMap((z) => [frame([x - 12, 2, z], [x + 12, 2, z]), frame([x, height - 4, z], [x, 3, z])])
  return [...legs, pad([x - 11, height - 3.5], [x + 11, height - 3.5], 70)]
}

/** For a hip over the origin at height 52. */
export const seat: readonly Part[] = [...stand([4, 38]), pad([-10, 38.5], [22, 38.5], 30)]

/** Behind a trunk with this lean whose hip is at `hip`. */
export function backrest(lean: number, height = 66, hip: Place = [0, 52]): Part[] {
  const foot = moved(hip, [cos(lean), -sin(lean)], -14)
  const top = moved(foot, [sin(lean), cos(lean)], height)
  return [...stand(between(foot, top, 0.45)), pad(foot, top)]
}

export function chair(x: number, backAt: 1 | -1): Part[] {
  const post = (dx: number, top: number, z: number): Part => ({
    ...tube(
      [
        [x + dx, 2, z],
        [x + dx, top, z],
      ],
      2,
      palette.wood,
    ),
    lift: -60,
  })
  const legs = [-17, 17].flatMap((z) => [post(backAt * 17, 80, z), post(-backAt * 17, 38, z)])
  const back = pad([x + backAt * 17, 66], [x + backAt * 17, 82], 40, palette.wood, 2)
  return [...legs, back, pad([x - 18, 39.5], [x + 18, 39.5], 42, palette.wood, 2.5)]
}

export const box = (from: number, to: number, height: number) => block([from, 0, -24], [to, height, 24])

/** Of blocks, with its face at `x`. */
export function wall(x: number, behind: 1 | -1, courses = 8): Part {
  const [thickness, depth, course] = [34, 14, 23]
  const far = x + behind * thickness
  const joint = (from: Place, to: Place) => bare(solid(palette.darkSteel, [point(from), 0.7], [point(to), 0.7]))
  const joints = Array.from({ length: courses }, (_, row) => {
    const [bottom, top] = [row * course, (row + 1) * course]
    const middle = x + behind * thickness * (row % 2 ? 0.3 : 0.7)
    const upright = joint([middle, bottom, depth], [middle, top, depth])
    return row ? [joint([x, bottom, depth], [far, bottom, depth]), upright] : [upright]
  })
  const { layers, anchors } = block([x, 0, -depth], [far, courses * course, depth], palette.steel)
  return { layers: [...layers, joints.flat()], anchors, lift: -80 }
}

export const mat = (from: number, to: number, width = 56): Part => ({
  ...pad([from, -1], [to, -1], width, palette.band, 1),
  lift: -200,
})

/** Two posts, and with `hasBar` the bar between their tops. */
export function uprights(x: number, height: number, hasBar = false, out = 46): Part[] {
  const posts = [-out, out].flatMap((z) => [frame([x - 16, 2, z], [x + 16, 2, z]), frame([x, 3, z], [x, height, z])])
  return hasBar ? [...posts, ...line([x, height, -out], [x, height, out], 0.9, 8)] : posts
}

/** The guide rails that a bar runs in. */
export function rails(x: number, height: number): Part[] {
  return [...uprights(x, height, false, 48), frame([x, height, -48], [x, height, 48])]
}
