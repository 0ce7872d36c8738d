/*
 * Supplies the French wording for arm training as one constant object, with no logic and no state.
 * A short sentence describes each movement family, and a fuller entry covers each exercise: a
 * description, ordered steps and one closing reminder. The two maps sit side by side and no entry
 * names its family, so a text found in one map gives no route to the other. The import is
 * type-only, so it is erased on compilation and the module loads nothing at run time. What remains
 * is plain strings, looked up by key.
 */
import type { AreaTexts } from '../language-source'

/**
 * The annotation makes the compiler check this literal against the 'arms' area, so keys are
 * identifiers and stay untranslated; hyphenated family keys need quotes, underscored exercise keys
 * don't. Apostrophes inside the text are the curly ’, because a straight one would end the
 * single-quoted string. Array order is the order of execution, and later steps lean on earlier
 * ones through pronouns: in barbell_reverse_curl, "Montez-la" means the bar named in step one,
 * feminine to agree with "barre". Moving a step or changing the equipment noun breaks that
 * agreement. That entry's two-thirds advice turns a usual 30 kg into about 20 kg.
 */
export const arms: AreaTexts<'arms'> = {
  families: {
    'biceps-curl': 'Plier les coudes contre une résistance, paumes vers le haut.',
    'hammer-curl': 'Plier les coudes, pouces vers le haut, pour travailler ensemble le bras et l’avant-bras.',
    'preacher-curl': 'Plier les coudes, le haut des bras posé sur un pupitre incliné.',
    'wrist-curl': 'Plier les poignets, paumes vers le haut, pour l’intérieur de l’avant-bras.',
    'triceps-pushdown': 'Tendre les coudes vers le bas contre la résistance d’un câble.',
    'overhead-triceps-extension': 'Tendre les coudes, les bras levés au-dessus de la tête.',
    'skull-crusher': 'Tendre les coudes, allongé sur le dos.',
  },
  exercises: {
    dumbbell_biceps_curl: {
      desc: 'Le biceps plie le coude et tourne la paume vers le haut. Avec des haltères, il fait les deux.',
      steps: [
        'Debout, tenez les haltères le long du corps.',
        'Montez-les vers les épaules en tournant les paumes vers le haut au passage des cuisses.',
        'Redescendez jusqu’à avoir les bras complètement tendus.',
      ],
      cue: 'Gardez les coudes le long du corps.',
    },
    barbell_biceps_curl: {
      desc: 'Le plus lourd des curls biceps, et le plus facile à comparer d’un mois à l’autre, tant que la technique reste stricte.',
      steps: [
        'Tenez la barre en supination, mains à largeur d’épaules, et contractez les fessiers.',
        'Pliez les coudes jusqu’à amener la barre au haut de la poitrine.',
        'Redescendez en comptant jusqu’à deux.',
      ],
      cue: 'Si le dos doit se balancer, la barre est trop lourde.',
    },
    ez_biceps_curl: {
      desc: 'Les courbures de la barre laissent les poignets légèrement inclinés. Un soulagement si la barre droite vous fait mal aux avant-bras.',
      steps: [
        'Saisissez les parties inclinées extérieures de la barre, paumes vers le haut.',
        'Montez-la sans lever les épaules.',
        'Tendez lentement les bras.',
      ],
      cue: 'Gardez les poings dans l’axe des avant-bras.',
    },
    cable_biceps_curl: {
      desc: 'Aucun point de repos, ni en haut ni en bas. Et il suffit de déplacer la goupille pour alléger vite entre deux séries.',
      steps: [
        'Prenez la barre à la poulie basse et reculez d’un demi-pas.',
        'Montez-la vers les épaules et contractez.',
        'Redescendez sans laisser les poids se poser.',
      ],
      cue: 'Ne laissez pas le câble tirer les épaules vers l’avant.',
    },
    dumbbell_incline_biceps_curl: {
      desc: 'Les bras pendent derrière le corps, et le biceps part d’un étirement profond. Prenez moins lourd que debout.',
      steps: [
        'Adossez-vous à un banc réglé à environ 60 degrés et laissez pendre les bras.',
        'Montez les haltères, paumes vers l’avant.',
        'Redescendez en douceur jusqu’à l’étirement.',
      ],
      cue: 'Les coudes restent tournés vers le sol, même en haut.',
    },
    band_biceps_curl: {
      desc: 'Facile en bas et dur en haut : parfait pour de longues séries en voyage, ou pour des coudes qui demandent une semaine tranquille.',
      steps: [
        'Debout, posez les pieds au milieu d’une bande en bon état et tenez un bout dans chaque main.',
        'Montez les mains jusqu’aux épaules.',
        'Redescendez lentement. Écartez les pieds pour plus de résistance.',
      ],
      cue: 'Ne laissez jamais la bande ramener les bras d’un coup sec.',
    },
    dumbbell_hammer_curl: {
      desc: 'Reporte du travail sur le muscle situé sous le biceps et sur le dessus de l’avant-bras, qui épaississent le bras.',
      steps: [
        'Tenez les haltères, paumes vers les cuisses.',
        'Montez-les jusqu’aux épaules sans tourner les mains.',
        'Redescendez-les complètement, ensemble ou l’un après l’autre.',
      ],
      cue: 'Gardez les poignets fermes, comme pour tenir un marteau.',
    },
    plate_hammer_curl: {
      desc: 'En tenant un disque par les bords, vous avez les pouces vers le haut sans haltères, et les doigts travaillent aussi.',
      steps: [
        'Saisissez un disque des deux côtés et laissez-le pendre devant les cuisses.',
        'Pliez les coudes jusqu’à ce que le bord supérieur approche du menton.',
        'Redescendez-le jusqu’à avoir les bras tendus.',
      ],
      cue: 'Serrez fort le bord du disque pendant toute la série.',
    },
    ez_preacher_curl: {
      desc: 'Avec le pupitre, le point le plus dur se trouve vers le bas, quand le bras est presque tendu. Ici, la patience paie plus que le poids.',
      steps: [
        'Réglez le siège pour caler le haut du pupitre sous les aisselles.',
        'Descendez lentement la barre jusqu’à avoir les bras presque tendus.',
        'Remontez-la et arrêtez avant que les avant-bras ne soient à la verticale.',
      ],
      cue: 'Ralentissez quand les bras se tendent, sans jamais rebondir.',
    },
    lever_preacher_curl: {
      desc: 'La machine maintient la résistance jusqu’en haut, et vous n’avez pas de barre à rattraper si la dernière répétition bloque.',
      steps: [
        'Alignez les coudes avec l’axe de la machine.',
        'Tirez les poignées vers les épaules.',
        'Laissez-les repartir lentement jusqu’à avoir les bras presque tendus.',
      ],
      cue: 'Restez sur le siège, les coudes enfoncés dans le coussin.',
    },
    dumbbell_concentration_curl: {
      desc: 'Votre cuisse sert de pupitre, et un seul bras reçoit toute votre attention.',
      steps: [
        'Asseyez-vous, genoux écartés, et calez l’arrière d’un bras contre l’intérieur de la cuisse.',
        'Montez l’haltère vers l’épaule.',
        'Redescendez jusqu’à avoir le bras tendu. Changez de côté après la série.',
      ],
      cue: 'En haut, tournez le petit doigt vers le plafond.',
    },
    barbell_reverse_curl: {
      desc: 'Paumes vers le bas, le biceps est désavantagé et l’avant-bras prend le relais. Comptez environ deux tiers de votre charge habituelle.',
      steps: [
        'Tenez la barre en pronation, mains à largeur d’épaules.',
        'Montez-la vers la poitrine, les coudes le long du corps.',
        'Redescendez-la lentement.',
      ],
      cue: 'Ne laissez pas la barre plier les poignets vers le bas.',
    },
    dumbbell_wrist_curl: {
      desc: 'Développe l’intérieur charnu de l’avant-bras. Le mouvement est court, il faut donc beaucoup de répétitions.',
      steps: [
        'Asseyez-vous et posez les avant-bras sur les cuisses, paumes vers le haut, les mains au-delà des genoux.',
        'Laissez les haltères descendre en pliant les poignets vers l’arrière.',
        'Remontez-les le plus haut possible à la seule force des poignets.',
      ],
      cue: 'Gardez les avant-bras collés aux cuisses.',
    },
    barbell_wrist_curl: {
      desc: 'En laissant la barre rouler dans les doigts, vous travaillez la prise en plus du poignet.',
      steps: [
        'Asseyez-vous, posez les avant-bras sur les cuisses et tenez la barre en supination.',
        'Descendez-la et laissez-la rouler vers le bout des doigts.',
        'Refermez les mains, puis pliez les poignets vers le haut.',
      ],
      cue: 'N’ouvrez les doigts que tant que vous contrôlez la barre.',
    },
    dumbbell_wrist_extension: {
      desc: 'Renforce le dessus de l’avant-bras, qui stabilise le poignet chaque fois que vous serrez la main. Très peu de poids suffit.',
      steps: [
        'Asseyez-vous, un haltère dans chaque main, et posez les avant-bras sur les cuisses, paumes vers le bas, les mains au-delà des genoux.',
        'Levez le dos des mains vers le plafond.',
        'Prenez trois secondes pour redescendre.',
      ],
      cue: 'Tenez les haltères sans serrer et ne bougez que les poignets.',
    },
    bodyweight_dead_hang: {
      desc: 'Tenir bon, tout simplement : la prise se renforce pour les tractions et les soulevés de terre, et les épaules s’étirent longuement.',
      steps: [
        'Montez sur un appui et saisissez la barre en pronation, les pouces autour.',
        'Passez peu à peu votre poids sur les mains et respirez calmement.',
        'Reposez les pieds sur l’appui avant que les doigts ne s’ouvrent tout seuls.',
      ],
      cue: 'Serrez la barre au lieu d’y accrocher seulement les doigts.',
    },
    cable_triceps_pushdown: {
      desc: 'Le triceps forme la plus grande partie du bras, et voici la façon la plus directe de le charger.',
      steps: [
        'Prenez la barre à la poulie haute et serrez les coudes contre le corps.',
        'Poussez-la vers le bas jusqu’à verrouiller les bras.',
        'Laissez-la remonter à hauteur de poitrine, sans bouger le haut des bras.',
      ],
      cue: 'Seuls les avant-bras bougent.',
    },
    cable_rope_triceps_pushdown: {
      desc: 'Avec une corde, les mains passent de chaque côté des cuisses et les bras se tendent à fond, avec un peu moins de poids qu’à la barre.',
      steps: [
        'Tenez la corde juste au-dessus des nœuds et penchez-vous légèrement en avant.',
        'Tendez les bras vers le bas et écartez les mains à la fin.',
        'Rapprochez-les en remontant.',
      ],
      cue: 'En bas, gardez un instant les bras verrouillés.',
    },
    dumbbell_overhead_triceps_extension: {
      desc: 'Bras levés, la longue portion du triceps s’étire : c’est celle que les développés travaillent le moins.',
      steps: [
        'Vérifiez que les disques sont bien serrés. Tenez une extrémité de l’haltère à deux mains et poussez-le au-dessus de la tête.',
        'Pliez les coudes pour le descendre derrière la nuque.',
        'Tendez les bras sans cambrer le dos.',
      ],
      cue: 'Gardez les coudes pointés vers l’avant et vers le haut.',
    },
    cable_overhead_triceps_extension: {
      desc: 'Une résistance fluide dans l’étirement le plus profond, sans rien de lourd au-dessus de la tête.',
      steps: [
        'Prenez la corde à hauteur d’épaules, tournez le dos à la machine et amenez la corde derrière la nuque.',
        'Avancez un pied et penchez-vous en avant, à l’opposé de la machine.',
        'Tendez les bras au-delà du front, puis laissez-les se replier complètement.',
      ],
      cue: 'Gardez le haut des bras à côté des oreilles.',
    },
    plate_overhead_triceps_extension: {
      desc: 'Un disque reste à plat derrière la tête et garde les mains confortablement écartées.',
      steps: [
        'Tenez le disque par les deux bords et levez-le au-dessus de la tête.',
        'Descendez-le derrière la tête, aussi loin que les coudes l’acceptent.',
        'Remontez-le jusqu’à avoir les bras tendus.',
      ],
      cue: 'Gainez le ventre avant chaque descente.',
    },
    ez_skull_crusher: {
      desc: 'Un travail lourd des triceps, utile pour la fin du développé couché. La barre passe derrière la tête, pas vers le front.',
      steps: [
        'Mettez les colliers de serrage, allongez-vous sur un banc et tenez la barre au-dessus des épaules par les courbures intérieures.',
        'Inclinez un peu le haut des bras du côté de la tête et pliez les coudes jusqu’à ce que la barre dépasse le sommet du crâne.',
        'Tendez de nouveau les bras. Arrêtez la série avec une répétition en réserve.',
      ],
      cue: 'Gardez les coudes à largeur d’épaules.',
    },
    dumbbell_skull_crusher: {
      desc: 'Les haltères passent de chaque côté de la tête et peuvent être posés à tout moment. C’est la version la plus sûre pour apprendre.',
      steps: [
        'Allongez-vous au sol, les haltères au-dessus des épaules, paumes face à face.',
        'Pliez les coudes jusqu’à avoir les haltères à côté des oreilles.',
        'Tendez de nouveau les bras.',
      ],
      cue: 'Figez le haut des bras et ne pliez que les coudes.',
    },
    barbell_skull_crusher: {
      desc: 'Au sol avec une barre droite, chaque répétition finit là où vous pouvez laisser la charge sans danger. Même à vide, la barre est lourde ici : commencez avec une barre légère.',
      steps: [
        'Mettez les colliers de serrage. Asseyez-vous, la barre sur les cuisses, et saisissez-la à largeur d’épaules. Allongez-vous et poussez-la au-dessus des épaules.',
        'Pliez les coudes et descendez-la jusqu’au sol, au-delà de la tête.',
        'Après ce bref arrêt, tendez les bras. Arrêtez la série avec une répétition en réserve.',
      ],
      cue: 'Visez au-delà de la tête, jamais le visage.',
    },
    dumbbell_triceps_kickback: {
      desc: 'Toute la difficulté est dans les derniers degrés. L’essentiel, c’est donc un haltère léger et une vraie pause.',
      steps: [
        'Appuyez-vous sur une main, le dos à l’horizontale. Prenez l’haltère de l’autre et montez le coude le long du corps.',
        'Tendez ce bras vers l’arrière et tenez.',
        'Repliez-le à angle droit. Changez de bras après la série.',
      ],
      cue: 'Ne laissez pas le coude descendre avec la fatigue.',
    },
    bodyweight_bench_dip: {
      desc: 'Un exercice de triceps sur un banc, une marche ou une chaise calée contre un mur. Ne descendez pas trop : la profondeur est dure pour l’avant de l’épaule.',
      steps: [
        'Saisissez le bord de chaque côté des hanches et avancez les fesses dans le vide, genoux pliés.',
        'Descendez jusqu’à ce que les coudes approchent de l’angle droit.',
        'Remontez en poussant avec les mains plutôt qu’avec les pieds.',
      ],
      cue: 'Frôlez le bord avec le dos, à la descente comme à la montée.',
    },
  },
}
