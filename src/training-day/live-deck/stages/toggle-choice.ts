/** Pressing the chosen value again takes the choice back. */
export function toggleChoice(input: {
  currentValue: number | null
  choiceMade: boolean
  pressedValue: number
}): number | null {
  return input.choiceMade && input.currentValue === input.pressedValue ? null : input.pressedValue
}
