/*
 * Holds the French wording for one training area as a single constant object with no logic of its
 * own. It has two independent maps: one gives a short phrase per movement family, the other gives
 * each exercise a description, ordered instructions and one closing cue. Nothing here links an
 * exercise to a family, so that relation cannot be read or changed from these texts. The import is
 * type-only and is erased on compilation, so the module loads nothing at run time and its shape is
 * checked purely at compile time.
 */
import type { AreaTexts } from '../language-source'

/**
 * The annotation makes the compiler check this literal against the 'core' variant of the type,
 * which a cast would do far more loosely. Keys are identifiers and stay untranslated; hyphenated
 * ones need quotes. Step order carries meaning, because later steps use pronouns for things named
 * earlier: in cable_pallof_press, "Poussez-la" points back to "la poignée" in step one. Some steps
 * also define counting: in bodyweight_russian_twist a turn to each side makes one repetition, so
 * ten turns left and ten right count as ten, not twenty. Apostrophes are typographic (’), since a
 * straight one would end the single-quoted string.
 */
export const core: AreaTexts<'core'> = {
  families: {
    crunch: 'Enrouler les côtes vers le bassin.',
    'sit-up': 'Se redresser entièrement, de la position allongée à la position assise.',
    'leg-raise': 'Lever les jambes et enrouler le bassin vers les côtes.',
  },
  exercises: {
    bodyweight_plank: {
      desc: 'Apprend au tronc à rester droit sous la charge. Trente secondes bien gainées valent mieux que deux minutes affaissées.',
      steps: [
        'Appuyez-vous sur les avant-bras, les coudes sous les épaules.',
        'Reculez les pieds jusqu’à former une ligne de la tête aux talons.',
        'Contractez les fessiers et le ventre, continuez à respirer, et arrêtez quand les hanches s’affaissent.',
      ],
      cue: 'Tirez les coudes vers les orteils, sans les déplacer.',
    },
    bodyweight_side_plank: {
      desc: 'La taille et l’extérieur de la hanche vous portent ensemble, avec très peu de contrainte sur la colonne.',
      steps: [
        'Allongez-vous sur le côté, l’avant-bras au sol et le coude sous l’épaule.',
        'Décollez les hanches, en appui sur les pieds ou sur les genoux.',
        'Tenez, puis accordez le même temps à l’autre côté.',
      ],
      cue: 'Repoussez le sol pour que l’épaule ne s’affaisse pas.',
    },
    bodyweight_dead_bug: {
      desc: 'Le sol vous signale aussitôt que le dos perd sa position. C’est la meilleure première leçon de gainage.',
      steps: [
        'Allongez-vous sur le dos, les bras pointés vers le plafond, les genoux pliés au-dessus des hanches.',
        'Expirez en descendant un bras et la jambe opposée.',
        'Ramenez-les et changez de côté.',
      ],
      cue: 'N’allez pas plus loin quand le bas du dos commence à se décoller.',
    },
    bodyweight_bird_dog: {
      desc: 'Un travail calme pour les muscles le long de la colonne, et souvent le premier exercice qu’un dos raide accepte volontiers.',
      steps: [
        'Mettez-vous à quatre pattes, les mains sous les épaules et les genoux sous les hanches.',
        'Tendez un bras et la jambe opposée, et tenez deux secondes.',
        'Reposez-les et levez l’autre bras et l’autre jambe.',
      ],
      cue: 'Étirez-vous en longueur plutôt qu’en hauteur.',
    },
    bodyweight_superman: {
      desc: 'Travaille directement les muscles qui redressent le dos, sans banc spécial. Quelques centimètres suffisent.',
      steps: [
        'Allongez-vous sur le ventre, les bras devant vous, ou le long du corps pour plus de facilité.',
        'Décollez un peu la poitrine, les bras et les jambes, et tenez deux secondes.',
        'Reposez-vous en douceur.',
      ],
      cue: 'Regardez le sol du début à la fin.',
    },
    bodyweight_rollout: {
      desc: 'Une planche qui devient plus dure à chaque centimètre. Au début, roulez vers un mur pour limiter la distance.',
      steps: [
        'À genoux, placez la roue sous les épaules, le dos légèrement arrondi.',
        'Roulez vers l’avant, hanches et bras ensemble, aussi loin que possible sans perdre cette forme.',
        'Revenez en tirant avec le ventre.',
      ],
      cue: 'Revenez avant que le bas du dos ne se creuse.',
    },
    cable_pallof_press: {
      desc: 'Le câble cherche à vous faire tourner, et tout l’exercice consiste à l’en empêcher.',
      steps: [
        'Placez-vous de profil par rapport à une poulie à hauteur de poitrine, la poignée contre le sternum.',
        'Poussez-la droit devant vous et tenez deux secondes.',
        'Ramenez-la. Tournez-vous de l’autre côté après la série.',
      ],
      cue: 'Les hanches et les épaules restent tournées droit devant.',
    },
    bodyweight_crunch: {
      desc: 'Un petit mouvement réservé aux abdos, car les hanches n’y participent jamais.',
      steps: [
        'Allongez-vous sur le dos, genoux pliés, le bout des doigts sur les tempes.',
        'Expirez et enroulez le buste jusqu’à décoller les omoplates du sol.',
        'Déroulez lentement.',
      ],
      cue: 'Rapprochez les côtes des hanches et laissez la nuque tranquille.',
    },
    cable_crunch: {
      desc: 'Permet de travailler les abdos comme n’importe quel muscle, avec une charge qui augmente avec votre force.',
      steps: [
        'Mettez-vous à genoux sous la poulie haute et tenez la corde de chaque côté de la tête.',
        'Arrondissez le dos et amenez les coudes vers les cuisses.',
        'Déroulez jusqu’à sentir le ventre s’étirer.',
      ],
      cue: 'Gardez les hanches immobiles au lieu de vous asseoir sur les talons.',
    },
    lever_crunch: {
      desc: 'Des abdos avec charge, sur un siège, sans avoir à vous mettre au sol.',
      steps: [
        'Réglez le siège pour avoir l’axe de la machine à hauteur du nombril, et calez les pieds.',
        'Enroulez le buste vers l’avant en vidant les poumons.',
        'Revenez lentement et repartez avant que les poids ne se posent.',
      ],
      cue: 'Les bras tiennent les poignées, mais ne tirent pas.',
    },
    bodyweight_sit_up: {
      desc: 'Les abdos commencent le mouvement et les fléchisseurs de la hanche le terminent, comme quand vous sortez du lit.',
      steps: [
        'Allongez-vous sur le dos, genoux pliés, les bras croisés sur la poitrine.',
        'Décollez le dos du sol en l’enroulant, jusqu’à la position assise.',
        'Redescendez en déroulant le dos, une vertèbre après l’autre.',
      ],
      cue: 'Enroulez le dos au lieu de monter d’un coup, raide comme une planche.',
    },
    bodyweight_decline_sit_up: {
      desc: 'En partant plus bas que l’horizontale, les abdos restent chargés plus longtemps. Chaque cran d’inclinaison est un palier de plus.',
      steps: [
        'Réglez une faible pente et calez les pieds sous les rouleaux.',
        'Descendez, le dos arrondi, jusqu’à ce que les omoplates touchent presque le banc.',
        'Remontez en enroulant le buste et arrêtez avant la verticale.',
      ],
      cue: 'Si le bas du dos se cambre, réduisez la pente du banc.',
    },
    bodyweight_lying_leg_raise: {
      desc: 'Les jambes font levier, et les abdos doivent empêcher le bassin de les suivre vers le bas.',
      steps: [
        'Allongez-vous sur le dos, les jambes pointées vers le plafond, pliées si besoin.',
        'Descendez-les seulement tant que le bas du dos reste collé au sol.',
        'Remontez-les et finissez en décollant les hanches du sol.',
      ],
      cue: 'Ne laissez aucun espace sous le bas du dos.',
    },
    bodyweight_hanging_bent_knee_leg_raise: {
      desc: 'La porte d’entrée des abdos en suspension, avec un peu de travail de la prise en prime.',
      steps: [
        'Suspendez-vous sans bouger, les épaules légèrement actives.',
        'Montez les genoux plus haut que les hanches, vers la poitrine.',
        'Redescendez-les assez lentement pour ne pas vous balancer.',
      ],
      cue: 'Montrez vos poches arrière au mur devant vous.',
    },
    bodyweight_hanging_leg_raise: {
      desc: 'Jambes tendues, c’est l’un des exercices d’abdos les plus durs. Il demande aussi des ischio-jambiers souples.',
      steps: [
        'Suspendez-vous, les jambes serrées et légèrement en avant.',
        'Levez-les à l’horizontale, et plus haut vers la barre si vous pouvez.',
        'Redescendez-les jusqu’à l’arrêt complet.',
      ],
      cue: 'Ne repartez que lorsque le corps ne balance plus.',
    },
    bodyweight_russian_twist: {
      desc: 'Les abdos vous tiennent penché en arrière pendant que les obliques vous tournent d’un côté à l’autre.',
      steps: [
        'Asseyez-vous, les talons au sol, et penchez-vous en arrière, le dos bien droit.',
        'Tournez lentement la poitrine d’un côté, puis de l’autre : cela fait une répétition.',
        'Décollez les pieds pour rendre l’exercice plus dur.',
      ],
      cue: 'Tournez les épaules, pas seulement les mains.',
    },
    bodyweight_bicycle_crunch: {
      desc: 'Enroulement, rotation et lever de jambe en un seul mouvement : tout l’avant du tronc est occupé.',
      steps: [
        'Allongez-vous sur le dos, les genoux au-dessus des hanches, les omoplates décollées du sol.',
        'Tendez une jambe et tournez l’épaule du même côté vers l’autre genou.',
        'Changez de côté avec fluidité. Une fois de chaque côté fait une répétition.',
      ],
      cue: 'Pédalez lentement, comme en côte.',
    },
    cable_woodchop: {
      desc: 'Une rotation debout, comme pour lancer, frapper une balle de golf ou pelleter de la neige.',
      steps: [
        'Placez-vous de profil par rapport à une poulie haute, les deux mains sur la poignée.',
        'Tournez-vous et tirez la poignée en diagonale vers le bas, devant le corps, en laissant pivoter le talon arrière.',
        'Revenez lentement. Tournez-vous dans l’autre sens pour le second côté.',
      ],
      cue: 'Gardez les mains devant le sternum.',
    },
    dumbbell_side_bend: {
      desc: 'Travaille le côté de la taille opposé au poids. Prenez un seul haltère : deux s’annuleraient.',
      steps: [
        'Tenez-vous debout, un haltère dans une main.',
        'Laissez-le glisser le long de l’extérieur de la cuisse.',
        'Redressez-vous avec l’autre côté de la taille. Changez de main après la série.',
      ],
      cue: 'Bougez comme entre deux vitres.',
    },
  },
}
