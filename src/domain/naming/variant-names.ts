const openers = '([{'
const closers = ')]}'

/** For each bracket that has a partner, the partner's position. */
function bracketPartners(text: string): Map<number, number> {
  const partners = new Map<number, number>()
  const open: number[] = []
  for (const { 0: bracket, index } of text.matchAll(/[()[\]{}]/g)) {
    const opener = open.at(-1)
    if (openers.includes(bracket)) open.push(index)
    else if (opener !== undefined && openers.indexOf(text.charAt(opener)) === closers.indexOf(bracket)) {
      open.pop()
      partners.set(opener, index).set(index, opener)
    }
  }
  return partners
}

/** A part of a name without stray or enclosing brackets: "(wide)" and "wide)" give "wide"; "Row (cable)" stays. */
export function cleanVariantLabel(label: string): string {
  const text = label.replace(/\s+/g, ' ').trim()
  if (/^[()[\]{} ]*$/.test(text)) return ''
  const partners = bracketPartners(text)
  const last = text.length - 1
  if (partners.get(0) === last) return cleanVariantLabel(text.slice(1, -1))
  if (openers.includes(text.charAt(0)) && !partners.has(0)) return cleanVariantLabel(text.slice(1))
  if (closers.includes(text.charAt(last)) && !partners.has(last)) return cleanVariantLabel(text.slice(0, -1))
  return text
}

/** "Bench press · Narrow grip, Paused (Smith)"; whatever is empty is left out with its punctuation. */
export function composeGroupedDisplayName(base: string, qualifier: string, parts: readonly string[]): string {
  const modifiers = parts.map(cleanVariantLabel).filter(Boolean).join(', ')
  const name = [cleanVariantLabel(base), modifiers].filter(Boolean).join(' · ')
  const cleanQualifier = cleanVariantLabel(qualifier)
  return cleanQualifier ? `${name} (${cleanQualifier})`.trim() : name
}
