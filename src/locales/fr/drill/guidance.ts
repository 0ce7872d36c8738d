import type { drillGuidance as english } from '../../en/drill/guidance'
import type { Translation } from '../../message-types'

export const drillGuidance = {
  inSessionGuidanceHarder: {
    slight: 'Légèrement plus dur que l’objectif d’effort.',
    moderate: 'Un peu plus dur que l’objectif d’effort.',
    large: 'Beaucoup plus dur que l’objectif d’effort.',
  },
  inSessionGuidanceOnTarget: 'Vous avez atteint l’objectif d’effort.',
  inSessionGuidanceCelebration: {
    hit: {
      0: 'Excellent !',
      1: 'Bien joué !',
      2: 'En plein dans le mille !',
      3: 'Juste ce qu’il fallait !',
      4: 'Impeccable !',
      5: 'Très bon contrôle !',
      6: 'Pile dans l’objectif !',
      7: 'C’est réussi !',
      8: 'Parfaitement dosé !',
      9: 'Objectif atteint !',
    },
    near: {
      0: 'Bon travail !',
      1: 'Bel effort !',
      2: 'Bravo !',
      3: 'Quelle force !',
      4: 'Beau travail !',
      5: 'Bon rythme !',
      6: 'Beau contrôle !',
      7: 'Solide !',
      8: 'Joli travail !',
      9: 'Bien exécuté !',
    },
    off: {
      0: 'Bravo !',
      1: 'Cette série est dans la poche !',
      2: 'C’est noté !',
      3: 'L’effort compte !',
      4: 'Bel effort !',
      5: 'Vous gardez l’élan !',
      6: 'Continuez comme ça !',
      7: 'Bon travail !',
      8: 'Encore une série enregistrée !',
      9: 'Mené jusqu’au bout !',
    },
    far: {
      0: 'Enregistré !',
      1: 'Cette série est dans la poche !',
      2: 'Encore une série enregistrée !',
      3: 'Série terminée !',
      4: 'Vous gardez l’élan !',
      5: 'On continue !',
      6: 'Bravo, jusqu’au bout !',
      7: 'L’effort compte !',
      8: 'Série notée !',
      9: 'Bravo d’avoir tout noté !',
    },
  },
  inSessionGuidanceEasier: {
    slight: 'Légèrement plus facile que l’objectif d’effort.',
    moderate: 'Un peu plus facile que l’objectif d’effort.',
    large: 'Beaucoup plus facile que l’objectif d’effort.',
  },
  inSessionGuidanceNext: 'Prochaine suggestion : {target}',
  inSessionGuidanceNextEntered: 'Ensuite : {target}',
  inSessionGuidanceNextAdjusted: 'La prochaine suggestion tient compte de votre dernière série de travail : {target}',
  inSessionGuidanceNextAdjustedHarder:
    'Vous avez indiqué RIR {actualRir} pour une cible de {targetRir}. La prochaine suggestion a été recalculée : {target}',
  inSessionGuidanceNextAdjustedOnTarget: 'Vous avez atteint la cible RIR. Prochaine suggestion : {target}',
  inSessionGuidanceNextAdjustedEasier:
    'Vous avez indiqué RIR {actualRir} pour une cible de {targetRir}. La prochaine suggestion a été recalculée : {target}',
  inSessionGuidancePriorityRir: 'Le plus important : arrêtez-vous à RIR {rir}.',
  inSessionGuidancePriorityRirAdjusted: 'Arrêtez-vous toujours à RIR {rir}.',
  inSessionGuidancePriorityWarmup: 'Le plus important : c’est un échauffement.',
  inSessionGuidanceThresholdReached:
    'La quantité recommandée pour le groupe « {muscle} » est atteinte dans cette séance.',
  startSuggestionCoachTargetingTitle: 'Séries de travail',
  liveDeckSuggestionsEnabled: 'Suivre les suggestions',
  liveDeckSuggestionsEnabledFeedback: 'Suggestions activées',
  liveDeckSuggestionTitleSavedWorkout: 'Séance type',
  liveDeckSuggestionTitleProgram: 'Programme du jour',
  liveDeckSuggestionTitleDeload: 'Séance allégée',
  setLoggerSuggestionsComplete: 'Les suggestions du jour pour cet exercice sont terminées.',
  aboutTodaysSuggestion: 'À propos de la suggestion du jour',
  setLoggerGoalWarmupTitle: 'Échauffement',
  setLoggerGoalWarmupStart: 'Vous commencez par des séries d’échauffement avant vos séries de travail.',
  setLoggerGoalWarmupFirstPattern:
    'Aucune série de travail n’a encore été enregistrée pour ce mouvement dans cette séance.',
  liveDeckSkipWarmup: 'Passer directement aux séries de travail',
  liveDeckStartWithoutWarmup: 'Commencer l’exercice sans échauffement',
  setLoggerGoalWarmupRecommended: 'Un échauffement est conseillé avant vos séries de travail.',
  setLoggerGoalRirRange:
    'La cible est RIR {range}. Vous n’avez pas besoin de tomber pile au milieu ; enregistrez votre meilleure estimation après la série.',
  setLoggerGoalRirEstimate:
    'Le RIR est une estimation. Vous n’avez pas besoin d’atteindre exactement la cible ; enregistrez combien de bonnes répétitions vous pensez qu’il vous restait.',
  setLoggerGoalProgressionTitle: 'Progression pour la prochaine séance',
  setLoggerGoalProgressionReps:
    'Visez le haut de la plage de répétitions dans chaque série de travail prévue. Gardez la même charge et la même configuration pendant toutes les séries de travail pour recevoir une nouvelle suggestion de progression.',
  setLoggerGoalProgressionRir:
    'Une fois l’objectif de répétitions atteint, un RIR de 1 ou plus à la dernière série prévue permet une augmentation. Avec un RIR de 0, la charge reste la même. Si vous ignorez le RIR, seules les répétitions comptent. Si vous en faites moins que le bas de la plage, la suggestion peut devenir plus facile.',
  setLoggerGoalProgressionSteps:
    'Progresser peut vouloir dire plus de poids, moins d’assistance ou plus de répétitions, selon l’exercice et l’équipement. Si les paliers de poids sont grands, il faut parfois d’abord plus de répétitions.',
  setLoggerGoalNextEffortTitle: 'Objectif d’effort de votre prochaine série de travail',
  setLoggerGoalEffortInstruction: 'Arrêtez-vous quand vous pensez avoir {reserve}.',
  setLoggerGoalEffortInstructionFlexible:
    'Arrêtez-vous quand vous pensez avoir {reserve}. Vous pouvez faire moins ou plus de répétitions que suggéré.',
  setLoggerGoalReserve: '{rir} répétitions propres en réserve (RIR)',
  setLoggerGoalReserveOne: '{rir} répétition propre en réserve (RIR)',
  setLoggerGoalFreeSuggestionRir:
    'Prenez les suggestions comme point de départ. Enregistrez ce que vous faites vraiment.',
  setLoggerGoalFreeSuggestionRirAdaptive:
    'La suggestion repose sur vos séries précédentes de cet exercice. Ce que vous enregistrez aide à former la suivante.',
  setLoggerGoalFreeSuggestionRirAdjusted: 'La suggestion a été ajustée d’après la série que vous venez de faire.',
  setLoggerGoalFreeSuggestionRirLowConfidence:
    'Nous avons peu d’historique pour cet exercice : essayez le poids avec prudence.',
  setLoggerGoalFreeSuggestionRirNoLoad: 'Choisissez un poids de départ que vous pouvez soulever avec contrôle.',
  setLoggerGoalFreeSuggestion: 'Prenez les suggestions comme point de départ. Enregistrez ce que vous faites vraiment.',
  setLoggerGoalSavedWorkout:
    'Les séries et les répétitions suivent votre séance type. Enregistrez ce que vous faites vraiment.',
  setLoggerGoalProgram:
    'Les séries et les répétitions suivent votre programme. Ce que vous enregistrez aide à déterminer le poids de la prochaine fois.',
  setLoggerGoalProgramDeload: 'C’est une séance allégée. Utilisez le poids prévu ou moins.',
  setLoggerGoalLoadSetupMissing:
    'Les paliers de poids de la machine ne sont pas indiqués, Tovrik ne peut donc pas choisir de charge précise.',
  setLoggerGoalLoadNoEquipmentMatch: 'Aucune des charges que vous avez indiquées ne correspond à la plage calculée.',
  setLoggerGoalLoadHistoryMissing:
    'Il n’y a pas encore assez de séries avec RIR pour suggérer une charge pour cet exercice.',
  setLoggerGoalLoadTemplateMissing: 'La séance type ne prévoit pas de charge précise.',
  setLoggerGoalLoadProgramMissing:
    'Les séances précédentes ne suffisent pas encore à Tovrik pour suggérer une charge précise.',
} as const satisfies Translation<typeof english>
