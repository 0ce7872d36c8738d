const inBothThemes = (colour: string) => ({ light: colour, dark: colour })

export const iconToneColours = {
  primary: { light: '#5f7a5c', dark: '#8ba888' },
  red: { light: '#b91c1c', dark: '#fca5a5' },
  emerald: inBothThemes('#20b58b'),
  amber: inBothThemes('#f4bd42'),
  orange: { light: '#f97316', dark: '#fdba74' },
  coral: inBothThemes('#ef8065'),
  rose: inBothThemes('#ed7993'),
  teal: inBothThemes('#25c9b5'),
  cyan: inBothThemes('#20c8e4'),
  sky: inBothThemes('#8bceed'),
  violet: inBothThemes('#b798e8'),
} as const

export const iconGroundColours = { ink: '#172016', paper: '#fff2d9', highlight: '#ffffff' } as const

export type IconToneName = keyof typeof iconToneColours

/** What a caller may ask for: the kind's own tone, the danger tone, the text colour or a tone by name. */
export type IconTone = 'default' | 'danger' | 'current' | IconToneName

type GroundSlot = keyof typeof iconGroundColours
type ToneSlot = 'accent' | 'secondary'

/** A part of a drawing names a slot, never a colour. */
export type IconSlot = GroundSlot | ToneSlot | 'none'

/** Colours that replace a slot's outright, in both themes. */
export type IconPalette = Partial<Record<GroundSlot | ToneSlot, string | null>>

function accentToneFor(ownTone: IconToneName, requested: IconTone): IconToneName | 'current' {
  if (requested === 'danger') return 'red'
  if (requested === 'default') return ownTone
  return requested === 'current' || requested in iconToneColours ? requested : ownTone
}

function toneColour(tone: IconToneName | 'current', theme: 'light' | 'dark'): string {
  if (tone === 'current') return 'currentColor'
  const colour = `var(--tovrik-tone-${tone}, ${iconToneColours[tone][theme]})`
  return theme === 'dark' ? `var(--tovrik-tone-${tone}-dark, ${colour})` : colour
}

/**
 * The inline style that colours one icon. A stylesheet can re-colour a slot with `--tovrik-icon-<slot>`, and a tone
 * with `--tovrik-tone-<tone>` or `--tovrik-tone-<tone>-dark`; a palette holds over both.
 */
export function iconStyleVariables(
  ownTone: IconToneName,
  secondaryTone: IconToneName = 'amber',
  requestedTone: IconTone = 'default',
  palette: IconPalette = {},
) {
  const accentTone = accentToneFor(ownTone, requestedTone)
  const slotColour = (slot: keyof IconPalette, fallback: string) =>
    palette[slot] ?? `var(--tovrik-icon-${slot}, ${fallback})`

  return {
    '--_tovrik-ink': slotColour('ink', iconGroundColours.ink),
    '--_tovrik-paper': slotColour('paper', iconGroundColours.paper),
    '--_tovrik-highlight': slotColour('highlight', iconGroundColours.highlight),
    '--_tovrik-accent-light': slotColour('accent', toneColour(accentTone, 'light')),
    '--_tovrik-secondary-light': slotColour('secondary', toneColour(secondaryTone, 'light')),
    '--_tovrik-accent-dark': slotColour('accent', toneColour(accentTone, 'dark')),
    '--_tovrik-secondary-dark': slotColour('secondary', toneColour(secondaryTone, 'dark')),
  }
}

type IconVariables = ReturnType<typeof iconStyleVariables>

/** Only the variables of these slots. Most drawings have one or two, and a screen has dozens of drawings. */
export function pickIconVariables(variables: IconVariables, slots: readonly IconSlot[]): Partial<IconVariables> {
  const isUsed = ([name]: [string, string]) => slots.some((slot) => name.startsWith(`--_tovrik-${slot}`))
  return Object.fromEntries(Object.entries(variables).filter(isUsed))
}

export function iconColourReference(slot: IconSlot): string {
  return slot === 'none' ? 'none' : `var(--_tovrik-${slot})`
}
