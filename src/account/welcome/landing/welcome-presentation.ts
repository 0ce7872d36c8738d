/*
 * Gathers the landing's texts and links for one language into a plain object, so that whoever
 * shows it needs neither the translator nor the rules for addresses. The builder looks up each
 * text once, when it is called, so another language needs another call. The links carry the same
 * locale, which keeps the visitor's language on the pages they lead to. The exported types are
 * derived from what the builder returns.
 */
import { type AppLocale, fallbackLocale, nativeNameOf } from '@/locales/manifest'
import type { MessageKey, Translate } from '@/locales/message-types'
import { legalRecord } from '@/services/auth/legal-record'
import type { WelcomeEntryIntent } from '../entry-intent'

/**
 * These three follow the builder's return value: a field added or renamed there changes the types
 * with it, and nothing has to be declared twice.
 */
export type WelcomePresentation = ReturnType<typeof buildWelcomePresentation>
export type WelcomeFeature = WelcomePresentation['features'][number]
export type EarlyAccessCopy = WelcomePresentation['earlyAccess']

/** The address that opens the landing in that language. "/" alone opens it in the one that was chosen last. */
export function localeLandingPath(locale: AppLocale): string {
  // The fallback language is named in the query instead of getting a path of its own. Any other
  // gets its path, so "de" gives "/de/" when it isn't the fallback.
  return locale === fallbackLocale ? `/?lang=${locale}` : `/${locale}/`
}

/** The address that opens the account entry. */
function welcomeEntryUrl(locale: AppLocale, intent: WelcomeEntryIntent): string {
  // The language and the intent travel in the query, so "en" with "login" gives
  // "/training?lang=en&entry=login".
  return `/training?lang=${locale}&entry=${intent}`
}

/** Everything that the landing says, in one language. */
export function buildWelcomePresentation(translate: Translate, locale: AppLocale) {
  // Binds the locale to a lookup without parameters. A text with a placeholder must call translate
  // itself, as the early access purpose and the current language label do.
  const text = (key: MessageKey) => translate(key, {}, { locale })

  // Kept as one nested object so that the form's texts can be handed on together under a single
  // type. The purpose names the privacy address from the legal record, so the address isn't
  // repeated in the translations.
  const earlyAccess = {
    open: text('earlyAccess.open'),
    title: text('earlyAccess.title'),
    intro: text('earlyAccess.intro'),
    platform: text('earlyAccess.platform'),
    iphone: text('earlyAccess.iphone'),
    ios: text('earlyAccess.ios'),
    android: text('earlyAccess.android'),
    email: text('earlyAccess.email'),
    purpose: translate('earlyAccess.purpose', { privacyEmail: legalRecord.privacyEmail }, { locale }),
    submit: text('earlyAccess.submit'),
    pending: text('earlyAccess.pending'),
    success: text('earlyAccess.success'),
    error: text('earlyAccess.error'),
    rateLimited: text('earlyAccess.rateLimited'),
    platformRequired: text('earlyAccess.platformRequired'),
  }

  // The ids are the same in every language, while label and description are translated, so code
  // that has to recognise a picture must go by its id. Several labels reuse keys from elsewhere in
  // the app, such as "tabs.stats" for progress: rewording one of those changes the landing too.
  const screenshots = [
    {
      id: 'home',
      label: text('session.homeTodayWorkoutEyebrow'),
      description: text('onboarding.welcome.previewHome'),
    },
    {
      id: 'exercise',
      label: text('exercise.exercise'),
      description: text('onboarding.welcome.previewExercise'),
    },
    {
      id: 'rest',
      label: text('restNotifications.progressTitle'),
      description: text('onboarding.welcome.previewRest'),
    },
    {
      id: 'muscle-score',
      label: text('onboarding.welcome.previewMuscleStimulusTitle'),
      description: text('onboarding.welcome.previewMuscleStimulus'),
    },
    {
      id: 'progress',
      label: text('tabs.stats'),
      description: text('onboarding.welcome.previewProgress'),
    },
    {
      id: 'weight',
      label: text('drill.weight'),
      description: text('onboarding.welcome.previewWeight'),
    },
  ]

  // Each entry needs the same three strings, because the feature type is taken from this array's
  // elements. The ids are typed as plain strings, so the type checker doesn't notice a misspelt
  // one.
  const features = [
    {
      id: 'train-your-way',
      title: text('onboarding.nextAction.trainYourWayTitle'),
      body: text('onboarding.nextAction.trainYourWayBody'),
    },
    {
      id: 'know-when-enough',
      title: text('onboarding.nextAction.knowWhenEnoughTitle'),
      body: text('onboarding.nextAction.knowWhenEnoughBody'),
    },
    {
      id: 'know-whats-next',
      title: text('onboarding.nextAction.knowWhatsNextTitle'),
      body: text('onboarding.nextAction.knowWhatsNextBody'),
    },
  ]

  // Start and login lead to the same page and differ only in the entry parameter. The Android
  // version and the download address are fixed values, the same for every language and independent
  // of each other: changing one leaves the other as it was.
  return {
    locale,
    earlyAccess,
    homeHref: localeLandingPath(locale),
    eyebrow: text('onboarding.welcome.eyebrow'),
    titlePrefix: text('onboarding.nextAction.titlePrefix'),
    titleHighlight: text('onboarding.nextAction.titleHighlight'),
    intro: text('onboarding.welcome.intro'),
    videoLabel: text('onboarding.welcome.description'),
    playLabel: text('common.play'),
    pauseLabel: text('media.pause'),
    muteLabel: text('media.mute'),
    unmuteLabel: text('media.unmute'),
    screenshots,
    features,
    previousLabel: text('common.previous'),
    nextLabel: text('common.next'),
    previewLabel: text('onboarding.welcome.sneakPeek'),
    navigationHint: text('onboarding.welcome.previewNavigation'),
    startLabel: text('onboarding.nextAction.startJourney'),
    startHref: welcomeEntryUrl(locale, 'start'),
    loginLabel: text('login.signInTab'),
    loginHref: welcomeEntryUrl(locale, 'login'),
    languageName: nativeNameOf(locale),
    languageCurrentLabel: translate('settings.appLanguageCurrent', { language: nativeNameOf(locale) }, { locale }),
    privacyLabel: text('legal.privacy.menuLabel'),
    privacyHref: `/privacy?lang=${locale}`,
    deletionLabel: text('legal.deletion.menuLabel'),
    deletionHref: `/account-deletion?lang=${locale}`,
    androidDownloadLabel: text('login.androidDownloadTitle'),
    androidBetaLabel: text('login.androidBetaLabel'),
    androidDownloadVersion: '1.0.50',
    androidDownloadHref: '/downloads/tovrik-android.apk',
    creditsLabel: text('login.androidCreditsLabel'),
  }
}
