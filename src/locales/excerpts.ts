import type { AppLocale } from './manifest'
import type { MessageTree } from './message-format'

/** The texts that one of the first screens can show. Everything else needs the whole catalogue. */
export type ExcerptName = 'start' | 'welcome' | 'home' | 'log'

/** The build fills this (`scripts/web-build/first-screens`). Where it is empty, the whole catalogue serves. */
export const excerptRegistry: Partial<Record<AppLocale, Record<ExcerptName, () => Promise<MessageTree>>>> = {}
