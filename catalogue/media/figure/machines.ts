import { palette } from './palette'
import { ball, block, disc, frame, frontOf, lifted, line, type Part, pad, tube } from './shapes'
import type { Skeleton } from './skeleton'
import { atDepth, between, heading, moved, type Place, type Point, point, rightward } from './space'
import { bothHands, type Hold } from './weights'

/** A tower with its pile of weights. */
export function stack(x: number, height = 130, z = 0): Part[] {
  const slabs = [0, 1, 2, 3].map((i) => pad([x - 7, 12 + i * 10, z], [x + 7, 12 + i * 10, z], 20, palette.weight, 4))
  const tower = block([x - 12, 0, z - 12], [x + 12, height, z + 12], palette.steel)
  return lifted(-120, [tower, ...slabs]).map((part) => ({ ...part, anchors: [[x, 0, z]] }))
}

/** A tower at `x` and `z`, and the cable from its pulley to the body. */
export function cable(
  pulley: Place,
  hold: Hold = bothHands,
  [x, z]: readonly [number, number] = [pulley[0] + Math.sign(pulley[0]) * 24, 0],
) {
  const tower = [...stack(x, Math.max(150, pulley[1] + 6), z), frame([x, pulley[1], z], pulley)]
  return (body: Skeleton): Part[] => [
    ...tower,
    ...line(pulley, hold(body)),
    { ...ball(pulley, 4, palette.darkSteel), lift: 6 },
  ]
}

export function handleBar(halfWidth: number) {
  return (body: Skeleton) => line(atDepth(bothHands(body), -halfWidth), atDepth(bothHands(body), halfWidth), 1, 6)
}

/** A cable that ends in a rope, one end in each hand. */
export function ropeCable(pulley: Place) {
  const fork: Hold = (body) => moved(bothHands(body), heading(bothHands(body), pulley), 24)
  const wire = cable(pulley, fork)
  return (body: Skeleton): Part[] => [
    ...wire(body),
    ...[body.left, body.right].map(({ grip }) => ({
      ...tube([fork(body), grip], 1.8, palette.pad),
      anchors: [between(fork(body), grip)],
    })),
  ]
}

/** The arms of a machine, from a pivot on each side to the hands. With `loadAt` they carry plates that far along. */
export function levers(pivot: Point, loadAt?: number) {
  return ({ left, right }: Skeleton): Part[] =>
    [left, right].flatMap(({ grip }, index) => {
      const side = index ? 1 : -1
      const hinge = atDepth(pivot, side * pivot[2])
      const arm = { ...tube([hinge, grip], 2.2, palette.darkSteel), anchors: [grip], lift: -8 }
      const beam = frame(atDepth(pivot, 0), hinge)
      if (loadAt === undefined) return [beam, arm]
      const load = disc(
        moved(between(hinge, grip, loadAt), rightward, side * 8),
        rightward,
        15,
        6,
        palette.weight,
        palette.weightRim,
      )
      return [beam, arm, load]
    })
}

export function roller(centre: Place, radius = 6): Part {
  return { ...pad(centre, centre, 38, palette.pad, radius), anchors: [point(centre)], lift: 14 }
}

/** The roller of a leg machine, on the front (1) or the back (-1) of the ankles, and its arm from the knee. */
export function shinRoller(side: 1 | -1) {
  return ({ right: { leg } }: Skeleton): Part[] => {
    const centre = moved(between(leg.joint, leg.end, 0.85), frontOf(leg.joint, leg.end), side * 10)
    const arm = tube([atDepth(leg.joint, 20), atDepth(centre, 20)], 1.8, palette.darkSteel)
    return [roller(atDepth(centre, 0)), arm]
  }
}

/** The pad that the knees rest on, and its arm to the tower at `x`. */
export function kneePad(x: number) {
  return ({ right: { leg } }: Skeleton): Part[] => {
    const under = moved(atDepth(leg.joint, 0), [0, -9.5])
    return [frame(under, [x, under[1]]), pad(moved(under, [-26, 0]), moved(under, [6, 0]), 36)]
  }
}
