import { shallowRef, triggerRef } from 'vue'
import { type ExcerptName, excerptRegistry } from '@/locales/excerpts'
import { type AppLocale, fallbackLocale } from '@/locales/manifest'
import { flattenMessages, type PreparedMessage, prepareMessage } from '@/locales/message-format'
import { localeMessageRegistry } from '@/locales/registry'

/** What a piece of code can show: the texts of one of the first screens, or any. */
export type Portion = ExcerptName | 'whole'

interface Language {
  code: AppLocale
  messages: Map<string, PreparedMessage>
  portions: Set<Portion>
}

/** The languages that were asked for, each with what has arrived of it. */
const languages = new Map<string, Language>()
/** Read only for a stand-in, so that an arrival redraws nothing that has its text already. */
const watchedLanguages = shallowRef(languages)
/** What the code that has been fetched so far can show. */
const neededPortions = new Set<Portion>(['start'])

const holds = ({ portions }: Language, portion: Portion) => portions.has('whole') || portions.has(portion)

function languageOf(code: AppLocale): Language {
  const language = languages.get(code) ?? { code, messages: new Map(), portions: new Set() }
  languages.set(code, language)
  return language
}

async function loadPortion(language: Language, portion: Portion): Promise<void> {
  if (holds(language, portion)) return
  const fetchExcerpt = portion === 'whole' ? undefined : excerptRegistry[language.code]?.[portion]
  const texts = await (fetchExcerpt ?? localeMessageRegistry[language.code])()
  if (holds(language, portion)) return
  for (const [key, text] of flattenMessages(texts)) language.messages.set(key, prepareMessage(text))
  language.portions.add(fetchExcerpt ? portion : 'whole')
  triggerRef(watchedLanguages)
}

export async function loadLocale(code: AppLocale): Promise<void> {
  const language = languageOf(code)
  await Promise.all([...neededPortions].map((portion) => loadPortion(language, portion)))
}

async function requirePortion(portion: Portion): Promise<void> {
  neededPortions.add(portion)
  await Promise.allSettled([...languages.values()].map((language) => loadPortion(language, portion)))
  const hasArrived = [...languages.values()].some((language) => holds(language, portion))
  if (!hasArrived) await loadPortion(languageOf(fallbackLocale), portion)
}

/** Holds a piece of code back until its texts are here. Whatever is fetched to be shown goes through this. */
export async function withMessages<Piece>(portion: Portion, piece: Promise<Piece>): Promise<Piece> {
  const [fetched] = await Promise.all([piece, requirePortion(portion)])
  return fetched
}

/** Every language has every key, so any text at hand can stand in for one that is on its way. */
function standInFor(key: string): PreparedMessage | undefined {
  const atHand = [languages.get(fallbackLocale), ...watchedLanguages.value.values()]
  return atHand.find((language) => language?.messages.has(key))?.messages.get(key)
}

export function findMessage(code: string, key: string): PreparedMessage | undefined {
  const message = languages.get(code)?.messages.get(key) ?? standInFor(key)
  // The build can't see a key that is put together from its very first word on. Its text follows with all the others.
  if (message === undefined && !neededPortions.has('whole')) requirePortion('whole').catch(() => {})
  return message
}
