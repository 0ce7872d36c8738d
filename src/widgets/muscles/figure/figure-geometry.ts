import { finiteOrNull } from '@/domain/basics/unknown-values'

export type FigureSex = 'male' | 'female'
export type FigureSide = 'front' | 'back'

const muscleFigureViewWidth = 210
const muscleFigureViewHeight = 416
export const muscleFigureViewArea = { x: -5, y: -8, width: muscleFigureViewWidth, height: muscleFigureViewHeight }
export const muscleFigureViewBox = Object.values(muscleFigureViewArea).join(' ')

/** The height of the body picture, in figure units. */
const muscleMaskFigureHeight = 402

const placement = { sourceWidth: 640, sourceHeight: 1560, frontOffsetX: 20, backOffsetX: 20, imageOffsetY: -3 }

export const muscleFigureImages = {
  male: { frontHref: '/logo/tovrikman-front.png', backHref: '/logo/tovrikman-back.png', ...placement },
  female: { frontHref: '/logo/tovrikwoman-front.png', backHref: '/logo/tovrikwoman-back.png', ...placement },
} as const

/** Where the body picture lies, in figure units. */
export function figurePictureArea(sex: FigureSex, side: FigureSide) {
  const image = muscleFigureImages[sex]
  return {
    x: image[`${side}OffsetX`],
    y: image.imageOffsetY,
    width: (image.sourceWidth / image.sourceHeight) * muscleMaskFigureHeight,
    height: muscleMaskFigureHeight,
  }
}

export function figureClipArea(side: FigureSide) {
  return { x: 20, y: muscleFigureViewArea.y, width: side === 'front' ? 165 : 168, height: muscleFigureViewHeight }
}

export interface BodyScale {
  horizontal: number
  vertical: number
}

export function bodyScaleOf(options: {
  scale: number
  bodyScale: number
  bodyWidth: number
  preserveBodyAspect: boolean
}): BodyScale {
  const vertical = (options.bodyScale || 1) * (options.scale || 1)
  return { horizontal: options.preserveBodyAspect ? vertical : vertical * (options.bodyWidth || 1), vertical }
}

/** The body grows about the top of its head. */
export function bodyTransform({ horizontal, vertical }: BodyScale): string {
  return `translate(100 0) scale(${horizontal} ${vertical}) translate(-100 0)`
}

/** How far the feet reach below the view box, in percent of the view's width. */
export function feetOverhangPercent({ vertical }: BodyScale): number {
  const feet = (placement.imageOffsetY + muscleMaskFigureHeight) * vertical
  return (Math.max(0, feet - (muscleFigureViewArea.y + muscleFigureViewHeight)) / muscleFigureViewWidth) * 100
}

type Length = number | string | null | undefined

export interface FigureViewSize {
  width?: number | string
  height?: number | string
}

const viewRatio = muscleFigureViewWidth / muscleFigureViewHeight
const sizeForWidth = (width: number) => ({ width, height: width / viewRatio })
const sizeForHeight = (height: number) => ({ width: height * viewRatio, height })

/** One view's size: the largest that fits the numbers given. Other lengths ("100%") are left to the browser. */
export function figureViewSize(width: Length, height: Length, scale: number): FigureViewSize {
  const factor = scale || 1
  const [numericWidth, numericHeight] = [finiteOrNull(width), finiteOrNull(height)]
  if (numericWidth !== null && (numericHeight === null || numericWidth / viewRatio <= numericHeight)) {
    return sizeForWidth(numericWidth * factor)
  }
  if (numericHeight !== null) return sizeForHeight(numericHeight * factor)
  return width || height ? { width: width || undefined, height: height || undefined } : sizeForWidth(90 * factor)
}

/** Pixels between the front and the back view; below 0 they overlap. */
export function figureViewDistance(spacing: number): number {
  if (spacing <= -8) return -32
  if (spacing <= -6) return -24
  if (spacing <= -4) return -16
  if (spacing < 2) return -8
  if (spacing < 4) return 0
  if (spacing < 6) return 2
  if (spacing < 8) return 6
  return spacing < 10 ? 8 : 10
}
