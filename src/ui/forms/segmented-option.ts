export interface SegmentedOption<Value = string> {
  /** Also the option's identity, so no two are alike. */
  value: Value
  label: string
  disabled?: boolean
}
