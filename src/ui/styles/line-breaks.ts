/**
 * A number stays beside its words: "20 exercises ·" and, below, "7.27 tonnes". Those of "7. Training" and "6e training" do
 * too.
 */
export function keepFiguresWhole(text: string): string {
  return text.replace(/(?<!·) (?=\d)|(?<=\d[.e]?) (?=\p{L})/gu, '\u00a0')
}
