/*
 * Makes a square close-up for each sex, side and muscle that the filter offers. The muscle's
 * polygons settle which stretch of the body is shown, and markedBody draws the whole figure, which
 * the viewBox then crops.
 */
import { muscleKeysByFilterSide } from '@/services/catalog/presentation/muscle-filter-sides'
import { type FigureSex, type FigureSide, figurePictureArea } from '@/widgets/muscles/figure/figure-geometry'
import { figureSexes, figureSides, packedPolygons } from '../../figure/figure-files'
import { palette } from '../figure/palette'
import { listQuality, type MediaSource, svgPicture } from '../media-source'
import { markedBody } from './marked-body'

const size = 224
/** Half a body, in figure units. */
const shownHeight = 190

/** The upper body with its head, or else the stretch of the body that has the muscle in its middle. */
function topEdgeFor(polygons: readonly string[], bodyTop: number, bodyHeight: number): number {
  const heights = polygons.flatMap((polygon) => polygon.split(' ').map((corner) => Number(corner.split(',')[1])))
  // Corners at heights 250 and 310 give (560 - 190) / 2 = 185, a window with their centre, 280, in
  // its middle. The minimum below stops that window at the body's lower end.
  const [top, bottom] = [Math.min(...heights), Math.max(...heights)]
  if (bottom < bodyTop + shownHeight - 4) return bodyTop
  return Math.min((top + bottom - shownHeight) / 2, bodyTop + bodyHeight - shownHeight)
}

function musclesCloseUp(sex: FigureSex, side: FigureSide, muscles: readonly string[]): string {
  const { x, y, width, height } = figurePictureArea(sex, side)
  const polygonsByMask = packedPolygons(sex)
  const polygons = muscles.flatMap((muscle) => polygonsByMask[`${side}:${muscle}`] ?? [])
  // Without polygons the heights in topEdgeFor would come out infinite, so an unknown muscle stops
  // the build here by name.
  if (polygons.length === 0) throw new Error(`The ${sex} figure shows no ${muscles} from the ${side}.`)
  // As wide as it is high, and centred across the figure.
  const view = [x + (width - shownHeight) / 2, topEdgeFor(polygons, y, height), shownHeight, shownHeight]
  const body = markedBody(sex, side, Object.fromEntries(muscles.map((muscle) => [muscle, palette.pad])))
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="${view.join(' ')}">${body}</svg>`
}

/** An upper body with several muscles marked. */
export const muscleGroupsDrawing = () => musclesCloseUp('male', 'front', ['bryst', 'biceps', 'skulder'])

export function muscleFilterPictures(): MediaSource[] {
  return figureSexes.flatMap((sex) =>
    figureSides.flatMap((side) =>
      muscleKeysByFilterSide[side].map((muscle) => {
        const path = `/app-media/ui/muscle-filters/${sex}-${side}-${muscle.toLowerCase()}.webp`
        return svgPicture(path, musclesCloseUp(sex, side, [muscle]), listQuality)
      }),
    ),
  )
}
