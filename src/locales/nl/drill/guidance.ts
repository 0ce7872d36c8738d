import type { drillGuidance as english } from '../../en/drill/guidance'
import type { Translation } from '../../message-types'

export const drillGuidance = {
  inSessionGuidanceHarder: {
    slight: 'Iets zwaarder dan het inspanningsdoel.',
    moderate: 'Duidelijk zwaarder dan het inspanningsdoel.',
    large: 'Veel zwaarder dan het inspanningsdoel.',
  },
  inSessionGuidanceOnTarget: 'Je hebt het inspanningsdoel gehaald.',
  inSessionGuidanceCelebration: {
    hit: {
      0: 'Geweldig!',
      1: 'Die zat!',
      2: 'Precies op je doel!',
      3: 'Precies goed!',
      4: 'Schot in de roos!',
      5: 'Mooie controle!',
      6: 'Helemaal raak!',
      7: 'Die is binnen!',
      8: 'Perfect gedoseerd!',
      9: 'Doel gehaald!',
    },
    near: {
      0: 'Goed werk!',
      1: 'Mooie inspanning!',
      2: 'Goed gedaan!',
      3: 'Sterk!',
      4: 'Heel goed!',
      5: 'Lekker ritme!',
      6: 'Netjes onder controle!',
      7: 'Solide!',
      8: 'Mooi werk!',
      9: 'Goed neergezet!',
    },
    off: {
      0: 'Goed gedaan!',
      1: 'Die set staat!',
      2: 'Netjes geregistreerd!',
      3: 'De inspanning telt!',
      4: 'Mooie inspanning!',
      5: 'Je houdt de vaart erin!',
      6: 'Ga zo door!',
      7: 'Goed werk!',
      8: 'Weer een set geregistreerd!',
      9: 'Goed doorgezet!',
    },
    far: {
      0: 'Geregistreerd!',
      1: 'Die set staat!',
      2: 'Weer een set geregistreerd!',
      3: 'Set voltooid!',
      4: 'Je houdt de vaart erin!',
      5: 'Op naar de volgende!',
      6: 'Goed dat je doorzette!',
      7: 'De inspanning telt!',
      8: 'Set genoteerd!',
      9: 'Goed dat je het bijhoudt!',
    },
  },
  inSessionGuidanceEasier: {
    slight: 'Iets makkelijker dan het inspanningsdoel.',
    moderate: 'Duidelijk makkelijker dan het inspanningsdoel.',
    large: 'Veel makkelijker dan het inspanningsdoel.',
  },
  inSessionGuidanceNext: 'Volgende suggestie: {target}.',
  inSessionGuidanceNextEntered: 'Volgende: {target}.',
  inSessionGuidanceNextAdjusted: 'De volgende suggestie is bijgewerkt na je vorige werkset: {target}.',
  inSessionGuidanceNextAdjustedHarder:
    'Je gaf RIR {actualRir} op, terwijl het doel {targetRir} was. De volgende suggestie is opnieuw berekend: {target}.',
  inSessionGuidanceNextAdjustedOnTarget: 'Je hebt het RIR-doel gehaald. Volgende suggestie: {target}.',
  inSessionGuidanceNextAdjustedEasier:
    'Je gaf RIR {actualRir} op, terwijl het doel {targetRir} was. De volgende suggestie is opnieuw berekend: {target}.',
  inSessionGuidancePriorityRir: 'Het belangrijkste: stop bij RIR {rir}.',
  inSessionGuidancePriorityRirAdjusted: 'Blijf stoppen bij RIR {rir}.',
  inSessionGuidancePriorityWarmup: 'Het belangrijkste: dit is een warming-up.',
  inSessionGuidanceThresholdReached: 'Je hebt in deze training de aanbevolen hoeveelheid bereikt voor {muscle}.',
  startSuggestionCoachTargetingTitle: 'Werksets',
  liveDeckSuggestionsEnabled: 'Suggesties volgen',
  liveDeckSuggestionsEnabledFeedback: 'Suggesties staan aan',
  liveDeckSuggestionTitleSavedWorkout: 'Uit opgeslagen training',
  liveDeckSuggestionTitleProgram: 'Programma van vandaag',
  liveDeckSuggestionTitleDeload: 'Lichtere training',
  setLoggerSuggestionsComplete: 'Je bent klaar met de suggesties van vandaag voor deze oefening.',
  aboutTodaysSuggestion: 'Over de suggestie van vandaag',
  setLoggerGoalWarmupTitle: 'Warming-up',
  setLoggerGoalWarmupStart: 'Je begint met opwarmsets, daarna komen je werksets.',
  setLoggerGoalWarmupFirstPattern: 'Je hebt in deze training nog geen werksets met deze beweging geregistreerd.',
  liveDeckSkipWarmup: 'Direct naar de werksets',
  liveDeckStartWithoutWarmup: 'Oefening zonder warming-up starten',
  setLoggerGoalWarmupRecommended: 'We raden een warming-up aan voor je werksets.',
  setLoggerGoalRirRange:
    'Je doelbereik is RIR {range}. Je hoeft niet precies in het midden uit te komen; registreer na de set je beste schatting.',
  setLoggerGoalRirEstimate:
    'RIR is een schatting. Je hoeft het doel niet precies te raken; registreer hoeveel goede herhalingen je naar eigen idee nog over had.',
  setLoggerGoalProgressionTitle: 'Progressie voor de volgende training',
  setLoggerGoalProgressionReps:
    'Werk in elke geplande werkset toe naar de bovenkant van het herhalingsbereik. Gebruik in alle werksets dezelfde belasting en instellingen om een nieuwe progressiesuggestie te krijgen.',
  setLoggerGoalProgressionRir:
    'Is het herhalingsdoel gehaald, dan mag de belasting omhoog bij RIR 1 of meer in de laatste geplande set. Bij RIR 0 blijft de belasting gelijk. Sla je RIR over, dan tellen alleen de herhalingen. Doe je minder herhalingen dan de onderkant van het bereik, dan kan de suggestie lichter worden.',
  setLoggerGoalProgressionSteps:
    'Progressie kan meer gewicht, minder assistentie of meer herhalingen betekenen, afhankelijk van de oefening en de apparatuur. Bij grote gewichtsstappen heb je misschien eerst meer herhalingen nodig.',
  setLoggerGoalNextEffortTitle: 'Inspanningsdoel voor je volgende werkset',
  setLoggerGoalEffortInstruction: 'Stop als je denkt dat je nog {reserve} hebt.',
  setLoggerGoalEffortInstructionFlexible:
    'Stop als je denkt dat je nog {reserve} hebt. Je mag gerust minder of meer herhalingen doen dan voorgesteld.',
  setLoggerGoalReserve: '{rir} herhalingen met goede techniek in reserve (RIR)',
  setLoggerGoalReserveOne: '{rir} herhaling met goede techniek in reserve (RIR)',
  setLoggerGoalFreeSuggestionRir: 'Gebruik de suggesties als beginpunt. Registreer wat je echt doet.',
  setLoggerGoalFreeSuggestionRirAdaptive:
    'De suggestie is gebaseerd op eerdere sets van deze oefening. Wat je registreert, telt mee voor de volgende suggestie.',
  setLoggerGoalFreeSuggestionRirAdjusted: 'De suggestie is aangepast aan de set die je net hebt gedaan.',
  setLoggerGoalFreeSuggestionRirLowConfidence:
    'We hebben weinig geschiedenis van deze oefening, dus probeer het gewicht voorzichtig uit.',
  setLoggerGoalFreeSuggestionRirNoLoad: 'Kies een startgewicht dat je gecontroleerd kunt tillen.',
  setLoggerGoalFreeSuggestion: 'Gebruik de suggesties als beginpunt. Registreer wat je echt doet.',
  setLoggerGoalSavedWorkout: 'De sets en herhalingen volgen je opgeslagen training. Registreer wat je echt doet.',
  setLoggerGoalProgram:
    'De sets en herhalingen volgen je programma. Wat je registreert, telt mee voor het gewicht van de volgende keer.',
  setLoggerGoalProgramDeload: 'Dit is een lichtere training. Gebruik het geplande gewicht of minder.',
  setLoggerGoalLoadSetupMissing:
    'De gewichtsstappen van de machine zijn niet ingevoerd, dus Tovrik kan geen specifieke belasting kiezen.',
  setLoggerGoalLoadNoEquipmentMatch: 'Geen van de gewichten die je hebt ingevoerd, valt binnen het berekende bereik.',
  setLoggerGoalLoadHistoryMissing:
    'Er zijn nog te weinig sets met RIR van deze oefening om een belasting voor te stellen.',
  setLoggerGoalLoadTemplateMissing: 'Bij de opgeslagen training staat geen specifieke belasting.',
  setLoggerGoalLoadProgramMissing:
    'Tovrik weet nog te weinig van eerdere trainingen om een specifieke belasting voor te stellen.',
} as const satisfies Translation<typeof english>
