import type { ProgramSessionRecord } from '@/domain/plans/program-types'
import type { MessageKey, Translate } from '@/locales/message-types'

const categoryKeys: Readonly<Record<number, MessageKey>> = {
  1: 'drill.upperBody',
  2: 'drill.lowerBody',
  3: 'drill.fullBody',
  4: 'drill.core',
}

/** The names that are stored with generated sessions: they are Norwegian, and say no more than the category. */
const norwegianName = /^((over|under|hel|full)kropp|dag\s+\d+)(?!\p{L})/iu

/** What a program's session is called, on every screen: "Upper body", or "Push 1". */
export function programSessionName(
  { label, categoryId }: Pick<ProgramSessionRecord, 'label' | 'categoryId'>,
  translate: Translate,
): string {
  const key = categoryKeys[categoryId ?? 0]
  const isOwnName = label.trim() !== '' && !norwegianName.test(label.trim())
  return isOwnName || !key ? label.trim() : translate(key)
}

/** The session keys A to F as 1 to 6. */
export function sessionKeyNumber(sessionKey: string | null | undefined): number | null {
  const letter = sessionKey?.trim().toUpperCase() ?? ''
  return /^[A-F]$/.test(letter) ? 'ABCDEF'.indexOf(letter) + 1 : null
}

/** The day that a stored session label names: "Dag 3" is 3 and "Fullkropp B" is 2. */
export function parseProgramDayNumber(label: string | null | undefined): number | null {
  const text = label?.trim() ?? ''
  // Not \b, which takes "å" for the end of a word and would find the letter E in "tåe".
  const day = /(?:^|[^\p{L}\d])dag\s+(\d+)(?![\p{L}\d])/iu.exec(text)
  return day ? Number(day[1]) : sessionKeyNumber(/(?:^|[^\p{L}\d])([A-F])$/iu.exec(text)?.[1])
}
