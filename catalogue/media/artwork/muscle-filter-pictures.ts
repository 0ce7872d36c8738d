import { muscleKeysByFilterSide } from '@/services/catalog/presentation/muscle-filter-sides'
import {
  type FigureSex,
  type FigureSide,
  figurePictureArea,
  muscleFigureImages,
} from '@/widgets/muscles/figure/figure-geometry'
import { figurePicture, figureSexes, figureSides, packedPolygons } from '../../figure/figure-files'
import { palette } from '../figure/palette'
import { listQuality, type MediaSource, svgPicture } from '../media-source'

const size = 224
/** Half a body, in figure units. */
const shownHeight = 190

/** The upper body with its head, or else the stretch of the body that has the muscle in its middle. */
function topEdgeFor(polygons: readonly string[], bodyTop: number, bodyHeight: number): number {
  const heights = polygons.flatMap((polygon) => polygon.split(' ').map((corner) => Number(corner.split(',')[1])))
  const [top, bottom] = [Math.min(...heights), Math.max(...heights)]
  if (bottom < bodyTop + shownHeight - 4) return bodyTop
  return Math.min((top + bottom - shownHeight) / 2, bodyTop + bodyHeight - shownHeight)
}

function markedBody(sex: FigureSex, side: FigureSide, polygons: readonly string[]): string {
  const { x, y, width, height } = figurePictureArea(sex, side)
  const view = [x + (width - shownHeight) / 2, topEdgeFor(polygons, y, height), shownHeight, shownHeight]
  const scale = height / muscleFigureImages[sex].sourceHeight
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="${view.join(' ')}">
    <g transform="translate(${x} ${y}) scale(${scale})">${figurePicture(sex, side)}</g>
    <g fill="${palette.pad}" stroke="${palette.ink}" stroke-width="1.5" stroke-linejoin="round">
      ${polygons.map((points) => `<polygon points="${points}"/>`).join('')}
    </g>
  </svg>`
}

/** An upper body with several muscles marked. */
export function muscleGroupsDrawing(): string {
  const polygonsByMask = packedPolygons('male')
  const marked = ['bryst', 'biceps', 'skulder'].flatMap((muscle) => polygonsByMask[`front:${muscle}`] ?? [])
  return markedBody('male', 'front', marked)
}

export function muscleFilterPictures(): MediaSource[] {
  return figureSexes.flatMap((sex) => {
    const polygonsByMask = packedPolygons(sex)
    return figureSides.flatMap((side) =>
      muscleKeysByFilterSide[side].map((muscle) => {
        const polygons = polygonsByMask[`${side}:${muscle}`]
        if (!polygons) throw new Error(`The ${sex} figure shows no ${muscle} from the ${side}.`)
        const path = `/app-media/ui/muscle-filters/${sex}-${side}-${muscle.toLowerCase()}.webp`
        return svgPicture(path, markedBody(sex, side, polygons), listQuality)
      }),
    )
  })
}
