/*
 * Provides the German coaching text around logging a set: feedback on how hard it was, the next
 * suggestion, and explanations of goals and progression. Feedback is split by direction, harder or
 * easier than planned, and then by size as slight, moderate or large. A separate pool of short
 * cheers is grouped by how close the set came to its target, from `hit` to `far`; the further off,
 * the more the lines acknowledge the logged set instead of the accuracy. The goal texts then
 * explain where a suggestion comes from, or why no specific weight can be given.
 */
import type { drillGuidance as english } from '../../en/drill/guidance'
import type { Translation } from '../../message-types'

/**
 * Each cheer group has ten lines keyed '0' to '9', so an index of 10 finds nothing. Some texts
 * nest: `setLoggerGoalReserve` with RIR 2 gives "2 saubere Wiederholungen in Reserve (RIR)", which
 * fits the `{reserve}` slot of the effort instruction; for 1 the separate
 * `setLoggerGoalReserveOne` is needed. `setLoggerGoalProgressionRir` states the rule in words:
 * with the reps done, RIR 2 in the last planned set permits progression, RIR 0 keeps the weight,
 * and without RIR only reps count. The `setLoggerGoalLoad…` texts each give a different reason for
 * a missing weight, so they are not interchangeable.
 */
export const drillGuidance = {
  inSessionGuidanceHarder: {
    slight: 'Etwas anstrengender als vorgesehen.',
    moderate: 'Deutlich anstrengender als vorgesehen.',
    large: 'Viel anstrengender als vorgesehen.',
  },
  inSessionGuidanceOnTarget: 'Genau so anstrengend wie vorgesehen.',
  inSessionGuidanceCelebration: {
    hit: {
      '0': 'Klasse!',
      '1': 'Voll getroffen!',
      '2': 'Genau ins Ziel!',
      '3': 'Genau richtig!',
      '4': 'Volltreffer!',
      '5': 'Super kontrolliert!',
      '6': 'Auf den Punkt!',
      '7': 'Das hat gesessen!',
      '8': 'Perfekt eingeteilt!',
      '9': 'Ziel erreicht!',
    },
    near: {
      '0': 'Gute Arbeit!',
      '1': 'Schöner Einsatz!',
      '2': 'Bravo!',
      '3': 'Stark!',
      '4': 'Gut gemacht!',
      '5': 'Schön im Fluss!',
      '6': 'Schön kontrolliert!',
      '7': 'Solide!',
      '8': 'Saubere Arbeit!',
      '9': 'Abgeliefert!',
    },
    off: {
      '0': 'Bravo!',
      '1': 'Satz im Kasten!',
      '2': 'Sauber eingetragen!',
      '3': 'Der Einsatz zählt!',
      '4': 'Schöner Einsatz!',
      '5': 'Sie bleiben dran!',
      '6': 'Weiter so!',
      '7': 'Gute Arbeit!',
      '8': 'Wieder ein Satz mehr!',
      '9': 'Schön durchgezogen!',
    },
    far: {
      '0': 'Eingetragen!',
      '1': 'Satz im Kasten!',
      '2': 'Wieder ein Satz mehr!',
      '3': 'Satz geschafft!',
      '4': 'Sie bleiben dran!',
      '5': 'Von hier geht es weiter!',
      '6': 'Gut, dass Sie durchgezogen haben!',
      '7': 'Der Einsatz zählt!',
      '8': 'Satz notiert!',
      '9': 'Gut, dass Sie es eintragen!',
    },
  },
  inSessionGuidanceEasier: {
    slight: 'Etwas leichter als vorgesehen.',
    moderate: 'Deutlich leichter als vorgesehen.',
    large: 'Viel leichter als vorgesehen.',
  },
  inSessionGuidanceNext: 'Nächster Vorschlag: {target}',
  inSessionGuidanceNextEntered: 'Als Nächstes: {target}',
  inSessionGuidanceNextAdjusted: 'Der nächste Vorschlag richtet sich nach Ihrem letzten Arbeitssatz: {target}',
  inSessionGuidanceNextAdjustedHarder:
    'Sie haben RIR {actualRir} angegeben, das Ziel war {targetRir}. Der nächste Vorschlag ist neu berechnet: {target}',
  inSessionGuidanceNextAdjustedOnTarget: 'Sie haben das RIR-Ziel getroffen. Nächster Vorschlag: {target}',
  inSessionGuidanceNextAdjustedEasier:
    'Sie haben RIR {actualRir} angegeben, das Ziel war {targetRir}. Der nächste Vorschlag ist neu berechnet: {target}',
  inSessionGuidancePriorityRir: 'Am wichtigsten: Hören Sie bei RIR {rir} auf.',
  inSessionGuidancePriorityRirAdjusted: 'Hören Sie weiterhin bei RIR {rir} auf.',
  inSessionGuidancePriorityWarmup: 'Am wichtigsten: Hier geht es nur ums Aufwärmen.',
  inSessionGuidanceThresholdReached: 'Empfohlene Menge in diesem Training erreicht: {muscle}.',
  startSuggestionCoachTargetingTitle: 'Arbeitssätze',
  liveDeckSuggestionsEnabled: 'Vorschlägen folgen',
  liveDeckSuggestionsEnabledFeedback: 'Vorschläge sind an',
  liveDeckSuggestionTitleSavedWorkout: 'Aus dem gespeicherten Training',
  liveDeckSuggestionTitleProgram: 'Programm für heute',
  liveDeckSuggestionTitleDeload: 'Leichtes Training',
  setLoggerSuggestionsComplete: 'Die Vorschläge für heute sind in dieser Übung geschafft.',
  aboutTodaysSuggestion: 'Über den heutigen Vorschlag',
  setLoggerGoalWarmupTitle: 'Aufwärmen',
  setLoggerGoalWarmupStart: 'Vor den Arbeitssätzen beginnen Sie mit Aufwärmsätzen.',
  setLoggerGoalWarmupFirstPattern:
    'Für diese Bewegung haben Sie in diesem Training noch keine Arbeitssätze eingetragen.',
  liveDeckSkipWarmup: 'Gleich zu den Arbeitssätzen',
  liveDeckStartWithoutWarmup: 'Übung ohne Aufwärmen starten',
  setLoggerGoalWarmupRecommended: 'Wir empfehlen, sich vor den Arbeitssätzen aufzuwärmen.',
  setLoggerGoalRirRange:
    'Das Ziel ist RIR {range}. Sie müssen nicht genau die Mitte treffen. Tragen Sie nach dem Satz Ihre beste Schätzung ein.',
  setLoggerGoalRirEstimate:
    'Die RIR ist eine Schätzung. Sie müssen das Ziel nicht genau treffen. Tragen Sie ein, wie viele saubere Wiederholungen Sie wohl noch geschafft hätten.',
  setLoggerGoalProgressionTitle: 'Steigerung fürs nächste Training',
  setLoggerGoalProgressionReps:
    'Arbeiten Sie sich in jedem geplanten Arbeitssatz an die obere Wiederholungszahl heran. Bleiben Sie in allen Arbeitssätzen bei gleichem Gewicht und gleicher Ausrüstung, dann gibt es einen neuen Vorschlag zur Steigerung.',
  setLoggerGoalProgressionRir:
    'Sind die Wiederholungen geschafft, erlaubt RIR 1 oder mehr im letzten geplanten Satz eine Steigerung. Bei RIR 0 bleibt das Gewicht gleich. Ohne RIR zählen nur die Wiederholungen. Liegen sie unter der unteren Zahl, kann der nächste Vorschlag leichter ausfallen.',
  setLoggerGoalProgressionSteps:
    'Steigerung kann mehr Gewicht, weniger Unterstützung oder mehr Wiederholungen heißen, je nach Übung und Ausrüstung. Bei großen Gewichtsschritten sind oft zuerst mehr Wiederholungen nötig.',
  setLoggerGoalNextEffortTitle: 'RIR-Ziel für den nächsten Arbeitssatz',
  setLoggerGoalEffortInstruction: 'Hören Sie auf, wenn Sie glauben, noch {reserve} zu haben.',
  setLoggerGoalEffortInstructionFlexible:
    'Hören Sie auf, wenn Sie glauben, noch {reserve} zu haben. Es dürfen auch weniger oder mehr Wiederholungen sein als vorgeschlagen.',
  setLoggerGoalReserve: '{rir} saubere Wiederholungen in Reserve (RIR)',
  setLoggerGoalReserveOne: '{rir} saubere Wiederholung in Reserve (RIR)',
  setLoggerGoalFreeSuggestionRir:
    'Nehmen Sie die Vorschläge als Ausgangspunkt. Tragen Sie ein, was Sie wirklich machen.',
  setLoggerGoalFreeSuggestionRirAdaptive:
    'Der Vorschlag beruht auf früheren Sätzen dieser Übung. Was Sie eintragen, fließt in den nächsten Vorschlag ein.',
  setLoggerGoalFreeSuggestionRirAdjusted: 'Der Vorschlag ist an den Satz angepasst, den Sie gerade gemacht haben.',
  setLoggerGoalFreeSuggestionRirLowConfidence:
    'Zu dieser Übung gibt es noch wenig Verlauf. Tasten Sie sich vorsichtig an das Gewicht heran.',
  setLoggerGoalFreeSuggestionRirNoLoad: 'Wählen Sie ein Startgewicht, das Sie kontrolliert bewegen können.',
  setLoggerGoalFreeSuggestion: 'Nehmen Sie die Vorschläge als Ausgangspunkt. Tragen Sie ein, was Sie wirklich machen.',
  setLoggerGoalSavedWorkout:
    'Sätze und Wiederholungen folgen Ihrem gespeicherten Training. Tragen Sie ein, was Sie wirklich machen.',
  setLoggerGoalProgram:
    'Sätze und Wiederholungen folgen Ihrem Programm. Was Sie eintragen, bestimmt das Gewicht beim nächsten Mal mit.',
  setLoggerGoalProgramDeload: 'Das ist ein leichtes Training. Nehmen Sie das geplante Gewicht oder weniger.',
  setLoggerGoalLoadSetupMissing:
    'Die Gewichtsschritte der Maschine sind nicht eingetragen, deshalb kann Tovrik kein bestimmtes Gewicht wählen.',
  setLoggerGoalLoadNoEquipmentMatch: 'Keines Ihrer eingetragenen Gewichte liegt im berechneten Bereich.',
  setLoggerGoalLoadHistoryMissing:
    'Tovrik hat noch nicht genug Sätze mit RIR, um ein Gewicht für diese Übung zu wählen.',
  setLoggerGoalLoadTemplateMissing: 'Im gespeicherten Training steht kein bestimmtes Gewicht.',
  setLoggerGoalLoadProgramMissing:
    'Tovrik weiß aus früheren Trainings noch zu wenig, um ein bestimmtes Gewicht vorzuschlagen.',
} as const satisfies Translation<typeof english>
