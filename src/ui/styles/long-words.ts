/**
 * For a tight place, where a word of so many letters would else be cut or broken: its letters are set narrower. What stands
 * in one list narrows together, so join its texts. A word with a hyphen breaks there.
 */
export function longWordClass(text: string, letters: number): string | undefined {
  return text.split(/[\s-]/).some((word) => word.length >= letters) ? 'font-stretch-75%' : undefined
}
