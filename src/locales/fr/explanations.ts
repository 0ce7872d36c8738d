import type { explanations as english } from '../en/explanations'
import type { Translation } from '../message-types'

export const explanations = {
  title: "Manuel d'utilisation",
  subtitle: 'Apprenez à utiliser Tovrik',
  sectionPhilosophyTitle: 'Comment Tovrik réfléchit',
  sectionPhilosophyBody: 'Découvrez pourquoi c’est le plan qui vous suit, et non l’inverse.',
  sectionPhilosophySubtitle: 'Pourquoi le plan est souple',
  philosophyEntryTitle: 'L’entraînement n’a pas à suivre le plan à la lettre',
  philosophyTitle: 'Comment Tovrik réfléchit',
  philosophyIntro:
    'Le plan est un point de départ : enregistrez ce que vous faites vraiment, et Tovrik y adapte la suggestion suivante.',
  sectionScoresTitle: 'Scores et progrès',
  sectionScoresBody:
    'Découvrez comment vos séries deviennent un score musculaire et ce qu’il dit de votre entraînement.',
  sectionScoresSubtitle: 'Le calcul du score musculaire',
  sectionEffortTitle: 'RIR – répétitions en réserve',
  sectionEffortBody: 'Apprenez à évaluer vos répétitions en réserve et à savoir si une série était proche de l’échec.',
  sectionEffortSubtitle: 'Comprendre les répétitions en réserve',
  sectionEquipmentTitle: 'Équipement',
  sectionEquipmentBody: 'Découvrez ce qui distingue les machines et quel poids enregistrer.',
  sectionEquipmentSubtitle: 'Machines et poids à enregistrer',
  sectionBodyTitle: 'Corps et mensurations',
  sectionBodyBody: 'Découvrez comment votre poids corporel sert aux exercices et aux suggestions.',
  sectionBodySubtitle: 'Le poids corporel expliqué',
  muscleGrowthScoreTitle: 'Score musculaire',
  muscleGrowthScoreBody:
    'Le poids et les répétitions montrent ce que vous avez soulevé, mais pas à quel point c’était dur. Le score musculaire tient aussi compte de la proximité de l’échec (RIR) et du travail que l’exercice demande à chaque muscle. Une série exigeante rapporte donc plus qu’une série facile avec le même poids et les mêmes répétitions. Voyez-y une estimation de la stimulation reçue par vos muscles, pas un chiffre à pousser au maximum. Dans le total d’un entraînement, chaque série compte pour chaque muscle qu’elle fait travailler : il dépasse donc en général la somme des exercices.',
  muscleGrowthScoreExampleLabel: 'Exemple',
  bodyWeightTitle: 'Poids corporel',
  cableMachineTitle: 'Machine à poulie',
  pinLoadedMachineTitle: 'Machine à pile de poids',
  plateLoadedMachineTitle: 'Machine à disques',
  equipmentGuideTitle: 'Équipement et poids à enregistrer',
  equipmentGuideIntro: 'Choisissez un sujet pour savoir quoi enregistrer et à quoi servent vos choix d’équipement.',
  mixedWeightUnitsTitle: 'Unités de poids de l’équipement et des machines',
  mixedWeightUnitsScenario:
    'Vous comptez peut-être en kilos alors qu’une machine de votre salle est graduée en livres. Vous n’avez rien à convertir.',
  mixedWeightUnitsStepEquipmentTitle: 'Ajoutez la machine',
  mixedWeightUnitsStepEquipmentBody:
    'Ouvrez l’exercice dans une séance, touchez la machine, ajoutez la vôtre et choisissez l’unité qu’elle affiche.',
  mixedWeightUnitsStepOverrideTitle: 'Sélectionnez le bon équipement',
  mixedWeightUnitsStepOverrideBody:
    'Sélectionnez cette machine quand vous faites l’exercice. Les suggestions et la saisie utilisent alors la même unité que sa pile de poids.',
  mixedWeightUnitsHistoryTitle: 'Exemple : 80 lb',
  mixedWeightUnitsResult:
    'Placez la goupille sur 80 lb et enregistrez 80. Tovrik compte 36,3 kg : votre historique et vos records restent comparables.',
  weightEntryMeaningTitle: 'Quel poids dois-je enregistrer ?',
  weightEntryMeaningIntro:
    'Cela dépend de l’équipement. En cas de doute, ouvrez « Poids et enregistrement » dans les détails de l’exercice pour voir ce que le nombre représente.',
  weightEntryFreeWeightsTitle: 'Deux haltères ou kettlebells',
  weightEntryFreeWeightsBody:
    'Quand le poids est indiqué par haltère ou par kettlebell, enregistrez le poids d’un seul élément. Avec 20 kg dans chaque main, vous enregistrez 20 kg.',
  weightEntryBarbellTitle: 'Barre et disques',
  weightEntryBarbellBody:
    'Enregistrez la barre et tous les disques ensemble. Une barre de 20 kg avec 20 kg de chaque côté fait 60 kg.',
  weightEntryBodyweightTitle: 'Exercices au poids du corps',
  weightEntryBodyweightBody:
    'Enregistrez uniquement le poids que vous ajoutez, par exemple un disque à la ceinture. Tovrik ajoute la part de votre poids corporel que l’exercice soulève.',
  weightEntryAssistanceTitle: 'Machines avec assistance',
  weightEntryAssistanceBody:
    'Enregistrez l’assistance réglée sur la machine. Plus elle est forte, plus l’exercice est facile : un nombre plus bas est donc un progrès.',
  multipleMachinesTitle: 'Plusieurs machines du même type',
  multipleMachinesIntro:
    'Deux machines peuvent se ressembler et avoir pourtant des poids, des paliers ou des unités différents.',
  multipleMachinesNameTitle: 'Chaque machine devient un choix',
  multipleMachinesNameBody:
    'Chaque machine que vous ajoutez apparaît comme un choix à part quand vous préparez l’exercice.',
  multipleMachinesNumbersTitle: 'Décrivez chaque machine',
  multipleMachinesNumbersBody:
    'Indiquez l’unité, le poids le plus bas, le poids le plus élevé et le palier de poids tels qu’ils figurent sur chaque machine.',
  multipleMachinesChooseTitle: 'Choisissez la bonne',
  multipleMachinesChooseBody:
    'Sélectionnez la machine que vous utilisez avant d’enregistrer la série. Les suggestions suivent alors ses poids.',
  equipmentWeightStepsTitle: 'Pourquoi indiquer les poids ?',
  equipmentWeightStepsIntro:
    'Une suggestion n’est utile que si vous pouvez la régler sur la machine. Trois nombres disent à Tovrik quels poids existent.',
  equipmentWeightStepsRangeTitle: 'Poids le plus bas et le plus élevé',
  equipmentWeightStepsRangeBody:
    'Indiquez le poids le plus léger et le plus lourd de la pile, par exemple 5 kg et 100 kg.',
  equipmentWeightStepsIncrementTitle: 'Écart entre deux paliers',
  equipmentWeightStepsIncrementBody:
    'Indiquez de combien le poids augmente d’un palier à l’autre. Si la pile affiche 5, 10 et 15 kg, le palier est de 5 kg.',
  equipmentWeightStepsSuggestionTitle: 'Des suggestions utilisables',
  equipmentWeightStepsSuggestionBody:
    'Tovrik choisit parmi les poids de la machine. Avec des paliers de 5 kg, vous obtenez 40 ou 45 kg, jamais 42 kg.',
  barsAndPlatesTitle: 'Barre et disques',
  barsAndPlatesIntro:
    'Quand Tovrik connaît vos barres et vos disques, il propose des charges que vous pouvez monter et montre ce qui va de chaque côté.',
  barsAndPlatesBarTitle: 'Le poids à vide de la barre',
  barsAndPlatesBarBody:
    'La barre fait partie de la charge. Une barre standard pèse 20 kg ou 45 lb, les barres plus courtes souvent moins.',
  barsAndPlatesPlatesTitle: 'Disques disponibles',
  barsAndPlatesPlatesBody:
    'Sélectionnez les disques que vous avez. S’ils sont peu nombreux, vous pouvez aussi indiquer combien de paires vous avez de chaque poids.',
  barsAndPlatesTotalTitle: 'Enregistrez le poids total',
  barsAndPlatesTotalBody:
    'Additionnez la barre et les disques des deux côtés. Avec une barre de 20 kg et 30 kg de chaque côté, vous enregistrez 80 kg.',
  equipmentSuggestionsTitle: 'L’effet de l’équipement sur les suggestions',
  equipmentSuggestionsIntro:
    'L’équipement de votre lieu d’entraînement détermine les exercices et les charges que Tovrik suggère.',
  equipmentSuggestionsExercisesTitle: 'Des exercices faisables',
  equipmentSuggestionsExercisesBody:
    'La séance du jour et les nouveaux programmes se composent d’exercices pour lesquels vous avez l’équipement.',
  equipmentSuggestionsLoadsTitle: 'Des charges adaptées',
  equipmentSuggestionsLoadsBody:
    'Les charges suggérées tiennent compte des haltères, des disques et des paliers de machine que vous avez indiqués.',
  equipmentSuggestionsBodyweightTitle: 'Le poids du corps, toujours disponible',
  equipmentSuggestionsBodyweightBody:
    'Les exercices sans équipement peuvent être suggérés où que vous vous entraîniez.',
  equipmentSuggestionsHistoryTitle: 'L’historique reste intact',
  equipmentSuggestionsHistoryBody:
    'Changer d’équipement ne modifie que les nouvelles suggestions. Vos séries enregistrées et vos records restent tels quels.',
  rirTitle: 'RIR (répétitions en réserve)',
  whatIsFailureCta: 'Qu’est-ce que l’échec musculaire ?',
  rirZeroExampleTitle: 'Qu’est-ce qu’une série à l’échec ?',
  rirZeroExampleBody:
    'Une série à l’échec s’arrête quand vous ne pouvez plus terminer une répétition avec une bonne technique. Dans cet exemple, la personne termine trois répétitions. La quatrième s’arrête pendant la montée. Seules les répétitions terminées comptent : la série est donc enregistrée avec 3 répétitions. Il n’en restait aucune en réserve, ce qui donne un RIR de 0. Vous n’avez pas besoin d’aller à l’échec pour trouver votre RIR. Une estimation honnête suffit, et elle s’améliore avec la pratique.',
  latPulldownBody:
    'Sur une machine à poulie, vous tirez une poignée reliée par un câble à une pile de poids, comme au tirage vertical. Enregistrez le nombre indiqué à hauteur de la goupille. Les poulies diffèrent : le même nombre peut sembler plus ou moins lourd sur une autre machine.',
  leverageMachineBody:
    'Une machine à pile de poids guide le mouvement sur une trajectoire fixe. Choisissez le poids en déplaçant la goupille dans la pile, et enregistrez le nombre indiqué à sa hauteur.',
  plateLoadedMachineBody:
    'Une machine à disques n’a pas de pile de poids : vous posez les disques vous-même. Enregistrez le poids combiné des disques, et faites-le toujours de la même façon.',
} as const satisfies Translation<typeof english>
