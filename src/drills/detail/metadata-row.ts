/** One labelled fact about a drill. */
export interface DrillMetadataRow {
  key: string
  label: string
  /** Trimmed, and never empty. */
  value: string
}

type RowValue = string | number | boolean | null | undefined

/** A fact that may turn out to be unknown. */
export type RowDraft = readonly [key: string, label: string, value: RowValue]

/** The rows that have something to say. Zero and false do. */
export function presentRows(drafts: readonly RowDraft[]): DrillMetadataRow[] {
  return drafts
    .map(([key, label, value]) => ({ key, label, value: String(value ?? '').trim() }))
    .filter(({ value }) => value !== '')
}
