import type { drillGuidance as english } from '../../en/drill/guidance'
import type { Translation } from '../../message-types'

export const drillGuidance = {
  inSessionGuidanceHarder: {
    slight: 'Lite tyngre än insatsmålet.',
    moderate: 'Märkbart tyngre än insatsmålet.',
    large: 'Mycket tyngre än insatsmålet.',
  },
  inSessionGuidanceOnTarget: 'Du träffade insatsmålet.',
  inSessionGuidanceCelebration: {
    hit: {
      '0': 'Utmärkt!',
      '1': 'Där satt den!',
      '2': 'Mitt i prick!',
      '3': 'Precis lagom!',
      '4': 'Fullträff!',
      '5': 'Grym kontroll!',
      '6': 'Exakt rätt!',
      '7': 'Den satt perfekt!',
      '8': 'Perfekt disponerat!',
      '9': 'Målet är nått!',
    },
    near: {
      '0': 'Bra jobbat!',
      '1': 'Fin insats!',
      '2': 'Snyggt gjort!',
      '3': 'Starkt!',
      '4': 'Grymt jobbat!',
      '5': 'Bra flyt!',
      '6': 'Fin kontroll!',
      '7': 'Stabilt!',
      '8': 'Snyggt jobbat!',
      '9': 'Bra levererat!',
    },
    off: {
      '0': 'Snyggt gjort!',
      '1': 'Setet är i hamn!',
      '2': 'Fint loggat!',
      '3': 'Insatsen räknas!',
      '4': 'Fin insats!',
      '5': 'Du håller farten uppe!',
      '6': 'Kör vidare!',
      '7': 'Bra jobbat!',
      '8': 'Ännu ett set loggat!',
      '9': 'Bra genomfört!',
    },
    far: {
      '0': 'Loggat!',
      '1': 'Setet är i hamn!',
      '2': 'Ännu ett set loggat!',
      '3': 'Setet är klart!',
      '4': 'Du håller farten uppe!',
      '5': 'Nu går vi vidare!',
      '6': 'Bra att du körde klart!',
      '7': 'Insatsen räknas!',
      '8': 'Noterat!',
      '9': 'Bra att du loggar!',
    },
  },
  inSessionGuidanceEasier: {
    slight: 'Lite lättare än insatsmålet.',
    moderate: 'Märkbart lättare än insatsmålet.',
    large: 'Mycket lättare än insatsmålet.',
  },
  inSessionGuidanceNext: 'Nästa förslag: {target}.',
  inSessionGuidanceNextEntered: 'Nästa: {target}.',
  inSessionGuidanceNextAdjusted: 'Nästa förslag har uppdaterats efter ditt förra arbetsset: {target}.',
  inSessionGuidanceNextAdjustedHarder:
    'Du angav RIR {actualRir}, medan målet var {targetRir}. Nästa förslag har räknats om: {target}.',
  inSessionGuidanceNextAdjustedOnTarget: 'Du träffade RIR-målet. Nästa förslag: {target}.',
  inSessionGuidanceNextAdjustedEasier:
    'Du angav RIR {actualRir}, medan målet var {targetRir}. Nästa förslag har räknats om: {target}.',
  inSessionGuidancePriorityRir: 'Viktigast: sluta på RIR {rir}.',
  inSessionGuidancePriorityRirAdjusted: 'Fortsätt att sluta på RIR {rir}.',
  inSessionGuidancePriorityWarmup: 'Viktigast: det här är uppvärmning.',
  inSessionGuidanceThresholdReached: 'Du har nått den rekommenderade mängden för {muscle} i det här träningspasset.',
  startSuggestionCoachTargetingTitle: 'Arbetsset',
  liveDeckSuggestionsEnabled: 'Följ förslag',
  liveDeckSuggestionsEnabledFeedback: 'Förslag är på',
  liveDeckSuggestionTitleSavedWorkout: 'Från sparat träningspass',
  liveDeckSuggestionTitleProgram: 'Dagens program',
  liveDeckSuggestionTitleDeload: 'Enklare träningspass',
  setLoggerSuggestionsComplete: 'Du är klar med dagens förslag för övningen.',
  aboutTodaysSuggestion: 'Om dagens förslag',
  setLoggerGoalWarmupTitle: 'Uppvärmning',
  setLoggerGoalWarmupStart: 'Du börjar med uppvärmningsset före dina arbetsset.',
  setLoggerGoalWarmupFirstPattern: 'Du har inte loggat några arbetsset med den här rörelsen i träningspasset än.',
  liveDeckSkipWarmup: 'Gå direkt till arbetsset',
  liveDeckStartWithoutWarmup: 'Starta övningen utan uppvärmning',
  setLoggerGoalWarmupRecommended: 'Uppvärmning rekommenderas före dina arbetsset.',
  setLoggerGoalRirRange:
    'Målet är RIR {range}. Du behöver inte träffa mitten exakt; logga din bästa uppskattning efter setet.',
  setLoggerGoalRirEstimate:
    'RIR är en uppskattning. Du behöver inte träffa målet exakt; logga hur många bra repetitioner du tror att du hade kvar.',
  setLoggerGoalProgressionTitle: 'Progression till nästa träningspass',
  setLoggerGoalProgressionReps:
    'Sikta på det övre repsmålet i alla planerade arbetsset. Använd samma belastning och samma utrustning i alla arbetsset för att få ett nytt progressionsförslag.',
  setLoggerGoalProgressionRir:
    'När repsmålet är nått kan du få en ökning om du hade RIR 1 eller mer i det sista planerade setet. Vid RIR 0 ligger belastningen kvar. Om du hoppar över RIR räknas bara reps. Färre reps än det nedre målet kan ge ett lättare förslag.',
  setLoggerGoalProgressionSteps:
    'Progression kan vara mer vikt, mindre assistans eller fler reps, beroende på övning och utrustning. Vid stora viktsteg kan du behöva fler reps först.',
  setLoggerGoalNextEffortTitle: 'Insatsmål för nästa arbetsset',
  setLoggerGoalEffortInstruction: 'Sluta när du tror att du har {reserve}.',
  setLoggerGoalEffortInstructionFlexible:
    'Sluta när du tror att du har {reserve}. Det går bra att göra färre eller fler repetitioner än föreslaget.',
  setLoggerGoalReserve: '{rir} repetitioner med bra teknik i reserv (RIR)',
  setLoggerGoalReserveOne: '{rir} repetition med bra teknik i reserv (RIR)',
  setLoggerGoalFreeSuggestionRir: 'Använd förslagen som utgångspunkt. Logga det du faktiskt gör.',
  setLoggerGoalFreeSuggestionRirAdaptive:
    'Förslaget bygger på tidigare set i övningen. Det du loggar hjälper till att forma nästa förslag.',
  setLoggerGoalFreeSuggestionRirAdjusted: 'Förslaget har justerats efter setet du nyss gjorde.',
  setLoggerGoalFreeSuggestionRirLowConfidence: 'Vi har lite historik för övningen, så prova vikten försiktigt.',
  setLoggerGoalFreeSuggestionRirNoLoad: 'Välj en startvikt som du kan lyfta med kontroll.',
  setLoggerGoalFreeSuggestion: 'Använd förslagen som utgångspunkt. Logga det du faktiskt gör.',
  setLoggerGoalSavedWorkout: 'Set och repetitioner följer ditt sparade träningspass. Logga det du faktiskt gör.',
  setLoggerGoalProgram:
    'Set och repetitioner följer ditt program. Det du loggar hjälper till att bestämma vikten till nästa gång.',
  setLoggerGoalProgramDeload: 'Det här är ett enklare träningspass. Använd den planerade vikten eller mindre.',
  setLoggerGoalLoadSetupMissing:
    'Maskinens viktsteg är inte registrerade, så Tovrik kan inte välja en bestämd belastning.',
  setLoggerGoalLoadNoEquipmentMatch: 'Ingen av dina registrerade belastningar ligger i det beräknade området.',
  setLoggerGoalLoadHistoryMissing:
    'Det finns inte tillräckligt många set med RIR för övningen för att föreslå en belastning än.',
  setLoggerGoalLoadTemplateMissing: 'Det sparade träningspasset har ingen bestämd belastning.',
  setLoggerGoalLoadProgramMissing:
    'Tovrik har ännu inte tillräckligt underlag från tidigare träningspass för att föreslå en bestämd belastning.',
} as const satisfies Translation<typeof english>
