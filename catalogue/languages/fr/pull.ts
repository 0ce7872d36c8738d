/*
 * Holds the French wording for the pull exercises as one constant object of plain strings, with no
 * logic of its own. The text sits at two levels: a single sentence for each movement family, and
 * for each exercise a short description, an ordered list of steps and one closing cue. The two
 * levels are keyed separately, and no entry here says which family an exercise belongs to. The
 * import is type-only, so it is erased on compilation and this module loads nothing at run time;
 * the type serves only to check the object's shape.
 */
import type { AreaTexts } from '../language-source'

/**
 * Keys are identifiers and stay untranslated; only values are French. Family lines use the
 * infinitive, exercise texts address the reader as "vous". Apostrophes are typographic (’), since
 * a straight one would end the single-quoted string. Step order carries meaning, because later
 * steps use pronouns for things named earlier: in dumbbell_pullover, "Descendez-le" needs the
 * "haltère" of step one, so reordering or splitting steps can break the sense. Precautions come
 * where they are needed: bodyweight_table_row checks the table before lying down. In
 * bodyweight_neck_hold, the forehead comes first, then each signal moves on to back, left and
 * right, giving four positions.
 */
export const pull: AreaTexts<'pull'> = {
  families: {
    'pull-up': 'Se hisser jusqu’à une barre, les paumes tournées vers l’avant.',
    'lat-pulldown': 'Tirer une barre ou des poignées du haut vers la poitrine.',
    pullover: 'Allongé, ramener une charge de derrière la tête au-dessus de la poitrine.',
    'reverse-fly': 'Ouvrir les bras sur les côtés et vers l’arrière, pour l’arrière de l’épaule.',
    'bent-over-row': 'Tirer une charge vers le corps, le buste penché à partir des hanches.',
    'seated-row': 'En position assise, le buste droit, tirer des poignées vers le corps.',
    'chest-supported-row': 'Tirer une charge vers soi, le buste appuyé sur un coussin.',
    shrug: 'Hausser les épaules vers les oreilles avec une charge.',
  },
  exercises: {
    bodyweight_inverted_row: {
      desc: 'Une pompe à l’envers, et une bonne étape vers les tractions. Plus la barre est haute, plus c’est facile.',
      steps: [
        'Placez une barre à hauteur de hanches, du côté du rack où votre traction la plaque au fond des crochets.',
        'Suspendez-vous dessous, talons au sol et corps bien droit.',
        'Tirez la poitrine jusqu’à la barre, puis redescendez jusqu’à avoir les bras tendus.',
      ],
      cue: 'Tenez les hanches hautes, comme en planche.',
    },
    bodyweight_table_row: {
      desc: 'Une solide table de salle à manger suffit pour bien travailler le dos à la maison.',
      steps: [
        'Vérifiez que la table supporte votre poids sans basculer. N’utilisez jamais une table en verre, pliante ou à pied central.',
        'Allongez-vous sur le dos, les jambes sous la table et la poitrine sous le bord. Saisissez-le à largeur d’épaules.',
        'Décollez les hanches et tirez la poitrine vers le plateau.',
        'Redescendez lentement. Pliez les genoux si c’est trop dur.',
      ],
      cue: 'Tirez sans à-coup, pour que la table ne bouge jamais.',
    },
    bodyweight_doorway_row: {
      desc: 'Le plus doux des rowings : vous restez debout, et l’inclinaison du corps fixe la charge.',
      steps: [
        'Dégagez le sol derrière vous. Vérifiez que le cadre est solide et que vos doigts, bien secs, y ont une prise sûre.',
        'Placez-vous tout près, en chaussures ou pieds nus, et saisissez-le des deux mains à hauteur de poitrine.',
        'Penchez-vous en arrière d’un seul bloc, jusqu’à avoir les bras tendus.',
        'Tirez la poitrine vers le cadre, marquez une pause et repartez en arrière.',
      ],
      cue: 'Commencez chaque répétition en ramenant les épaules en arrière.',
    },
    bodyweight_pull_up: {
      desc: 'La référence de la force par rapport à son poids, et l’un des meilleurs exercices pour un dos large.',
      steps: [
        'Suspendez-vous en pronation, les mains un peu plus écartées que les épaules.',
        'Abaissez les épaules, puis tirez jusqu’à passer le menton au-dessus de la barre.',
        'Redescendez jusqu’à avoir les bras complètement tendus, sans coup de jambes.',
      ],
      cue: 'Tirez les coudes vers le bas, en direction des côtes.',
    },
    assisted_pull_up: {
      desc: 'Travaillez le vrai mouvement avec un poids à votre portée, et réduisez l’assistance au fil des semaines.',
      steps: [
        'Réglez l’assistance, saisissez la barre et posez les genoux sur le coussin, l’un après l’autre.',
        'Descendez jusqu’à avoir les bras tendus, puis hissez le menton au-dessus des mains.',
        'Terminez en haut et descendez avec précaution : le coussin remonte tout seul.',
      ],
      cue: 'Tirez avec le dos au lieu de pousser avec les genoux.',
    },
    band_assisted_pull_up: {
      desc: 'La bande aide surtout en bas et vous laisse la fin du mouvement. Passez à une plus fine dès que vous réussissez dix répétitions.',
      steps: [
        'Passez une bande en bon état autour de la barre, puis dans sa propre boucle. Depuis une caisse, glissez un pied dans la bande.',
        'Croisez l’autre pied par-dessus et laissez-vous pendre sans bouger.',
        'Hissez le menton au-dessus de la barre et redescendez lentement.',
        'Remontez sur la caisse avant de retirer le pied de la bande.',
      ],
      cue: 'Marquez une pause en bas, pour que la bande ne vous relance pas vers le haut.',
    },
    weighted_pull_up: {
      desc: 'Avec des disques à la ceinture, les tractions restent dans les séries courtes qui font gagner en force. Enregistrez les disques, pas votre poids.',
      steps: [
        'Attachez la ceinture et montez sur une caisse pour atteindre la barre, au lieu de sauter.',
        'Stabilisez le disque entre les jambes et hissez le menton au-dessus de la barre.',
        'Redescendez en contrôlant. Reposez les pieds sur la caisse pour finir.',
      ],
      cue: 'Avec du poids à la ceinture, ne vous laissez jamais tomber en bas.',
    },
    bodyweight_chin_up: {
      desc: 'Les paumes tournées vers vous, les biceps participent pleinement. C’est ainsi que la plupart des gens réussissent leur première traction.',
      steps: [
        'Suspendez-vous en supination, mains à largeur d’épaules, jambes serrées.',
        'Tirez les clavicules vers la barre.',
        'Tendez complètement les bras à la descente.',
      ],
      cue: 'Montez la poitrine en premier au lieu de tendre le cou.',
    },
    bodyweight_scapular_pull: {
      desc: 'Rien que les premiers centimètres d’une traction : les omoplates apprennent à lancer le mouvement.',
      steps: [
        'Suspendez-vous à la barre et laissez les épaules monter vers les oreilles.',
        'Sans plier les bras, abaissez les épaules pour soulever légèrement le corps.',
        'Tenez une seconde et relâchez lentement.',
      ],
      cue: 'Les coudes restent verrouillés, seul le cou s’allonge.',
    },
    cable_lat_pulldown: {
      desc: 'Travaille les mêmes muscles qu’une traction, avec le poids de votre choix. Utile la première semaine comme la dixième année.',
      steps: [
        'Saisissez la barre plus large que les épaules et calez les cuisses sous les coussins.',
        'Penchez-vous légèrement en arrière et tirez la barre devant vous, jusqu’au haut de la poitrine.',
        'Laissez-la remonter jusqu’à étirer complètement les bras et les épaules.',
      ],
      cue: 'Montez la poitrine à la rencontre de la barre.',
    },
    cable_close_grip_lat_pulldown: {
      desc: 'Avec une prise serrée, paumes face à face, les dorsaux s’étirent plus loin. Les poignets et les coudes sont ménagés.',
      steps: [
        'Accrochez la poignée en V et asseyez-vous, bras tendus au-dessus de la tête.',
        'Tirez-la jusqu’au sternum, en passant les coudes près du corps, devant vous.',
        'Accompagnez-la lentement jusqu’en haut.',
      ],
      cue: 'Arrêtez-vous quand les coudes ne descendent plus.',
    },
    lever_lat_pulldown: {
      desc: 'Les poignées suivent un arc fixe autour de la tête. Vous n’avez qu’à penser à tirer.',
      steps: [
        'Réglez le siège pour que les poids soient déjà soulevés quand vous avez les bras tendus.',
        'Tirez les poignées vers le bas, de chaque côté des épaules.',
        'Freinez-les à la remontée.',
      ],
      cue: 'Abaissez d’abord les épaules, pliez les bras ensuite.',
    },
    bodyweight_floor_pulldown: {
      desc: 'Une traction à l’horizontale : vous tirez votre corps sur un sol lisse, et les dorsaux travaillent sans barre.',
      steps: [
        'Allongez-vous sur le ventre, sur une serviette posée sur un sol lisse. Tendez les bras devant la tête, paumes bien accrochées au sol.',
        'Tirez les coudes vers les côtes pour faire glisser le corps vers l’avant.',
        'Repoussez-vous jusqu’à avoir de nouveau les bras tendus.',
      ],
      cue: 'Laissez traîner les jambes, sans vous en aider.',
    },
    dumbbell_pullover: {
      desc: 'Fait travailler les dorsaux bras levés, avec un seul haltère. Au sol, la profondeur reste sûre ; un banc permet d’aller plus loin une fois l’habitude prise.',
      steps: [
        'Vérifiez que les disques de l’haltère sont bien serrés. Allongez-vous sur le dos et tenez-le à deux mains par une extrémité, au-dessus de la poitrine.',
        'Descendez-le derrière la tête, coudes légèrement pliés, jusqu’à sentir les flancs s’étirer.',
        'Ramenez-le au-dessus de la poitrine.',
      ],
      cue: 'Gardez le bas des côtes rentré quand les bras partent en arrière.',
    },
    plate_pullover: {
      desc: 'Dans une salle qui n’a qu’une barre, un exercice pour les dorsaux qui ne demande pas de savoir faire des tractions.',
      steps: [
        'Allongez-vous dans la longueur d’un banc, la tête près du bout. Tenez un disque au-dessus de la poitrine, fermement, par les deux bords.',
        'Emmenez-le en arc derrière vous, jusqu’à avoir les bras à côté des oreilles.',
        'Ramenez-le en tirant depuis les aisselles.',
      ],
      cue: 'Ne laissez pas les coudes s’ouvrir sur les côtés.',
    },
    cable_straight_arm_pulldown: {
      desc: 'Met les biceps complètement hors jeu. Pratique si vous sentez les autres tirages surtout dans les bras.',
      steps: [
        'Prenez une barre à la poulie haute, reculez d’un pas et penchez-vous à partir des hanches.',
        'Descendez-la en arc jusqu’aux cuisses, sans bouger les coudes.',
        'Laissez-la remonter jusqu’à avoir les bras dans le prolongement du dos.',
      ],
      cue: 'Dessinez le plus grand arc possible.',
    },
    dumbbell_reverse_fly: {
      desc: 'Équilibre une semaine de développés en travaillant la partie de l’épaule que vous ne voyez jamais dans le miroir.',
      steps: [
        'Déverrouillez les genoux et penchez-vous à partir des hanches, le dos droit et presque horizontal, les bras pendants.',
        'Levez les haltères sur les côtés jusqu’à hauteur d’épaules.',
        'Redescendez-les sans relever le buste.',
      ],
      cue: 'Ouvrez large : si cela devient un rowing, prenez plus léger.',
    },
    lever_reverse_fly: {
      desc: 'Face au dossier de la machine à écartés, l’arrière des épaules reçoit une résistance régulière et le bas du dos se repose.',
      steps: [
        'Asseyez-vous face au coussin et réglez les poignées devant vous, à hauteur d’épaules.',
        'Ouvrez les bras jusqu’à les aligner avec le corps.',
        'Revenez lentement et repartez avant que les poids ne se touchent.',
      ],
      cue: 'Gardez la poitrine contre le coussin et repoussez les poignées loin de vous.',
    },
    plate_reverse_fly: {
      desc: 'Un bras à la fois, avec un disque léger, pendant que la main libre soulage le dos.',
      steps: [
        'Penchez-vous en avant et posez une main sur le genou ou sur un banc.',
        'Levez le disque sur le côté, le bras presque tendu.',
        'Redescendez-le sous la poitrine. Changez de main après la série.',
      ],
      cue: 'Gardez les deux épaules face au sol.',
    },
    cable_face_pull: {
      desc: 'Un tirage haut qui finit par une rotation vers l’extérieur. Il travaille à la fois l’arrière des épaules, la coiffe des rotateurs et le milieu du dos.',
      steps: [
        'Fixez la corde à hauteur des yeux et reculez jusqu’à avoir les bras tendus.',
        'Tirez vers le visage, en écartant les bouts de la corde de chaque côté des oreilles.',
        'Marquez une pause, les poings pointés vers le haut, puis tendez de nouveau les bras vers l’avant.',
      ],
      cue: 'Les mains arrivent avant les coudes.',
    },
    band_pull_apart: {
      desc: 'Un travail léger et rapide pour l’arrière des épaules, à l’échauffement ou entre deux séries de développés.',
      steps: [
        'Tenez la bande devant vous à hauteur de poitrine, bras tendus.',
        'Étirez-la jusqu’à ce qu’elle touche le sternum.',
        'Freinez-la au retour.',
      ],
      cue: 'Ouvrez les bras sans pousser les côtes vers l’avant.',
    },
    dumbbell_external_rotation: {
      desc: 'Renforce les petits muscles qui centrent l’articulation de l’épaule. Un à quatre kilos suffisent à presque tout le monde.',
      steps: [
        'Allongez-vous sur le côté, l’haltère dans la main du dessus, le coude plié à angle droit contre les côtes.',
        'Tournez l’avant-bras vers le plafond, aussi loin que possible sans forcer.',
        'Redescendez-le lentement vers le ventre. Changez de côté après la série.',
      ],
      cue: 'Imaginez une serviette coincée entre le coude et les côtes.',
    },
    barbell_bent_over_row: {
      desc: 'Épaissit tout le dos, pendant que les hanches et la colonne travaillent à tenir la position.',
      steps: [
        'Soulevez la barre en pronation jusqu’à être debout. Poussez ensuite les hanches vers l’arrière jusqu’à ce qu’elle pende à hauteur des genoux.',
        'Gainez le tronc, le dos droit, et tirez la barre vers le bas des côtes.',
        'Redescendez-la jusqu’à avoir les bras tendus, sans changer l’inclinaison du dos.',
      ],
      cue: 'C’est la barre qui vient à vous, pas la poitrine qui va à la barre.',
    },
    dumbbell_bent_over_row: {
      desc: 'Sans barre pour buter contre le ventre, les coudes reculent plus loin. Et les deux côtés travaillent dans la même série.',
      steps: [
        'Déverrouillez les genoux et penchez-vous à partir des hanches, le dos bien plat, paumes face à face.',
        'Tirez les deux haltères de chaque côté de la taille.',
        'Redescendez-les jusqu’à laisser les omoplates s’écarter.',
      ],
      cue: 'Regardez le sol un pas devant vous, pour garder la nuque dans l’axe.',
    },
    barbell_pendlay_bent_over_row: {
      desc: 'Chaque répétition part de l’arrêt complet. De quoi tirer avec puissance et replacer le dos entre deux répétitions.',
      steps: [
        'Placez-vous au-dessus de la barre, le dos droit et presque horizontal. Surélevez la barre sur des cales si vous n’y arrivez pas.',
        'Tirez-la vite jusqu’au bas de la poitrine.',
        'Reposez-la au sol et gainez-vous de nouveau.',
      ],
      cue: 'Gardez les hanches à la même hauteur quand la barre quitte le sol.',
    },
    dumbbell_one_arm_row: {
      desc: 'Une main vous soutient : les dorsaux travaillent lourd, sur une grande amplitude, et le bas du dos est peu sollicité.',
      steps: [
        'Posez une main sur un banc ou une chaise solide et reculez les pieds jusqu’à avoir le dos bien plat.',
        'Laissez pendre l’haltère, puis tirez-le vers la hanche.',
        'Redescendez jusqu’à l’étirement complet. Changez de côté après la série.',
      ],
      cue: 'Tirez le coude vers la poche arrière, sans tourner le buste.',
    },
    cable_seated_row: {
      desc: 'La tension est régulière, de l’étirement à la contraction. C’est ici qu’on apprend le plus facilement à sentir son dos travailler.',
      steps: [
        'Prenez la poignée et reculez sur le siège jusqu’à avoir le buste bien droit, les genoux légèrement pliés.',
        'Tirez-la vers le nombril en serrant les omoplates.',
        'Tendez les bras et laissez les épaules partir vers l’avant.',
      ],
      cue: 'Bougez beaucoup les omoplates et peu le buste.',
    },
    lever_seated_row: {
      desc: 'L’appui sur la poitrine vous maintient en place. Vous pouvez tirer lourd même un jour où le bas du dos est fatigué.',
      steps: [
        'Réglez le coussin pour atteindre tout juste les poignées.',
        'Tirez jusqu’à ce que les coudes aient dépassé les côtes vers l’arrière.',
        'Revenez doucement vers l’avant, jusqu’à avoir les bras tendus.',
      ],
      cue: 'La poitrine ne quitte jamais le coussin.',
    },
    band_seated_row: {
      desc: 'Un rowing qui tient dans une valise. La bande résiste le plus à la fin du mouvement : une pause à cet endroit est payante.',
      steps: [
        'Asseyez-vous au sol et passez la bande sous la voûte des deux pieds, bien calée.',
        'Tirez les mains vers la taille et tenez une seconde.',
        'Relâchez lentement. Pour plus de résistance, saisissez la bande plus près des pieds.',
      ],
      cue: 'Tendez un peu la pointe des pieds vers l’avant, pour que la bande ne vous revienne pas au visage.',
    },
    dumbbell_chest_supported_row: {
      desc: 'Allongé sur un banc incliné, impossible de tricher avec de l’élan : le milieu du dos fait tout le travail.',
      steps: [
        'Allongez-vous sur le ventre sur un banc incliné à environ 30 degrés, la tête au-delà du bord supérieur.',
        'Tirez les haltères le long du banc, les coudes en biais vers l’extérieur.',
        'Redescendez jusqu’à ce que les bras pendent tout droit.',
      ],
      cue: 'Serrez les omoplates avant de laisser redescendre les haltères.',
    },
    leverage_chest_supported_row: {
      desc: 'Fait pour travailler le dos lourd, avec un levier par bras et de la place pour plus de disques qu’il n’en faut à la plupart.',
      steps: [
        'Chargez les deux côtés et réglez le siège pour avoir le coussin contre le sternum.',
        'Tirez les coudes aussi loin que possible vers l’arrière.',
        'Laissez les leviers vous étirer vers l’avant, sans toucher les butées.',
      ],
      cue: 'Les mains ne sont que des crochets : tirez avec les coudes.',
    },
    landmine_t_bar_row: {
      desc: 'La barre ancrée au sol garde la charge entre les pieds, plus stable qu’une barre libre. De petits disques donnent plus d’amplitude.',
      steps: [
        'Placez-vous à cheval sur la barre et saisissez-la juste derrière les disques, directement ou avec une poignée passée dessous.',
        'Soulevez avec les jambes et gardez le buste penché à environ 45 degrés, le dos droit.',
        'Tirez les disques vers la poitrine, puis redescendez jusqu’à avoir les bras tendus.',
      ],
      cue: 'Restez penché même quand la série devient dure.',
    },
    dumbbell_shrug: {
      desc: 'Un mouvement court et simple pour la pente entre le cou et l’épaule, les poids pendant naturellement le long du corps.',
      steps: [
        'Tenez-vous debout, un haltère dans chaque main.',
        'Montez les épaules le plus haut possible et tenez une seconde.',
        'Redescendez-les jusqu’à sentir un étirement.',
      ],
      cue: 'Montez tout droit et descendez tout droit, sans rouler les épaules.',
    },
    barbell_shrug: {
      desc: 'Les haltères deviennent vite trop légers pour les trapèzes ; la barre, elle, n’a pas de limite. Si la prise lâche en premier, utilisez des sangles.',
      steps: [
        'Soulevez la barre, le dos droit, et tenez-la mains juste à l’extérieur des cuisses.',
        'Haussez les épaules vers le haut et légèrement vers l’arrière, bras tendus.',
        'Laissez les épaules redescendre complètement.',
      ],
      cue: 'Ne bougez ni la tête ni les genoux.',
    },
    bodyweight_reverse_snow_angel: {
      desc: 'Un grand arc lent qui garde actifs les muscles entre les omoplates. Bienvenu après une journée de bureau.',
      steps: [
        'Allongez-vous sur le ventre, les bras le long des hanches, et décollez-les à peine du sol.',
        'Écartez-les et faites-les tourner en arc, jusqu’à ce que les mains se rejoignent presque au-delà de la tête.',
        'Revenez par le même arc, sans toucher le sol.',
      ],
      cue: 'Gardez les mains en l’air et le regard au sol.',
    },
    bodyweight_neck_hold: {
      desc: 'Un seul tour guidé renforce le cou dans les quatre directions, sans le bouger. Votre main sert de résistance.',
      steps: [
        'Asseyez-vous, le dos droit et le menton à l’horizontale, et respirez tout au long de l’exercice.',
        'Posez une paume sur le front et augmentez doucement la pression, sans laisser la tête bouger.',
        'À chaque signal, passez à la suite : l’arrière de la tête, le côté gauche, puis le droit.',
        'Arrêtez immédiatement en cas de douleur, de fourmillements ou de vertige.',
      ],
      cue: 'Augmentez et relâchez la pression en douceur : la moitié de votre force suffit.',
    },
    bodyweight_neck_curl: {
      desc: 'Le seul poids de la tête est déjà une vraie charge pour un cou non entraîné. Augmentez les répétitions sur plusieurs semaines.',
      steps: [
        'Allongez-vous sur le dos, genoux pliés, et rentrez le menton.',
        'Enroulez lentement la tête vers le haut en gardant les épaules au sol.',
        'Reposez-la en douceur, et arrêtez si quelque chose fait mal.',
      ],
      cue: 'Faites un double menton avant de lever la tête.',
    },
  },
}
