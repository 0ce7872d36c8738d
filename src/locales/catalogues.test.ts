import { describe, expect, it } from 'vitest'
import { repetitionsText } from '@/domain/naming/counted-words'
import { enMessages } from './en/messages'
import { flattenMessages } from './message-format'
import type { MessageKey } from './message-types'
import { localeMessageRegistry } from './registry'

const english = flattenMessages(enMessages)
const catalogues = await Promise.all(
  Object.entries(localeMessageRegistry).map(async ([code, load]) => [code, flattenMessages(await load())] as const),
)

/** Plurals that a language words alike for every count. */
const singleForms: Partial<Record<string, readonly MessageKey[]>> = {
  no: [
    'day.liveCoachNearThresholdTitle',
    'day.liveCoachBlockedTitle',
    'day.programEndDecisionSubtitle',
    'drill.equipmentLoadPlatePairCount',
    'drill.equipmentLoadPlatePairSummary',
    'drill.equipmentRemovalWarningPlans',
    'drill.variantCorrectConfirm',
    'drill.variantSetsMovedFeedback',
    'hypertrophy.muscleScore8wHeroBody',
  ],
  es: [
    'day.liveCoachNearThresholdTitle',
    'day.liveCoachBlockedTitle',
    'day.programEndDecisionSubtitle',
    'drill.equipmentRemovalWarningPlans',
    'drill.equipmentSettingsWeightCount',
    'hypertrophy.muscleScore8wHeroBody',
  ],
  fr: [
    'day.liveCoachNearThresholdTitle',
    'day.liveCoachBlockedTitle',
    'day.programEndDecisionSubtitle',
    'day.setProgress',
    'drill.equipmentRemovalWarningPlans',
    'drill.equipmentSettingsWeightCount',
    'hypertrophy.muscleScore8wHeroBody',
  ],
  it: [
    'day.liveCoachNearThresholdTitle',
    'day.liveCoachBlockedTitle',
    'day.programEndDecisionSubtitle',
    'drill.equipmentRemovalWarningPlans',
    'drill.equipmentSettingsWeightCount',
    'hypertrophy.muscleScore8wHeroBody',
  ],
  pt: [
    'day.liveCoachNearThresholdTitle',
    'day.liveCoachBlockedTitle',
    'day.programEndDecisionSubtitle',
    'drill.equipmentRemovalWarningPlans',
    'drill.equipmentSettingsWeightCount',
  ],
  nl: ['day.programEndDecisionSubtitle', 'drill.equipmentRemovalWarningPlans', 'hypertrophy.muscleScore8wHeroBody'],
  sv: ['drill.equipmentRemovalWarningPlans', 'drill.variantSetsMovedFeedback', 'hypertrophy.muscleScore8wHeroBody'],
  da: ['drill.equipmentRemovalWarningPlans', 'drill.variantSetsMovedFeedback', 'hypertrophy.muscleScore8wHeroBody'],
  de: [
    'day.liveCoachNearThresholdTitle',
    'day.liveCoachBlockedTitle',
    'day.programEndDecisionSubtitle',
    'day.programSetsRemaining',
    'day.setProgress',
    'drill.equipmentRemovalWarningPlans',
    'drill.equipmentSettingsWeightCount',
    'drill.graphSessionBasis',
    'hypertrophy.muscleScore8wHeroBody',
    'sync.preparingOffline',
  ],
  fi: [
    'day.liveCoachNearThresholdTitle',
    'day.liveCoachBlockedTitle',
    'day.programEndDecisionSubtitle',
    'drill.equipmentRemovalWarningPlans',
    'drill.equipmentSettingsWeightCount',
    'hypertrophy.muscleScore8wHeroBody',
  ],
  pl: [
    'day.liveCoachNearThresholdTitle',
    'day.liveCoachBlockedTitle',
    'day.programEndDecisionSubtitle',
    'day.programSetsRemaining',
    'day.setProgress',
    'drill.equipmentLoadPlatePairCount',
    'drill.equipmentRemovalWarningPlans',
    'drill.equipmentSettingsWeightCount',
    'drill.graphSessionBasis',
    'drill.roundsRemaining',
    'drill.showMoreVariantsAction',
    'drill.trainingLocationEquipmentCount',
    'drill.variantCorrectBody',
    'drill.variantCorrectConfirm',
    'drill.variantSetsMovedFeedback',
    'drill.workSetsRemaining',
    'hypertrophy.muscleScore8wHeroBody',
    'session.activityCalendar.sessions',
    'sync.preparingOffline',
  ],
}

