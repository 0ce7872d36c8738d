import { defineStore } from 'pinia'
import { computed, ref, watch } from 'vue'
import { exerciseLocales } from '@/locales/exercise-texts/locales'
import { type AppLocale, type CatalogLocale, catalogLocaleOf } from '@/locales/manifest'
import { readDeviceSetting, writeDeviceSetting } from '@/services/cache/device-settings'
import { loadLocale } from '@/services/i18n/message-loading'
import { languageStorageKey, setDocumentLanguage } from '@/services/i18n/start-locale'
import { currentLocale, setCurrentLocale } from '@/services/i18n/translate'
import { captureClientError } from '../errors/capture-client-error'

/** "auto" follows the interface language. */
export type DrillLanguageSetting = 'auto' | CatalogLocale

const drillLanguageStorageKey = 'app.drillLanguage'

// The texts at hand stand in for those that didn't arrive, so there is nothing to tell the user.
function reportMissingTexts(error: unknown) {
  captureClientError(error, { source: 'language.load', severity: 'warning' })
}

/** The language of the interface, and the one in which exercises are named. */
export const useLanguageStore = defineStore('language', () => {
  const stored = readDeviceSetting(drillLanguageStorageKey)
  const drillLanguageSetting = ref<DrillLanguageSetting>(exerciseLocales.find((locale) => locale === stored) ?? 'auto')

  const language = computed(() => currentLocale.value)
  const drillLanguage = computed(() =>
    drillLanguageSetting.value === 'auto' ? catalogLocaleOf(language.value) : drillLanguageSetting.value,
  )

  // Movement patterns and stand-ins such as "Unknown exercise" are messages in the drill language.
  watch(drillLanguage, (locale) => loadLocale(locale).catch(reportMissingTexts), { immediate: true })

  /** In force at once; resolves when the language's texts have arrived. */
  function setLanguage(locale: AppLocale): Promise<void> {
    setDocumentLanguage(locale)
    writeDeviceSetting(languageStorageKey, locale)
    return setCurrentLocale(locale).catch(reportMissingTexts)
  }

  function setDrillLanguage(setting: DrillLanguageSetting) {
    drillLanguageSetting.value = setting
    writeDeviceSetting(drillLanguageStorageKey, setting)
  }

  return { language, drillLanguage, drillLanguageSetting, setLanguage, setDrillLanguage }
})
