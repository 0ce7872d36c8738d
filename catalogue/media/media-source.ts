import sharp, { type WebpOptions } from 'sharp'

/** A picture or a sound that the build makes. */
export interface MediaSource {
  /** Where the app asks for it, from the root. */
  path: string
  /** Everything that the bytes depend on. They are made anew only when this text changes. */
  contentKey: string
  render(): Uint8Array | Promise<Uint8Array>
}

const drawingQuality: WebpOptions = { quality: 78, alphaQuality: 70, effort: 2 }
/** What a list shows has to be as light as a thumbnail. */
export const listQuality: WebpOptions = { quality: 50, alphaQuality: 10, effort: 4 }

/** A WebP of the size that the drawing states in `width` and `height`. */
export function svgPicture(path: string, svg: string, options: WebpOptions = {}): MediaSource {
  const webp = { ...drawingQuality, ...options }
  return {
    path,
    contentKey: JSON.stringify(webp) + svg,
    render: () => sharp(Buffer.from(svg)).webp(webp).toBuffer(),
  }
}
