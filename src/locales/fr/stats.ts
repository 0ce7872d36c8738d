/*
 * Supplies the French texts for training statistics: help explanations, preview headings, chart
 * notes, and loading, error and empty states. The help texts explain how figures are worked out,
 * so they act as a user-facing description of the calculations and have to move with them. Empty
 * states differ by what is lacking: `mostTrainedEmpty` speaks of working sets, while
 * `muscleScoreEmpty` speaks of working sets that have an RIR.
 */
import type { stats as english } from '../en/stats'
import type { Translation } from '../message-types'

/**
 * Limits are written into the sentences rather than passed as placeholders: 8 weeks in the
 * preview, up to three top loads per exercise, and a comparison period of 30 days to 3 years.
 * Changing such a limit in the logic means editing these strings. `exerciseProgressEmptyBody` asks
 * for two sessions in each of two periods, so three recent sessions and one earlier one do not
 * meet it. As the progress help describes it, an average estimated 1RM going from 100 to 105 is a
 * 5% rise.
 */
export const stats = {
  helpTitle: 'Qu’est-ce que cela montre ?',
  mostTrainedHelpBody:
    'Les exercices sont classés selon le nombre de séries de travail sur la période choisie. Les séries d’échauffement ne comptent pas. Utilisez le filtre pour choisir une période et un groupe musculaire.',
  exerciseProgressHelpBody:
    'Compare le 1RM estimé moyen du même exercice entre le début et la fin de la période. Le pourcentage montre l’évolution de la force estimée.',
  recordsHelpBody:
    'Chaque exercice montre jusqu’à trois de vos meilleures charges, classées selon le 1RM estimé : une estimation du poids que vous pourriez soulever une fois. Utilisez le filtre « Pousser », « Tirer » ou « Jambes », ou recherchez un exercice.',
  trainingAnalysisHelpBody:
    'Le graphique suit le groupe musculaire, la période et le regroupement choisis dans les options du graphique. Affichez chaque séance, ou regroupez l’entraînement par semaine ou par mois.',
  preview: {
    mostTrainedTitle: 'Exercices les plus pratiqués des 8 dernières semaines',
    sinceFirstWorkout: 'Depuis la première séance',
    exploreHistory: 'Explorer l’historique',
    seeMore: 'Voir plus',
    seeAll: 'Tout voir',
    latestRecord: 'Dernier record',
    bestDevelopment: 'Plus forte progression',
    partialHistory: 'Historique disponible affiché. Cet aperçu se mettra à jour quand le reste sera prêt.',
    historyUnavailable: 'L’historique n’est pas encore prêt sur cet appareil.',
  },
  mostTrainedEmpty: 'Aucune série de travail sur la période choisie.',
  muscleScoreEmpty: 'Aucune série de travail avec RIR sur la période choisie.',
  exerciseProgressTitle: 'Progrès par exercice',
  averageOneRepMax: '1RM moyen',
  exerciseProgressLoading: 'Chargement des progrès...',
  exerciseProgressLoadFailed: 'Impossible de charger les progrès.',
  exerciseProgressEmptyTitle: 'Pas encore de progrès net',
  exerciseProgressEmptyBody:
    'Pour voir l’évolution d’un exercice, faites-le au moins deux fois pendant la période récente et deux fois pendant la période de comparaison.',
  trainingAnalysisTitle: 'Analyse de l’entraînement',
  mostInvolvedMuscleGroupsTitle: 'Groupes musculaires les plus sollicités',
  muscleVolumeAttributionNote: 'Le volume est réparti selon la part de chaque muscle indiquée pour l’exercice.',
  muscleScoreRankingNote: 'Les groupes sont classés selon leur score musculaire total sur la période choisie.',
  liftedVolumeTitle: 'Volume soulevé',
  recordsTitle: 'Records personnels',
  recordsHeaderSubtitle: 'Vos meilleures charges',
  recordsBody: 'Meilleures charges, records récents et exercices où vous avez le plus de force.',
  progressPeriodRequired: 'Pour comparer les progrès, choisissez une période de 30 jours à 3 ans.',
} as const satisfies Translation<typeof english>
