/** Gives the last result for `owner` again while its inputs are the very same values; else computes a new one. */
export type RecordMemo<Result> = (owner: object, inputs: readonly unknown[], compute: () => Result) => Result

/** A result is kept no longer than the record that owns it, and is shared: never change one. */
export function createRecordMemo<Result>(): RecordMemo<Result> {
  const latest = new WeakMap<object, { inputs: readonly unknown[]; result: Result }>()
  return (owner, inputs, compute) => {
    const known = latest.get(owner)
    if (known?.inputs.length === inputs.length && known.inputs.every((input, place) => input === inputs[place])) {
      return known.result
    }
    const result = compute()
    latest.set(owner, { inputs, result })
    return result
  }
}
