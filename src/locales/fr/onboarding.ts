import type { onboarding as english } from '../en/onboarding'
import type { Translation } from '../message-types'

export const onboarding = {
  common: {
    next: 'Suivant',
    saveError: 'Impossible d’enregistrer votre profil. Réessayez.',
  },
  bodyweight: {
    videoTitle: 'Pourquoi nous demandons votre poids',
    explainAction: 'Pourquoi cette question ?',
  },
  weightUnit: {
    title: 'Quelle unité de poids préférez-vous ?',
    subtitle: 'Tovrik en fait l’unité principale de l’application.',
    kg: 'Kilogrammes',
    lb: 'Livres',
    equipmentTitle: 'Tovrik convertit pour vous',
    equipmentBodyKg:
      'Si l’équipement est gradué en lb, Tovrik vous suggère des charges en lb et montre aussi l’équivalent en kg. Vous n’avez rien à convertir.',
    equipmentBodyLb:
      'Si l’équipement est gradué en kg, Tovrik vous suggère des charges en kg et montre aussi l’équivalent en lb. Vous n’avez rien à convertir.',
  },
  equipmentProfile: {
    title: 'Nommez votre lieu d’entraînement',
    equipmentCanChangeLater: 'Vous pourrez ajouter ou retirer de l’équipement plus tard.',
    nameLabel: 'Nom du lieu d’entraînement',
    namePlaceholder: 'Par exemple : salle complète',
    fullGymName: 'Ma salle de sport',
    smallGymName: 'Ma petite salle',
    homeGymName: 'Ma salle à la maison',
    freeWeightsName: 'Mes poids libres',
    bodyweightName: 'Poids du corps uniquement',
    customName: 'Mon équipement',
    moreProfilesTitle: 'Vous entraînez-vous à plusieurs endroits ?',
    moreProfilesBody:
      'Vous pourrez créer d’autres lieux d’entraînement plus tard, par exemple un pour la maison et un pour la salle. Tovrik suggérera alors des exercices adaptés à l’équipement de chaque lieu.',
  },
  sexStep: {
    visualTitle: 'Choisissez une silhouette',
    maleAlt: 'Homme Tovrik',
    femaleAlt: 'Femme Tovrik',
  },
  aboutYou: {
    male: 'Silhouette masculine',
    female: 'Silhouette féminine',
  },
  welcome: {
    description: 'Enregistrez vos séances. Recevez des retours. Gagnez en force.',
    title: 'Bonjour !\nBienvenue sur Tovrik',
    titleWithName: 'Bonjour {name} !\nBienvenue sur Tovrik',
    body: 'Tovrik s’adapte à vous. Pour vous faire des suggestions utiles, l’application doit en savoir un peu plus sur votre expérience et sur l’équipement dont vous disposez.',
    nextButton: 'Commencer la configuration',
    eyebrow: 'Carnet de musculation',
    sneakPeek: 'Jeter un coup d’œil',
    previewHome: 'Voyez la séance du jour et l’état de vos muscles.',
    previewExercise: 'Voyez les séries d’échauffement, les séries de travail et les objectifs de l’exercice.',
    previewRest: 'Suivez le repos entre les séries.',
    previewMuscleStimulusTitle: 'Stimulation musculaire',
    previewMuscleStimulus:
      'Voyez combien de stimulation chaque groupe musculaire a reçue par rapport à la quantité recommandée.',
    previewProgress: 'Suivez vos progrès et consultez vos records personnels.',
    previewWeight: 'Choisissez le poids que vous allez soulever.',
    previewNavigation: 'Balayez ou touchez les côtés pour parcourir.',
    intro:
      'Enregistrez vos séances de musculation, suivez vos progrès et recevez des suggestions de poids et de répétitions. Suivez un programme ou entraînez-vous librement.',
  },
  experience: {
    title: 'Depuis quand vous entraînez-vous ?',
    subtitle:
      'Tovrik s’appuie sur votre expérience pour choisir des exercices adaptés et ajuster à votre niveau le volume d’entraînement et les programmes suggérés.',
    beginner: 'Débutant',
    beginnerDesc: 'Vous vous entraînez depuis moins de six mois.',
    intermediate: 'Intermédiaire',
    intermediateDesc: 'Vous vous entraînez régulièrement depuis six mois à deux ans.',
    advanced: 'Avancé',
    advancedDesc: 'Vous vous entraînez régulièrement depuis plus de deux ans.',
  },
  nextAction: {
    title: 'La configuration de base est prête !',
    titleWithName: 'La configuration de base est prête, {name} !',
    prompt: 'Voici ce que nous vous recommandons ensuite :',
    startNowTitle: 'Vous pouvez aussi commencer une séance tout de suite',
    startNowBody: 'Commencez à enregistrer maintenant et complétez votre profil plus tard.',
    personalizeTitle: 'Apprenez à Tovrik à vous connaître',
    personalizeBody:
      'Plus nous en savons sur vous, mieux nous pouvons adapter les exercices, les charges et la récupération.',
    titlePrefix: 'Ne faites pas que noter.',
    titleHighlight: 'Progressez.',
    trainYourWayTitle: 'Entraînez-vous à votre façon.',
    trainYourWayBody:
      'Suivez un programme, changez d’exercice ou entraînez-vous librement. Tovrik vous guide selon ce que vous faites vraiment.',
    knowWhenEnoughTitle: 'Sachez quand vous en avez fait assez.',
    knowWhenEnoughBody:
      'Suivez le travail de chaque muscle et voyez quand vous atteignez la quantité recommandée pour la séance.',
    knowWhatsNextTitle: 'Sachez quoi faire la prochaine fois.',
    knowWhatsNextBody:
      'Votre historique d’entraînement devient des suggestions de poids, de répétitions et de progression.',
    startJourney: 'C’est parti',
  },
  equipment: {
    title: 'De quel équipement disposez-vous ?',
    subtitle:
      'Choisissez le lieu d’entraînement le plus proche du vôtre. Tovrik pourra ainsi suggérer des exercices et des charges adaptés à l’endroit où vous vous entraînez.',
    customTitle: 'Choisissez vous-même l’équipement',
    selectedCount: 'Familles d’équipement sélectionnées : {count}',
    customize: 'Vérifier et adapter',
    additionalEquipmentTitle: 'Équipement supplémentaire et spécialisé',
    chooseAtLeastOne: 'Sélectionnez au moins une option.',
    nextButton: 'Suivant',
  },
  completion: {
    male: 'Homme',
    female: 'Femme',
    beginner: 'Débutant',
    intermediate: 'Intermédiaire',
    advanced: 'Avancé',
  },
  skip: 'Passer',
  back: 'Retour',
  rirScale: {
    body: 'Le RIR (répétitions en réserve) est le nombre de répétitions que vous auriez encore pu faire avec une bonne technique à la fin de la série. Si vous en avez fait 8 et que vous auriez pu en faire 10, votre RIR est de 2. Un RIR de 0 signifie qu’il ne vous en restait aucune. Si vous ne pouvez pas l’évaluer, choisissez « M’aider à estimer ».',
  },
} as const satisfies Translation<typeof english>
