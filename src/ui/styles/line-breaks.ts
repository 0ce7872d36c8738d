/**
 * A number stays beside its words: "20 exercises ·" and, below, "7.27 tonnes". Those of "7. Training" and "6e training" do
 * too.
 */
export function keepFiguresWhole(text: string): string {
  // An iPhone before iOS 16.4 can't look behind itself in a pattern.
  return text.replace(/(^|[^·]) (?=\d)/g, '$1\u00a0').replace(/(\d[.e]?) (?=\p{L})/gu, '$1\u00a0')
}
