/*
 * Turns a kind, a tone and an optional palette into SVG attributes and one inline style.
 * `iconDrawingOf` answers from a cache or calls `drawIcon`, which looks up the definition, works
 * out the colour variables and keeps those its parts use. The parts refer to variables by slot, so
 * the same parts serve any tone.
 */
import {
  type IconPalette,
  type IconTone,
  iconColourReference,
  iconStyleVariables,
  pickIconVariables,
} from './icon-colours'
import { type IconKind, iconDefinitionOf } from './icon-kinds'
import type { IconPart } from './icon-parts'

/** An icon as its elements and the inline style that colours them. */
interface IconDrawing {
  style: string
  parts: readonly { tag: IconPart['tag']; attrs: Record<string, string | number | undefined> }[]
}

function drawIcon(kind: IconKind, requestedTone: IconTone | undefined, palette?: IconPalette): IconDrawing {
  const { tone, secondaryTone, control, parts } = iconDefinitionOf(kind)
  const colours = iconStyleVariables(tone, secondaryTone, requestedTone ?? (control ? 'current' : 'default'), palette)
  // May hold duplicates and 'none'; neither adds a variable, since no variable name starts with
  // `--_tovrik-none`.
  const slots = parts.flatMap(({ fill, stroke }) => [fill, stroke])
  return {
    style: Object.entries(pickIconVariables(colours, slots))
      .map(([name, colour]) => `${name}:${colour}`)
      .join(';'),
    parts: parts.map(({ tag, attrs, fill, stroke, strokeWidth }) => ({
      tag,
      attrs: {
        ...attrs,
        fill: iconColourReference(fill),
        stroke: iconColourReference(stroke),
        'stroke-width': strokeWidth,
      },
    })),
  }
}

const drawings = new Map<string, IconDrawing>()

/** Each look is worked out once: a page has dozens of icons, most of them alike. */
export function iconDrawingOf(kind: IconKind, tone?: IconTone, palette?: IconPalette): IconDrawing {
  // The cache key has no palette in it, so a drawing with one must neither be read from the cache
  // nor stored there.
  if (palette) return drawIcon(kind, tone, palette)
  // A missing tone gives a key of its own, such as "star-empty undefined". It must not share one
  // with 'default', because a control without a tone takes the text colour.
  const look = `${kind} ${tone}`
  const drawing = drawings.get(look) ?? drawIcon(kind, tone)
  drawings.set(look, drawing)
  // Callers with the same look get the same object, so they must not change it.
  return drawing
}
