import type { injuries as english } from '../en/injuries'
import type { Translation } from '../message-types'

export const injuries = {
  homeTitle: 'Problèmes musculaires',
  homeRestRemainingOne: 'Cette zone reste hors des suggestions automatiques pendant encore au moins 1 heure',
  homeRestRemainingMany: 'Cette zone reste hors des suggestions automatiques pendant encore au moins {count} heures',
  openDetails: 'Ouvrir les problèmes musculaires',
  toolBody: 'Suivez les zones à laisser au repos.',
  screenTitle: 'Problèmes musculaires',
  screenSubtitle: 'Signalez et suivez vos gênes',
  noActiveCount: 'Aucun problème musculaire',
  activeHelp:
    'Tant qu’une zone est en repos complet, Tovrik écarte des suggestions automatiques les exercices qui la sollicitent.',
  restMinimumHelp:
    'Le temps de repos est la durée minimale pendant laquelle Tovrik retient ses suggestions, pas une estimation de la guérison.',
  infoAction: 'En savoir plus sur les courbatures et la douleur',
  infoTitle: 'Courbatures, douleur et reprise de l’entraînement',
  domsGuideTitle: 'Courbatures ou blessure ?',
  domsGuideNormalLabel: 'Courbatures ordinaires :',
  domsGuideNormalBody:
    'Une raideur sourde dans tout le muscle, un jour ou deux après l’entraînement. Elle s’atténue souvent en bougeant et disparaît en quelques jours.',
  domsGuideSharpLabel: 'Douleur aiguë :',
  domsGuideSharpBody:
    'Une douleur soudaine ou vive en un point précis, ou qui augmente avec la charge, peut être une blessure. Arrêtez l’exercice et laissez la zone au repos.',
  medicalWarningTitle: 'Quand consulter un médecin',
  medicalWarningIntro: 'Consultez rapidement un médecin si vous avez :',
  medicalWarningSeverePain: 'Une douleur forte ou qui s’aggrave, ou qui vous empêche d’utiliser la zone normalement',
  medicalWarningSwelling: 'Un gonflement marqué, des bleus ou une déformation visible',
  medicalWarningTorn: 'Senti un claquement ou une déchirure, ou perdu soudainement de la force',
  medicalWarningNeurological:
    'Un engourdissement, des picotements ou une douleur qui irradie dans un bras ou une jambe',
  medicalDisclaimer:
    'Tovrik n’est pas un dispositif médical. L’application ne diagnostique pas et ne soigne pas les blessures, et elle ne remplace pas l’avis d’un professionnel de santé.',
  rebuildGuideTitle: 'Reprenez progressivement',
  rebuildGuideIntro:
    'Quand les mouvements du quotidien ne font plus mal, avancez une étape à la fois. Revenez à l’étape précédente si la douleur réapparaît.',
  rebuildGuideGentleLabel: 'Mouvement doux :',
  rebuildGuideGentleBody: 'Bougez la zone sans charge, et seulement tant que c’est confortable.',
  rebuildGuideIsometricLabel: 'Maintiens statiques :',
  rebuildGuideIsometricBody:
    'Contractez le muscle contre une résistance légère sans bouger l’articulation. Tenez brièvement et continuez à respirer.',
  rebuildGuideEccentricLabel: 'Descente lente :',
  rebuildGuideEccentricBody:
    'Descendez un poids léger lentement et avec contrôle. N’ajoutez de la charge que si la zone va encore bien le lendemain.',
  addPopupTitle: 'Ajouter un problème musculaire',
  addPopupBody:
    'Choisissez le groupe musculaire qui a besoin de repos. Tovrik l’écarte des suggestions automatiques jusqu’à ce que vous les autorisiez à nouveau.',
  muscleGroupLabel: 'Groupe musculaire',
  noteLabel: 'Note',
  notePlaceholder: 'Vos notes',
  addAction: 'Ajouter un problème musculaire',
  unknownArea: 'Zone inconnue',
  multiAreaTitle: '{first} + {count} de plus',
  registered: 'Enregistré',
  registeredAtRelative: 'Enregistré {date} · {relative}',
  today: "Aujourd'hui",
  yesterday: 'Hier',
  markResolved: 'Retirer et supprimer',
  markReload: 'Autoriser des suggestions prudentes',
  markRest: 'Remettre la zone en repos complet',
  earlyReloadTitle: 'Autoriser déjà les suggestions ?',
  earlyReloadBody:
    'Par sécurité, Tovrik garde cette zone hors des suggestions pendant encore au moins {duration}. N’autorisez des suggestions prudentes que si vous pouvez la bouger sans douleur.',
  earlyResolveTitle: 'Retirer et supprimer maintenant ?',
  earlyResolveBody:
    'Par sécurité, Tovrik garde cette zone hors des suggestions pendant encore au moins {duration}. Si vous retirez le problème maintenant, il est supprimé et la zone peut de nouveau être suggérée normalement.',
  restDurationOneHour: '1 heure',
  restDurationHours: '{count} heures',
  restDurationOneDay: '1 jour',
  restDurationDays: '{count} jours',
  restDurationOneWeek: '1 semaine',
  restDurationWeeks: '{count} semaines',
  restDurationOneMonth: '1 mois',
  restDurationMonths: '{count} mois',
  restDurationOneYear: '1 an',
  restDurationYears: '{count} ans',
  restRecommendationRemaining: 'Cette zone reste hors des suggestions automatiques pendant {duration}',
  restRecommendationRegisteredFor: 'Enregistré depuis {duration}',
  alreadyRegistered: 'Enregistré',
  duplicateMuscleGroup: 'Ce groupe musculaire a déjà un problème musculaire en cours.',
  healthConsentLabel:
    'Je consens expressément à ce que Tovrik conserve ce problème musculaire comme donnée de santé et l’utilise pour adapter mes suggestions. Je peux retirer mon consentement à tout moment avec « Retirer et supprimer ».',
  healthConsentPrivacyLink: 'Lire la politique de confidentialité.',
  statusInfoAction: 'Expliquer : {status}',
  loadFailed: 'Impossible de charger les problèmes musculaires.',
  saveFailed: 'Impossible d’enregistrer la modification.',
  phaseRest: 'Repos complet',
  phaseReload: 'Suggestions prudentes',
} as const satisfies Translation<typeof english>