/** Texts that tell the user to look for a control, with the labels they must name letter for letter. */
const quotedLabels: readonly (readonly [text: MessageKey, ...labels: MessageKey[]])[] = [
  ['legal.deletion.stepProfile', 'profileSnapshot.groups.account', 'settings.deleteAccount'],
  ['injuries.healthConsentLabel', 'injuries.markResolved'],
  ['login.emailAlreadyInUse', 'login.signInTab', 'login.signInButton'],
  ['restNotifications.permissionError', 'restNotifications.settingsTitle'],
  ['stats.recordsHelpBody', 'records.filterPush', 'records.filterPull', 'records.filterLegs'],
  ['drill.archiveExerciseConfirmBody', 'session.homeMenuSectionExercises', 'drill.hiddenExercisesTitle'],
  ['drill.createSelectionError', 'drill.selectorMenuCreate'],
  ['drill.createWizardMovementError', 'drill.createWizardMovementOtherLabel'],
  ['drill.equipmentFilterEnabledFeedback', 'drill.trainingLocationsTitle'],
  ['drill.equipmentFilterDisabledFeedback', 'drill.trainingLocationsTitle'],
  ['drill.exerciseFinderNoMatch', 'drill.stopReasonSkipRir'],
  ['drill.exerciseFinderUnsure', 'drill.stopReasonSkipRir'],
  ['drill.progressHelpLoadBody', 'drill.progressThresholdLabel'],
  ['drill.scoreHelpBelow', 'drill.progressThresholdLabel'],
  ['drill.starterFavoritesNoticeFavorites', 'drill.favoritesOnly', 'drill.browseGrouped'],
  ['drill.starterFavoritesNoticeGrouped', 'drill.browseGrouped'],
  ['drill.noFavoriteExercisesSelected', 'drill.browseGrouped'],
  [
    'drill.equipmentProfileNamePlaceholder',
    'onboarding.equipmentProfile.fullGymName',
    'onboarding.equipmentProfile.homeGymName',
  ],
  ['explanations.weightEntryMeaningIntro', 'drill.weightAndRegistrationTitle'],
  [
    'hypertrophy.muscleLoadHelpSetEquivalentBody',
    'hypertrophy.weeklyStatusInRange',
    'hypertrophy.weeklyStatusHighVolume',
  ],
  [
    'hypertrophy.recoveryHelpReadyBody',
    'hypertrophy.recoveryRestShort',
    'hypertrophy.recoveryPossible',
    'hypertrophy.recoveryReadyShort',
  ],
  ['onboarding.rirScale.body', 'drill.liveDeckRirHelpAction'],
  ['rirGuidance.explosive', 'drill.stopReasonSkipRir'],
  ['rirGuidance.complex', 'drill.stopReasonSkipRir'],
]

const withoutLiterals = (text: string) => text.replaceAll(/\{'[^']*'\}/g, '')

/** The sorted placeholder names of each alternative. */
const placeholdersOf = (text: string) =>
  text.split(' | ').map((alternative) => (alternative.match(/\{\w+\}/g) ?? []).sort().join())

/** What a screen relies on when it joins, breaks or hides a text. */
const outlineOf = (text: string) => ({
  empty: text === '',
  leadingBlank: /^\s/.test(text),
  trailingBlank: /\s$/.test(text),
  lines: text.split('\n').length,
})

describe.each(catalogues)('the %s catalogue', (code, texts) => {
  const textOf = (key: string) => texts.get(key) ?? ''
  const keysWhere = (isFaulty: (text: string) => boolean) => [...texts.keys()].filter((key) => isFaulty(textOf(key)))

  it('has the English keys, with the same alternatives and placeholders', () => {
    expect(new Set(texts.keys())).toEqual(new Set(english.keys()))
    for (const [key, text] of english) {
      const expected = placeholdersOf(text)
      const hasOneForm = singleForms[code]?.some((singleForm) => singleForm === key)
      expect.soft(placeholdersOf(textOf(key)), key).toEqual(hasOneForm ? expected.slice(-1) : expected)
    }
  })

  it('is empty, padded and broken into lines where the English is', () => {
    for (const [key, text] of english) expect.soft(outlineOf(textOf(key)), key).toEqual(outlineOf(text))
  })

  it('has a blank at an edge only where a screen joins the text to another', () => {
    expect(keysWhere((text) => text !== text.trim()).sort()).toEqual([
      'drill.loadSanityFarAboveCapacityBody',
      'drill.rirConsistencyEasyPrefix',
      'drill.rirConsistencyHeavyPrefix',
      'session.recommendedSuffix',
    ])
  })

  it('has no bare at sign, and no brace or bar outside the message syntax', () => {
    expect(keysWhere((text) => /[@{}|]/.test(withoutLiterals(text).replaceAll(/\{\w+\}| \| /g, '')))).toEqual([])
  })

  it('ends the lines about the next set in one full stop at most, also where "reps" is cut short', () => {
    const translate = (key: string, ..._: unknown[]) => textOf(key)
    const target = repetitionsText('6–8', { locale: code, translate })
    expect(keysWhere((text) => text.endsWith('{target}.') && target.endsWith('.'))).toEqual([])
  })

  it('quotes labels as their controls show them', () => {
    for (const [key, ...labels] of quotedLabels) {
      for (const label of labels) expect.soft(textOf(key), `${key} quotes ${label}`).toContain(textOf(label))
    }
  })

  it.each(['dates.', 'drill.exerciseFinderMovement'])('tells the texts of %s apart', (prefix) => {
    const family = [...texts].filter(([key]) => key.startsWith(prefix)).map(([, text]) => text)
    expect(family.filter((text, index) => family.indexOf(text) !== index)).toEqual([])
  })
})
