import type { Wording } from '@/locales/message-types'
import { upperFirst } from './letter-case'

/** The head of a narrow column, which has no room for the whole word. */
export function repetitionsHeading({ locale, translate }: Wording): string {
  return upperFirst(translate('drill.repetitionsShort'), locale)
}
