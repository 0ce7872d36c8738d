/** The session keys A to F as 1 to 6. */
export function sessionKeyNumber(sessionKey: string | null | undefined): number | null {
  const letter = sessionKey?.trim().toUpperCase() ?? ''
  return /^[A-F]$/.test(letter) ? 'ABCDEF'.indexOf(letter) + 1 : null
}

/** The day that a stored session label names: "Dag 3" is 3 and "Fullkropp B" is 2. */
export function parseProgramDayNumber(label: string | null | undefined): number | null {
  const text = label?.trim() ?? ''
  // Not \b, which takes "å" for the end of a word and would find the letter E in "tåe".
  const day = /(?<![\p{L}\d])dag\s+(\d+)(?![\p{L}\d])/iu.exec(text)
  return day ? Number(day[1]) : sessionKeyNumber(/(?<![\p{L}\d])[A-F]$/iu.exec(text)?.[0])
}
