import type { SummaryHeroKind } from '@/domain/summary/day-summary-types'
import type { MessageKey, Translate } from '@/locales/message-types'

interface HeroTitleKeys {
  title: Extract<MessageKey, `day.summary.hero.${string}.title`>
  session?: Extract<MessageKey, `day.summary.hero.${string}.session`>
  completion?: Extract<MessageKey, `day.summary.hero.${string}.completion`>
}

export interface SummaryHeroTitle {
  key: HeroTitleKeys['title']
  session: string
  completion: string
  text: string
}

const withSession = (kind: Exclude<SummaryHeroKind, 'free_light'>): HeroTitleKeys => ({
  title: `day.summary.hero.${kind}.title`,
  session: `day.summary.hero.${kind}.session`,
})

const withCompletion = (kind: 'program_completed' | 'template_completed'): HeroTitleKeys => ({
  ...withSession(kind),
  completion: `day.summary.hero.${kind}.completion`,
})

const summaryHeroTitleKeys: Readonly<Record<SummaryHeroKind, HeroTitleKeys>> = {
  free_light: { title: 'day.summary.hero.free_light.title' },
  free_balanced: withSession('free_balanced'),
  free_strong: withSession('free_strong'),
  program_detour: withSession('program_detour'),
  program_partial: withSession('program_partial'),
  program_completed: withCompletion('program_completed'),
  template_detour: withSession('template_detour'),
  template_partial: withSession('template_partial'),
  template_completed: withCompletion('template_completed'),
}

/** Null for a stored kind that this version of the app doesn't know. */
export function summaryHeroTitle(kind: SummaryHeroKind, translate: Translate): SummaryHeroTitle | null {
  if (!Object.hasOwn(summaryHeroTitleKeys, kind)) return null
  const keys = summaryHeroTitleKeys[kind]
  const session = keys.session ? translate(keys.session) : ''
  const completion = keys.completion ? translate(keys.completion) : ''
  return { key: keys.title, session, completion, text: translate(keys.title, { session, completion }) }
}
