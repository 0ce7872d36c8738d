/*
 * Supplies the French leg-training texts as one constant, split into short movement-family phrases
 * and full exercise entries that do not refer to each other by key. An entry reads in sequence: a
 * description giving the reason to do the exercise, then steps from setup to finish, then a single
 * cue to keep in mind. Some wording leans on neighbouring entries, as when the single-leg glute
 * bridge tells the reader to lie down as for the ordinary bridge, so a change to one setup can
 * affect another. The data is built once when the module loads, and the type import leaves no
 * trace in the emitted JavaScript.
 */
import type { AreaTexts } from '../language-source'

/**
 * Step lists vary in length: most have three entries, while barbell_deadlift and barbell_squat
 * have six, so a reader of this data cannot assume a fixed count. Order matters for safety as well
 * as grammar: leverage_hip_thrust lifts the hips before unlocking the machine and relocks it
 * before the belt comes off, and leverage_leg_press locks the carriage before the feet leave the
 * plate. Counting rules sit inside the steps too: dumbbell_walking_lunge counts one leg's steps
 * only, so twenty alternating steps make ten repetitions. Shortening a step can therefore drop a
 * rule that is stated nowhere else in its entry.
 */
export const legs: AreaTexts<'legs'> = {
  families: {
    'calf-raise': 'Monter sur la pointe des pieds, genoux tendus.',
    'seated-calf-raise': 'Lever les talons, genoux pliés, pour le muscle profond du mollet.',
    deadlift: 'Soulever une charge du sol jusqu’à être debout.',
    'romanian-deadlift':
      'Debout, se pencher à partir des hanches, les genoux presque tendus, pour les ischio-jambiers.',
    'hip-thrust': 'Pousser les hanches vers le haut avec une charge, le haut du dos en appui.',
    'glute-bridge': 'Allongé au sol, lever les hanches.',
    'glute-kickback': 'Amener une jambe vers l’arrière à partir de la hanche.',
    'hip-abduction': 'Écarter les jambes, pour l’extérieur de la hanche.',
    'leg-extension': 'Tendre les genoux contre une résistance.',
    'leg-curl': 'Plier les genoux contre une résistance.',
    lunge: 'Faire un grand pas, descendre et remonter, une jambe à la fois.',
    'split-squat': 'Descendre et remonter, un pied devant l’autre, sans déplacer les pieds.',
    squat: 'Descendre les hanches entre les pieds et se relever.',
    'leg-press': 'Repousser un plateau avec les jambes, le dos soutenu.',
  },
  exercises: {
    lever_calf_raise: {
      desc: 'Genoux tendus, c’est le grand muscle visible du mollet qui travaille, et la machine permet de le charger aussi lourd qu’il le demande.',
      steps: [
        'Placez-vous sous les coussins, l’avant des pieds sur le bord.',
        'Descendez les talons et restez en bas deux secondes.',
        'Montez le plus haut possible.',
      ],
      cue: 'C’est la pause dans l’étirement qui rend l’exercice efficace.',
    },
    dumbbell_calf_raise: {
      desc: 'Une main porte le poids, l’autre se tient : l’équilibre ne met jamais fin à la série trop tôt.',
      steps: [
        'Debout sur une marche, les talons dans le vide, tenez un haltère d’une main et un appui de l’autre.',
        'Descendez les talons plus bas que la marche.',
        'Poussez pour monter sur la pointe des pieds.',
      ],
      cue: 'Poussez dans les gros orteils.',
    },
    bodyweight_calf_raise: {
      desc: 'Garde les mollets et les tendons d’Achille prêts pour la marche et la course. Une marche d’escalier suffit.',
      steps: [
        'Debout au sol ou au bord d’une marche, tenez-vous légèrement à un appui.',
        'Levez les talons le plus haut possible.',
        'Redescendez lentement et arrêtez-vous avant la répétition suivante.',
      ],
      cue: 'Montez avec le muscle au lieu de rebondir sur le tendon.',
    },
    leverage_seated_calf_raise: {
      desc: 'Le genou plié détend le muscle superficiel du mollet et laisse travailler seul le soléaire, la bête de somme de la course à pied.',
      steps: [
        'Calez le coussin sur le bas des cuisses, levez les talons et déverrouillez la machine.',
        'Descendez jusqu’à l’étirement complet.',
        'Poussez jusqu’en haut. Reverrouillez la machine après la dernière répétition.',
      ],
      cue: 'Ne vous aidez pas en tirant sur les poignées.',
    },
    dumbbell_seated_calf_raise: {
      desc: 'Une chaise, un livre épais et deux haltères font une machine à mollets tout à fait correcte.',
      steps: [
        'Asseyez-vous, posez l’avant des pieds sur une cale basse et un haltère debout sur chaque cuisse, près du genou.',
        'Laissez descendre les talons vers le sol.',
        'Levez-les au maximum et tenez une seconde.',
      ],
      cue: 'Gardez les chevilles juste sous les genoux.',
    },
    plate_seated_calf_raise: {
      desc: 'Un disque reste bien stable en travers des genoux. Il est léger pour les mollets : allez lentement et faites beaucoup de répétitions.',
      steps: [
        'Asseyez-vous, posez l’avant des pieds sur un disque et tenez-en un autre à plat sur les genoux.',
        'Montez sur la pointe des pieds pour pousser les genoux vers le haut.',
        'Redescendez jusqu’à ce que les talons touchent le sol.',
      ],
      cue: 'Comptez jusqu’à deux en haut comme en bas.',
    },
    bodyweight_single_leg_calf_raise: {
      desc: 'Tout votre poids sur un seul mollet, c’est de la vraie musculation. Vingt répétitions lentes par jambe sont un bon objectif.',
      steps: [
        'Debout sur un pied au bord d’une marche, tenez la rampe.',
        'Descendez le talon, puis montez le plus haut possible, genou tendu.',
        'Commencez par la jambe la plus faible et faites-en autant avec l’autre.',
      ],
      cue: 'Arrêtez la série quand vous ne montez plus jusqu’en haut.',
    },
    bodyweight_tibialis_raise: {
      desc: 'Renforce le muscle à l’avant du tibia, qui pose le pied en douceur à chaque foulée et à chaque pas en descente.',
      steps: [
        'Adossez-vous à un mur, jambes tendues, les talons à une longueur de pied du mur.',
        'Tirez la pointe des pieds vers les tibias.',
        'Redescendez-la sans bruit. Éloignez les pieds du mur pour rendre l’exercice plus dur.',
      ],
      cue: 'Ne laissez pas les pieds claquer au sol.',
    },
    barbell_deadlift: {
      desc: 'Pour la plupart des gens, la charge la plus lourde de leur vie. L’exercice apprend à ramasser une charge et travaille tout l’arrière du corps.',
      steps: [
        'Utilisez des disques de grand diamètre, ou surélevez la barre à la même hauteur sur des cales.',
        'Placez-vous pieds à largeur de hanches, la barre au-dessus du milieu des pieds.',
        'Penchez-vous à partir des hanches, saisissez la barre juste à l’extérieur des jambes et amenez les tibias contre elle.',
        'Redressez le dos, inspirez et mettez la barre sous tension, sans encore la décoller.',
        'Repoussez le sol et redressez-vous complètement, sans vous pencher en arrière.',
        'Reculez les hanches pour redescendre la barre. Replacez-vous avant la répétition suivante.',
      ],
      cue: 'Gardez la barre contre les jambes, à la montée comme à la descente.',
    },
    barbell_sumo_deadlift: {
      desc: 'Les pieds écartés raccourcissent le mouvement et gardent le buste plus droit. Le dos travaille un peu moins, les cuisses et les hanches un peu plus.',
      steps: [
        'Écartez largement les pieds, les pointes vers l’extérieur, les tibias à la verticale contre la barre.',
        'Saisissez la barre entre les genoux, redressez le dos, gainez-vous et rapprochez les hanches de la barre.',
        'Augmentez patiemment la pression jusqu’à ce que la barre quitte le sol, puis redressez-vous.',
        'Redescendez-la le long des jambes.',
      ],
      cue: 'Poussez comme pour écarter le sol avec les pieds.',
    },
    hex_deadlift: {
      desc: 'Vous êtes à l’intérieur de la charge et non derrière elle. De tous les soulevés de terre lourds, c’est le plus vite appris.',
      steps: [
        'Placez-vous au milieu du cadre et saisissez chaque poignée en son centre.',
        'Descendez les hanches, levez la poitrine et gainez-vous.',
        'Redressez-vous en poussant dans les pieds, puis reposez la barre par le même chemin.',
      ],
      cue: 'Gardez les bras longs, comme des cordes.',
    },
    kettlebell_deadlift: {
      desc: 'Une charge légère entre les pieds, avec une poignée haute : l’idéal pour apprendre à soulever avec les hanches.',
      steps: [
        'Debout, placez la kettlebell entre les chevilles.',
        'Reculez les hanches, le dos droit, jusqu’à saisir la poignée des deux mains.',
        'Redressez-vous, puis reposez-la exactement au même endroit.',
      ],
      cue: 'Les hanches reculent avant de descendre.',
    },
    barbell_romanian_deadlift: {
      desc: 'Charge les ischio-jambiers en plein étirement, là où ils se développent le mieux. Allez-y doucement la première fois : les courbatures arrivent deux jours après.',
      steps: [
        'Tenez-vous debout, la barre contre les cuisses, et déverrouillez les genoux.',
        'Reculez les hanches et faites glisser la barre le long des jambes, le dos droit.',
        'Arrêtez-vous là où l’étirement retient les hanches, en général quand la barre est juste sous les genoux.',
        'Ramenez les hanches vers l’avant pour vous redresser.',
      ],
      cue: 'Cherchez à toucher le mur derrière vous avec les fesses.',
    },
    dumbbell_romanian_deadlift: {
      desc: 'Le principal exercice d’ischio-jambiers avec des haltères, assez léger pour apprendre tranquillement à se pencher à partir des hanches.',
      steps: [
        'Tenez les haltères devant les cuisses, les genoux souples.',
        'Reculez les hanches, le dos droit, jusqu’à sentir l’arrière des jambes bien tendu.',
        'Contractez les fessiers pour vous redresser.',
      ],
      cue: 'Faites glisser les haltères le long des jambes, comme un pinceau.',
    },
    bodyweight_single_leg_romanian_deadlift: {
      desc: 'Sur une jambe, le haut du corps suffit comme charge, et la hanche apprend en plus à garder le bassin à l’horizontale.',
      steps: [
        'Tenez-vous sur une jambe légèrement pliée, un doigt contre un mur si besoin.',
        'Basculez vers l’avant pendant que la jambe libre se tend vers l’arrière, dans le prolongement du dos.',
        'Redressez-vous. Changez de jambe après la série.',
      ],
      cue: 'Gardez les orteils du pied levé pointés vers le sol.',
    },
    barbell_good_morning: {
      desc: 'Une révérence, la barre sur le dos. Le long levier rend une charge légère exigeante pour les ischio-jambiers comme pour le dos.',
      steps: [
        'Réglez les barres de sécurité et tirez fermement la barre contre le haut du dos.',
        'Gainez-vous, déverrouillez les genoux et reculez les hanches.',
        'Arrêtez avant que le dos ne s’arrondisse, puis redressez-vous.',
      ],
      cue: 'Quand les hanches ne reculent plus, vous êtes assez bas.',
    },
    bodyweight_back_extension: {
      desc: 'Donne un bas du dos endurant et des hanches fortes, sans barre qui pèse sur la colonne.',
      steps: [
        'Réglez le coussin juste sous les os des hanches et calez les talons.',
        'Croisez les bras et penchez-vous vers l’avant.',
        'Remontez jusqu’à avoir le corps droit, pas plus haut.',
      ],
      cue: 'Pour remonter, enfoncez les hanches dans le coussin.',
    },
    cable_pull_through: {
      desc: 'Le câble tire les hanches vers l’arrière : il vous apprend presque tout seul à vous pencher à partir des hanches.',
      steps: [
        'Dos à la poulie basse, saisissez la corde entre les jambes et avancez de deux pas.',
        'Laissez-la tirer les mains entre les jambes pendant que les hanches reculent.',
        'Redressez-vous en poussant les hanches vers l’avant.',
      ],
      cue: 'Les bras ne font que tenir la corde.',
    },
    barbell_hip_thrust: {
      desc: 'L’effort est maximal en haut, là où le squat et le soulevé de terre laissent les fessiers se reposer. Il complète donc les deux.',
      steps: [
        'Asseyez-vous au sol, les omoplates contre un banc qui ne peut pas glisser. Faites rouler une barre garnie d’une mousse jusque sur les hanches.',
        'Placez les pieds de façon à avoir les tibias à la verticale en haut du mouvement.',
        'Levez les hanches jusqu’à avoir le buste à l’horizontale, marquez une pause et redescendez.',
      ],
      cue: 'Gardez le menton rentré et finissez avec les fessiers, pas avec le dos.',
    },
    dumbbell_hip_thrust: {
      desc: 'Prêt en quelques secondes, et idéal pour des séries longues avec une pause en haut.',
      steps: [
        'Appuyez le haut du dos sur un banc et tenez un haltère en travers du pli des hanches.',
        'Poussez dans les talons jusqu’à aligner les genoux, les hanches et les épaules.',
        'Tenez deux secondes avant de redescendre.',
      ],
      cue: 'En haut, rentrez le bassin sous vous.',
    },
    leverage_hip_thrust: {
      desc: 'Avec une ceinture et un dossier pivotant, vous poussez lourd sans avoir de barre à mettre en place.',
      steps: [
        'Serrez bien la ceinture sur les hanches et ancrez les pieds.',
        'Levez les hanches, déverrouillez la machine et redescendez.',
        'Montez chaque fois jusqu’à avoir le buste à l’horizontale. Reverrouillez la machine avant de détacher la ceinture.',
      ],
      cue: 'Gardez les genoux au-dessus des pieds pendant la poussée.',
    },
    bodyweight_glute_bridge: {
      desc: 'Une façon douce de sentir et de renforcer les fessiers, que presque tous les dos supportent.',
      steps: [
        'Allongez-vous sur le dos, genoux pliés, les talons à une longueur de main des fesses.',
        'Plaquez le bas du dos au sol et levez les hanches jusqu’à les aligner avec les cuisses.',
        'Contractez les fessiers, puis redescendez lentement.',
      ],
      cue: 'Si une crampe vient à l’arrière des cuisses, rapprochez les pieds.',
    },
    bodyweight_single_leg_glute_bridge: {
      desc: 'Double la charge sans aucun matériel et montre aussitôt si un côté est plus faible.',
      steps: [
        'Allongez-vous comme pour le pont fessier et ramenez un genou vers la poitrine.',
        'Poussez dans l’autre talon pour lever les hanches.',
        'Redescendez en contrôlant. Changez de jambe après la série.',
      ],
      cue: 'Gardez les deux os des hanches à la même hauteur.',
    },
    cable_glute_kickback: {
      desc: 'Ajoute du travail pour les fessiers à la fin d’une séance de jambes, sans fatiguer davantage les cuisses.',
      steps: [
        'Attachez le câble de la poulie basse à la cheville, tenez-vous à la machine et penchez-vous en avant.',
        'Amenez la jambe vers l’arrière jusqu’à l’aligner avec le buste.',
        'Laissez le genou revenir vers l’avant. Changez la sangle de cheville après la série.',
      ],
      cue: 'Arrêtez la jambe avant que le dos ne commence à se cambrer.',
    },
    bodyweight_glute_kickback: {
      desc: 'Assez léger pour n’importe quel jour, et un bon entraînement pour bouger la hanche sans bouger le dos.',
      steps: [
        'Mettez-vous à quatre pattes, le ventre gainé.',
        'Poussez la plante d’un pied vers le plafond, genou plié.',
        'Marquez une pause quand la cuisse est à l’horizontale et redescendez. Faites l’autre côté ensuite.',
      ],
      cue: 'Imaginez un verre en équilibre sur le bas du dos.',
    },
    lever_hip_abduction: {
      desc: 'Travaille la partie haute et externe des fessiers, qui garde le bassin à l’horizontale à chaque pas.',
      steps: [
        'Asseyez-vous, les coussins contre l’extérieur des genoux.',
        'Écartez les jambes le plus possible.',
        'Rapprochez-les lentement, sans laisser les poids se poser.',
      ],
      cue: 'Poussez avec les genoux, pas avec les pieds.',
    },
    bodyweight_side_lying_hip_abduction: {
      desc: 'Un classique des coureurs pour le côté de la hanche, plus dur qu’il n’y paraît quand la jambe reste en arrière.',
      steps: [
        'Allongez-vous sur le côté, le genou du dessous plié, la jambe du dessus tendue.',
        'Levez-la vers le haut et légèrement vers l’arrière, le talon en premier.',
        'Redescendez-la lentement. Tournez-vous sur l’autre côté après la série.',
      ],
      cue: 'Ne laissez pas le bassin rouler vers l’arrière.',
    },
    lever_hip_adduction: {
      desc: 'L’intérieur de la cuisse est un grand groupe musculaire. Sa force paie dans les squats profonds et les changements de direction rapides.',
      steps: [
        'Ouvrez les coussins jusqu’à sentir un léger étirement, pas plus.',
        'Serrez les genoux jusqu’à ce que les coussins se rejoignent.',
        'Laissez-les s’écarter lentement. Ramenez-les l’un vers l’autre avec le levier de réglage avant de vous lever.',
      ],
      cue: 'À l’ouverture, freinez bien avant l’écart maximal.',
    },
    lever_leg_extension: {
      desc: 'Atteint le muscle au milieu de la cuisse. Les squats le travaillent à peine, car il passe aussi par la hanche.',
      steps: [
        'Alignez les genoux avec l’axe de la machine et placez le rouleau juste au-dessus des chevilles.',
        'Tendez complètement les jambes et tenez un instant.',
        'Redescendez aussi loin que la machine le permet, sans laisser les poids se poser.',
      ],
      cue: 'Tirez sur les poignées pour rester au fond du siège.',
    },
    bodyweight_kneeling_leg_extension: {
      desc: 'À genoux, se pencher en arrière travaille l’avant des cuisses sans machine. Une faible inclinaison suffit pour commencer.',
      steps: [
        'Mettez-vous à genoux sur un coussin, le buste droit, les fessiers contractés.',
        'Penchez-vous en arrière d’un seul bloc, seulement tant que les genoux le supportent bien.',
        'Appuyez les tibias contre le sol pour revenir.',
      ],
      cue: 'Pliez les genoux, jamais les hanches.',
    },
    bodyweight_supported_sissy_squat: {
      desc: 'Les hanches restent tendues et seuls les genoux se plient : l’avant des cuisses fait tout le travail. La main prend autant de poids qu’il le faut.',
      steps: [
        'Tenez un poteau ou un cadre de porte et montez sur la pointe des pieds.',
        'Laissez les genoux avancer en vous penchant en arrière, sur une courte distance au début.',
        'Tendez les genoux pour vous relever, en vous aidant de la main si nécessaire.',
      ],
      cue: 'Gardez une ligne droite des genoux aux épaules.',
    },
    lever_seated_leg_curl: {
      desc: 'En position assise, les ischio-jambiers sont étirés à la hanche pendant qu’ils plient le genou. Cette combinaison les développe particulièrement bien.',
      steps: [
        'Alignez les genoux avec l’axe de la machine et bloquez le coussin sur les cuisses.',
        'Tirez les talons sous le siège.',
        'Laissez les jambes se tendre lentement.',
      ],
      cue: 'Penchez-vous un peu en avant pour un étirement plus profond.',
    },
    lever_lying_leg_curl: {
      desc: 'Sur le ventre, les ischio-jambiers se contractent au maximum, dans la fonction que le soulevé de terre oublie.',
      steps: [
        'Allongez-vous sur le ventre, les rotules juste au-delà du bord du banc, le rouleau au-dessus des talons.',
        'Ramenez-le vers les fesses.',
        'Redescendez jusqu’à avoir les genoux presque tendus.',
      ],
      cue: 'Gardez les hanches collées au banc.',
    },
    bodyweight_sliding_leg_curl: {
      desc: 'Une serviette sur un sol lisse remplace la machine. Contentez-vous de l’aller tant que ramener les talons est trop dur.',
      steps: [
        'Allongez-vous sur le dos, genoux pliés, les talons sur une serviette, et levez les hanches.',
        'Faites glisser les pieds loin de vous jusqu’à avoir les jambes presque tendues.',
        'Ramenez les talons vers vous, les hanches hautes si vous pouvez.',
      ],
      cue: 'Prenez trois secondes pour éloigner les pieds.',
    },
    bodyweight_nordic_curl: {
      desc: 'Un exercice excentrique très dur, que les sprinteurs et les footballeurs utilisent pour protéger leurs ischio-jambiers. Trois à cinq répétitions font une série.',
      steps: [
        'Mettez-vous à genoux sur une surface souple, les chevilles tenues par un partenaire ou par un appui qui ne peut pas bouger.',
        'Descendez vers l’avant le plus lentement possible, les hanches tendues.',
        'Rattrapez-vous sur les mains et repoussez le sol pour remonter.',
      ],
      cue: 'Luttez contre la chute aussi longtemps que vous pouvez.',
    },
    bodyweight_hamstring_bridge: {
      desc: 'Avec les talons loin du corps et les genoux presque tendus, l’effort du pont passe des fessiers à l’arrière des cuisses.',
      steps: [
        'Allongez-vous sur le dos, les talons sur un canapé ou une chaise stable, les genoux légèrement pliés.',
        'Enfoncez les talons et montez jusqu’à avoir le corps droit des épaules aux genoux.',
        'Redescendez lentement. Passez à une seule jambe quand vingt répétitions sont faciles.',
      ],
      cue: 'Tirez les talons vers le bas et vers vous, sans les déplacer.',
    },
    dumbbell_reverse_lunge: {
      desc: 'En reculant, le pied qui travaille reste en place. C’est plus stable et plus doux pour le genou qu’un pas vers l’avant.',
      steps: [
        'Debout, un haltère dans chaque main, faites un grand pas en arrière.',
        'Descendez le genou arrière juste au-dessus du sol.',
        'Remontez en tirant avec la jambe avant. Comptez les répétitions de chaque côté.',
      ],
      cue: 'Gardez l’essentiel du poids sur le pied avant.',
    },
    bodyweight_lunge: {
      desc: 'Apprend à chaque jambe à freiner et à repousser, comme dans les escaliers, en côte et dans tous les sports.',
      steps: [
        'Faites un grand pas en avant et posez le talon en douceur.',
        'Pliez les deux genoux jusqu’à ce que le genou arrière touche presque le sol.',
        'Repoussez-vous jusqu’à être debout. Faites-en autant avec l’autre jambe.',
      ],
      cue: 'Avancez comme sur deux rails, pas comme sur un fil.',
    },
    dumbbell_walking_lunge: {
      desc: 'Un grand pas après l’autre, sans repos : aussi dur pour le souffle que pour les fessiers.',
      steps: [
        'Choisissez un passage dégagé et laissez pendre les haltères.',
        'Faites un grand pas en avant et descendez jusqu’à avoir le genou arrière juste au-dessus du sol.',
        'Remontez directement dans le pas suivant. Comptez les pas d’une seule jambe.',
      ],
      cue: 'Trouvez l’équilibre avant de descendre.',
    },
    barbell_reverse_lunge: {
      desc: 'Avec la charge sur le dos, ce n’est plus la prise qui limite le poids pour chaque jambe.',
      steps: [
        'Sortez la barre du rack comme pour un squat, avec de la place derrière vous.',
        'Faites un pas en arrière et descendez le genou en contrôlant.',
        'Poussez dans le pied avant et redressez-vous complètement avant la répétition suivante. Faites-en autant avec l’autre jambe.',
      ],
      cue: 'Gardez la barre bien à l’horizontale.',
    },
    bodyweight_split_squat: {
      desc: 'Le moyen le plus simple de commencer à travailler une jambe à la fois, car il n’y a pas de pas à faire. Une main au mur est permise.',
      steps: [
        'Placez un pied loin devant l’autre, comme pour une fente, le talon arrière décollé.',
        'Descendez le genou arrière droit vers le sol.',
        'Remontez en poussant dans le pied avant. Finissez la série avant de changer de jambe.',
      ],
      cue: 'Bougez comme un ascenseur, pas comme un escalator.',
    },
    dumbbell_bulgarian_split_squat: {
      desc: 'Avec le pied arrière surélevé, la jambe avant fait presque tout. Des haltères modestes rivalisent alors avec un squat lourd.',
      steps: [
        'Dos à un banc, placez-vous à un grand pas devant lui et posez-y le dessus d’un pied.',
        'Descendez, légèrement vers l’arrière, jusqu’à avoir la cuisse avant à l’horizontale.',
        'Remontez. Reprenez votre souffle avant de passer à l’autre jambe.',
      ],
      cue: 'La jambe arrière n’est là que pour l’équilibre.',
    },
    dumbbell_step_up: {
      desc: 'Une force que vous sentirez dans chaque escalier et sur chaque sentier de montagne. Plus la caisse est haute, plus les fessiers travaillent.',
      steps: [
        'Un haltère dans chaque main, posez le pied entier sur une caisse stable, pas plus haute que le genou.',
        'Penchez-vous au-dessus de ce pied et montez à la force de cette jambe.',
        'Redescendez lentement. Faites toutes les répétitions avant de changer de jambe.',
      ],
      cue: 'Ne vous aidez pas du pied resté au sol.',
    },
    bodyweight_side_lunge: {
      desc: 'Pour une fois, les jambes travaillent de côté : une cuisse se renforce pendant que l’intérieur de l’autre s’étire.',
      steps: [
        'Faites un grand pas sur le côté, les deux pieds pointés vers l’avant.',
        'Reculez les fesses et descendez au-dessus de ce pied, l’autre jambe restant tendue.',
        'Repoussez-vous vers le milieu et répétez de l’autre côté.',
      ],
      cue: 'Gardez les deux pieds bien à plat.',
    },
    barbell_squat: {
      desc: 'La base de la force des jambes : les cuisses et les hanches déplacent la charge, et tout le tronc la stabilise.',
      steps: [
        'Réglez les crochets à hauteur de poitrine et les barres de sécurité juste sous votre position la plus basse.',
        'Calez la barre sur le haut du dos, redressez-vous, reculez et placez les pieds à peu près à largeur d’épaules.',
        'Inspirez, gainez-vous et pliez ensemble les hanches et les genoux, les genoux dans la direction des pointes de pieds.',
        'Descendez aussi bas que possible, les talons au sol et le dos ferme.',
        'Remontez en poussant fort et expirez en arrivant en haut.',
        'Avancez la barre jusqu’aux montants du rack avant de la descendre dans les crochets. Si une répétition bloque, redescendez jusqu’à poser la barre sur les barres de sécurité.',
      ],
      cue: 'Gardez la barre au-dessus du milieu des pieds.',
    },
    dumbbell_goblet_squat: {
      desc: 'Le poids placé devant fait contrepoids. La plupart des gens réussissent ainsi un squat profond et droit dès le premier essai.',
      steps: [
        'Tenez l’haltère à la verticale contre la poitrine, par une extrémité, les pieds légèrement tournés vers l’extérieur.',
        'Descendez jusqu’à avoir les coudes entre les genoux.',
        'Relevez-vous en poussant dans tout le pied.',
      ],
      cue: 'L’haltère ne quitte jamais la poitrine.',
    },
    bodyweight_squat: {
      desc: 'Tous les squats commencent ici. Quand vingt répétitions sont faciles, ralentissez la descente ou marquez une pause en bas.',
      steps: [
        'Placez les pieds à peu près à largeur d’épaules et tendez les bras vers l’avant.',
        'Descendez les hanches aussi bas que possible en gardant les talons au sol.',
        'Remontez jusqu’à avoir les hanches et les genoux tendus.',
      ],
      cue: 'Laissez les genoux aller là où pointent les pieds.',
    },
    smith_squat: {
      desc: 'Avec une barre guidée contre laquelle s’appuyer, vous gardez le buste droit et dirigez le travail vers les cuisses.',
      steps: [
        'Réglez les butées, calez la barre sur le haut du dos et placez les pieds légèrement devant elle.',
        'Décrochez-la et descendez au moins jusqu’à avoir les cuisses à l’horizontale.',
        'Remontez. Raccrochez la barre après la dernière répétition.',
      ],
      cue: 'Gardez les hanches sous la barre.',
    },
    kettlebell_goblet_squat: {
      desc: 'Tenue par les côtés de la poignée, la kettlebell se cale sous le menton et fait travailler le haut du dos avec les jambes.',
      steps: [
        'Montez la kettlebell contre le sternum, une main de chaque côté de la poignée.',
        'Descendez entre les talons et marquez une pause, le temps d’une respiration.',
        'Relevez-vous sans laisser la poitrine basculer vers l’avant.',
      ],
      cue: 'Pointez les coudes vers le sol.',
    },
    barbell_front_squat: {
      desc: 'La barre devant vous oblige le buste à rester droit : les cuisses et le haut du dos font plus de travail avec moins de poids.',
      steps: [
        'Réglez les barres de sécurité, puis posez la barre sur l’avant des épaules, le bout des doigts dessous ou les bras croisés.',
        'Levez les coudes, reculez et gainez-vous.',
        'Descendez à la verticale et laissez les genoux avancer.',
        'Remontez, la poitrine en premier.',
      ],
      cue: 'Gardez les coudes hauts, surtout à la remontée.',
    },
    lever_leg_press: {
      desc: 'Permet de travailler dur les jambes dès le premier jour, sans équilibre à apprendre ni charge sur les épaules.',
      steps: [
        'Avancez le siège jusqu’à avoir les genoux pliés un peu plus qu’à angle droit, les pieds à largeur d’épaules.',
        'Poussez jusqu’à avoir les jambes presque tendues.',
        'Revenez lentement et repartez juste avant que les poids ne se posent.',
      ],
      cue: 'Gardez les talons appuyés contre le plateau.',
    },
    leverage_leg_press: {
      desc: 'Le chariot incliné accepte plus de poids que tout autre exercice de jambes, mais c’est la profondeur qui compte.',
      steps: [
        'Réglez la butée de sécurité, asseyez-vous bien au fond du siège et placez les pieds au milieu du plateau.',
        'Poussez le plateau, déverrouillez le chariot et descendez jusqu’à ce que les fesses soient sur le point de décoller.',
        'Poussez sans tendre les genoux d’un coup sec.',
        'Verrouillez le chariot avant de retirer les pieds.',
      ],
      cue: 'Le bas du dos reste contre le dossier.',
    },
    leverage_hack_squat: {
      desc: 'Peu d’exercices plient autant les genoux sous une charge aussi stable. Le chariot vide est déjà lourd : essayez-le d’abord sans disques.',
      steps: [
        'Placez-vous sous les coussins d’épaules, le dos à plat contre le chariot, et réglez la butée.',
        'Poussez avec les jambes, déverrouillez le chariot et descendez tant que les talons restent posés.',
        'Remontez en poussant. Verrouillez le chariot quand vous avez fini.',
      ],
      cue: 'Laissez les genoux dépasser les orteils tant que les talons restent posés.',
    },
    bodyweight_wall_sit: {
      desc: 'Donne de l’endurance aux cuisses sans aucun mouvement des genoux.',
      steps: [
        'Adossez-vous à un mur et avancez les pieds, sur un sol qui ne glisse pas.',
        'Glissez vers le bas jusqu’à avoir les cuisses à l’horizontale, ou moins bas si cela suffit.',
        'Tenez en respirant régulièrement, puis remontez en glissant contre le mur.',
      ],
      cue: 'Ne posez pas les mains sur les cuisses.',
    },
  },
}
