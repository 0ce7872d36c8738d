import {
  type FigureSex,
  type FigureSide,
  figurePictureArea,
  muscleFigureImages,
} from '@/widgets/muscles/figure/figure-geometry'
import { figurePicture, packedPolygons } from '../../figure/figure-files'
import { palette } from '../figure/palette'

/** A whole body in figure units, with these muscles in their colours as far as they are seen from that side. */
export function markedBody(sex: FigureSex, side: FigureSide, colours: Readonly<Record<string, string>>): string {
  const { x, y, height } = figurePictureArea(sex, side)
  const scale = height / muscleFigureImages[sex].sourceHeight
  const polygonsByMask = packedPolygons(sex)
  const marks = Object.entries(colours).flatMap(([muscle, colour]) =>
    (polygonsByMask[`${side}:${muscle}`] ?? []).map((points) => `<polygon points="${points}" fill="${colour}"/>`),
  )
  return `<g transform="translate(${x} ${y}) scale(${scale})">${figurePicture(sex, side)}</g>
    <g stroke="${palette.ink}" stroke-width="1.5" stroke-linejoin="round">${marks.join('')}</g>`
}
