/*
 * Supplies the French wording for the push area as one constant object of plain strings, with
 * nothing computed or fetched here. Short one-sentence descriptions of movement families sit
 * beside longer entries for single exercises, each made of a description, an ordered list of steps
 * and one closing cue. The two groups are separate lookups: an exercise entry doesn't name its
 * family, so that link can't be read from this data. The import is type-only and vanishes at
 * compile time, so the module has no runtime dependency and its load order doesn't matter.
 */
import type { AreaTexts } from '../language-source'

/**
 * The annotation makes the compiler check this literal against the 'push' variant of AreaTexts.
 * Keys are identifiers, not text to translate: families use hyphens, exercises underscores. Step
 * order carries meaning: in barbell_bench_press the safety bars are set before the bar leaves the
 * hooks, and elbows lock before it returns. Some wording depends on how load is counted:
 * assisted_dip treats less stack weight as progress, so going from 30 to 25 is an improvement,
 * while weighted_dip asks for added weight only. Typographic apostrophes (’) keep the
 * single-quoted strings intact; a straight one would end the string early unless escaped.
 */
export const push: AreaTexts<'push'> = {
  families: {
    'bench-press': 'Pousser une charge depuis la poitrine, allongé sur un banc plat.',
    'incline-press': 'Pousser une charge, le dos sur un dossier incliné. Le haut de la poitrine travaille davantage.',
    'chest-press': 'Sur un siège, pousser deux poignées vers l’avant sur une trajectoire guidée.',
    'chest-fly': 'Rapprocher les bras presque tendus devant la poitrine.',
    'overhead-press': 'Pousser une charge des épaules jusqu’au-dessus de la tête, bras tendus.',
    'push-up': 'Repousser le sol avec les mains, le corps droit comme une planche.',
    dip: 'Descendre entre deux barres parallèles, puis remonter à la force des bras.',
    'lateral-raise': 'Lever les bras sur les côtés, pour l’extérieur de l’épaule.',
    'front-raise': 'Lever les bras vers l’avant, pour l’avant de l’épaule.',
    'upright-row': 'Tirer une charge vers le haut le long du corps, les coudes en premier.',
  },
  exercises: {
    barbell_bench_press: {
      desc: 'Le grand test de force du haut du corps. Avec une barre, vous poussez plus lourd qu’avec tout autre matériel et vous progressez par petits paliers.',
      steps: [
        'Réglez les barres de sécurité juste sous le niveau de la poitrine bombée, mais plus haut que la gorge. Sinon, demandez à quelqu’un de vous assurer.',
        'Allongez-vous, les yeux sous la barre, les pieds bien au sol, les omoplates serrées et abaissées.',
        'Prenez la barre un peu plus large que les épaules, les pouces autour. Sortez-la des crochets et amenez-la au-dessus de la poitrine.',
        'Descendez-la sur le bas de la poitrine en gardant les avant-bras verticaux.',
        'Poussez vers le haut et légèrement vers la tête, jusqu’à avoir les bras tendus.',
        'Verrouillez les coudes avant de ramener la barre vers les crochets.',
      ],
      cue: 'Gardez les omoplates plaquées contre le banc de la première à la dernière répétition.',
    },
    dumbbell_bench_press: {
      desc: 'Chaque bras porte son propre poids et trouve sa propre trajectoire. La poitrine s’étire loin, et la plupart des épaules s’y sentent bien.',
      steps: [
        'Asseyez-vous, les haltères sur les cuisses. Allongez-vous ensuite en les amenant au-dessus de la poitrine.',
        'Descendez-les de chaque côté de la poitrine, les coudes écartés d’environ 45 degrés du corps.',
        'Poussez vers le haut jusqu’à avoir les bras tendus.',
        'Après la dernière répétition, ramenez les genoux vers les haltères et basculez en position assise.',
      ],
      cue: 'Gardez chaque poignet à l’aplomb de son coude.',
    },
    barbell_close_grip_bench_press: {
      desc: 'Avec les mains plus rapprochées, les coudes se plient davantage. Les triceps ont ainsi leur propre exercice lourd.',
      steps: [
        'Réglez les barres de sécurité et prenez la barre à largeur d’épaules, pas plus serré.',
        'Descendez-la sur le bas du sternum, les coudes près des flancs.',
        'Poussez jusqu’à avoir les coudes complètement tendus.',
      ],
      cue: 'À la descente, laissez le haut des bras frôler les côtes.',
    },
    smith_bench_press: {
      desc: 'Les rails se chargent de l’équilibre. Vous mettez toute votre énergie dans la poitrine et travaillez dur sans partenaire.',
      steps: [
        'Placez le banc pour que la barre arrive sur le bas de la poitrine. Réglez les butées pour qu’elles arrêtent la barre juste au-dessus de la poitrine.',
        'Prenez la barre un peu plus large que les épaules et tournez-la pour la décrocher.',
        'Descendez en contrôlant, puis poussez jusqu’à avoir les bras tendus.',
        'Tournez la barre pour la raccrocher avant de la lâcher.',
      ],
      cue: 'Si quelque chose pince dans les épaules, déplacez le banc plutôt que les coudes.',
    },
    dumbbell_incline_press: {
      desc: 'Un favori pour étoffer la poitrine sous les clavicules. Une faible inclinaison suffit : trop redressé, le banc en fait un exercice d’épaules.',
      steps: [
        'Réglez le dossier à environ 30 degrés et montez les haltères en vous aidant des genoux.',
        'Descendez-les de chaque côté du haut de la poitrine.',
        'Poussez-les au-dessus des épaules, sans les entrechoquer.',
      ],
      cue: 'Gardez la poitrine bombée pendant que les haltères descendent.',
    },
    barbell_incline_press: {
      desc: 'Un exercice lourd, à mi-chemin entre le développé couché et le développé militaire. Attendez-vous à pousser un peu moins que sur un banc plat.',
      steps: [
        'Placez le banc dans le rack, incliné à environ 30 degrés, et mettez les barres de sécurité en place.',
        'Serrez les omoplates, sortez la barre et amenez-la au-dessus des épaules.',
        'Descendez-la jusqu’à quelques centimètres sous les clavicules.',
        'Poussez droit vers le haut, les fesses sur le siège.',
      ],
      cue: 'Gardez les coudes sous la barre d’un bout à l’autre du mouvement.',
    },
    lever_chest_press: {
      desc: 'Facile à apprendre et sûr même près de l’échec. C’est un bon premier exercice pour la poitrine, et un bon dernier.',
      steps: [
        'Réglez le siège pour que les poignées soient au niveau du milieu de la poitrine.',
        'Calez le dos contre le dossier et poussez jusqu’à avoir les bras tendus.',
        'Revenez jusqu’à sentir un étirement dans la poitrine, sans laisser les poids se poser.',
      ],
      cue: 'Laissez les épaules contre le dossier quand les mains s’éloignent.',
    },
    leverage_chest_press: {
      desc: 'Deux bras de levier séparés empêchent le côté fort de prendre le dessus, avec la stabilité d’une machine.',
      steps: [
        'Chargez les deux bras de la machine à égalité et réglez le siège pour avoir les poignées au milieu de la poitrine.',
        'Ancrez les pieds au sol et poussez les deux poignées ensemble vers l’avant.',
        'Revenez lentement et repartez juste avant les butées.',
      ],
      cue: 'C’est le bras le plus faible qui donne le rythme.',
    },
    dumbbell_floor_press: {
      desc: 'Un développé aux haltères qui se passe de banc. Le sol raccourcit la descente : les épaules sont épargnées et les triceps travaillent plus.',
      steps: [
        'Asseyez-vous, les haltères sur les cuisses, puis roulez sur le dos, genoux pliés.',
        'Poussez les haltères au-dessus de la poitrine.',
        'Descendez jusqu’à poser légèrement le haut des bras au sol. Marquez une pause et poussez de nouveau.',
      ],
      cue: 'Posez les coudes en douceur, comme si le sol était en verre.',
    },
    dumbbell_chest_fly: {
      desc: 'L’effort est le plus dur là où la poitrine est le plus étirée. Des haltères légers suffisent donc largement.',
      steps: [
        'Allongez-vous sur un banc, les haltères au-dessus de la poitrine, paumes face à face et coudes légèrement pliés.',
        'Ouvrez les bras en un large arc, jusqu’à ce que les haltères soient à peu près à hauteur de la poitrine.',
        'Ramenez-les en suivant le même arc.',
      ],
      cue: 'Gardez les coudes pliés au même angle, comme pour enlacer un tonneau.',
    },
    cable_chest_fly: {
      desc: 'Les câbles tirent vers l’extérieur même quand les mains se rejoignent. La poitrine n’a aucun repos, d’un bout à l’autre de l’arc.',
      steps: [
        'Réglez les deux poulies à hauteur d’épaules, prenez les poignées et avancez, un pied devant l’autre.',
        'Rapprochez les mains devant la poitrine en décrivant un arc.',
        'Laissez les bras s’ouvrir lentement, jusqu’à sentir un étirement dans la poitrine.',
      ],
      cue: 'Pensez à rapprocher les coudes, pas les mains.',
    },
    lever_chest_fly: {
      desc: 'La façon la plus simple de fatiguer la poitrine sans que les triceps lâchent avant elle.',
      steps: [
        'Réglez le siège pour avoir les mains juste sous la hauteur des épaules, et les bras de la machine pour sentir un léger étirement.',
        'Rapprochez les poignées devant vous et tenez un instant.',
        'Ouvrez lentement, le dos contre le dossier.',
      ],
      cue: 'La poitrine reste toujours plus en avant que les épaules.',
    },
    dumbbell_floor_chest_fly: {
      desc: 'Le sol arrête les bras avant que les épaules ne s’étirent trop. C’est la version la plus indulgente, idéale à la maison.',
      steps: [
        'Allongez-vous sur le dos, genoux pliés, les haltères au-dessus de la poitrine.',
        'Descendez les bras sur les côtés jusqu’à ce que les coudes frôlent le sol.',
        'Rapprochez les haltères sans vous reposer en bas.',
      ],
      cue: 'Frôlez le sol, ne vous y appuyez pas.',
    },
    plate_squeeze_press: {
      desc: 'La poitrine travaille en serrant un disque léger entre les paumes. Une fin de séance douce pour les articulations, sans haltères ni poulies.',
      steps: [
        'Allongez-vous sur le dos et tenez un disque léger sur la tranche entre les paumes, les doigts repliés sur le bord.',
        'Serrez-le fort et poussez-le lentement vers le haut à partir du sternum, bien à l’écart du visage.',
        'Redescendez-le sans relâcher la pression.',
      ],
      cue: 'Serrez les mains l’une contre l’autre plus fort que vous ne poussez vers le haut.',
    },
    barbell_overhead_press: {
      desc: 'Pousser debout, sans élan, donne des épaules fortes et un tronc capable de les porter. Ici, on progresse à petits pas.',
      steps: [
        'Prenez la barre sur le rack à hauteur des clavicules, les mains juste à l’extérieur des épaules.',
        'Contractez les fessiers et le ventre, et rentrez le menton pour laisser passer la barre.',
        'Poussez droit vers le haut. Une fois la barre au-dessus de la tête, avancez la tête entre les bras.',
        'Redescendez en contrôlant jusqu’aux clavicules.',
      ],
      cue: 'Finissez avec la barre au-dessus du milieu des pieds, sans vous pencher en arrière.',
    },
    dumbbell_overhead_press: {
      desc: 'Il suffit d’un peu de place au sol, et vous tournez les mains comme vos épaules le préfèrent.',
      steps: [
        'Debout, pieds à largeur de hanches, tenez les haltères aux épaules, les coudes un peu en avant du corps.',
        'Poussez jusqu’à avoir les bras tendus à côté des oreilles.',
        'Redescendez à hauteur du menton, sans bouger les jambes.',
      ],
      cue: 'Gardez les côtes basses quand les bras montent.',
    },
    dumbbell_seated_overhead_press: {
      desc: 'Avec un dossier, plus besoin de chercher l’équilibre : seules les épaules décident de la fin de la série.',
      steps: [
        'Réglez le dossier un cran avant la verticale.',
        'Montez les haltères des cuisses aux épaules d’un coup de genou, l’un après l’autre.',
        'Poussez-les au-dessus de la tête, puis redescendez-les plus bas que les oreilles.',
      ],
      cue: 'Gardez les fesses tout au fond du siège.',
    },
    lever_overhead_press: {
      desc: 'Aucun poids à hisser en position de départ : toute votre énergie va dans les répétitions.',
      steps: [
        'Réglez le siège pour que les poignées partent à hauteur d’épaules.',
        'Choisissez la prise la plus agréable et poussez vers le haut.',
        'Redescendez lentement et repartez juste avant que les poids ne se posent.',
      ],
      cue: 'Gardez les coudes juste en dessous des poignées.',
    },
    dumbbell_arnold_press: {
      desc: 'En tournant les bras pendant la montée, vous allongez le mouvement. L’avant de l’épaule travaille en partant de plus bas.',
      steps: [
        'Asseyez-vous, le dos droit, et tenez les haltères devant le menton, paumes vers vous.',
        'Écartez les coudes et poussez, en tournant les paumes vers l’avant pendant la montée.',
        'Tournez en sens inverse pendant la descente.',
      ],
      cue: 'Tournez et poussez en un seul geste fluide.',
    },
    landmine_angled_press: {
      desc: 'La barre monte en biais, vers le haut et l’avant. Cette trajectoire convient souvent aux épaules qui n’aiment pas pousser à la verticale.',
      steps: [
        'Posez un genou au sol et tenez l’extrémité de la barre devant l’épaule du même côté.',
        'Poussez vers le haut et l’avant, en vous penchant légèrement vers la barre à la fin.',
        'Redescendez jusqu’à l’épaule. Changez de côté après la dernière répétition.',
      ],
      cue: 'Laissez l’omoplate suivre la barre vers l’avant.',
    },
    bodyweight_pike_push_up: {
      desc: 'Avec les hanches hautes, la pompe devient un développé au-dessus de la tête. Si c’est trop dur au sol, réduisez l’amplitude et posez les mains sur une marche.',
      steps: [
        'Depuis la planche, avancez les pieds jusqu’à former un V renversé. Pliez les genoux si nécessaire.',
        'Descendez le sommet du crâne vers un point juste devant les mains.',
        'Poussez vers le haut et l’arrière, jusqu’à avoir les bras alignés avec le buste.',
      ],
      cue: 'Gardez les hanches hautes du début à la fin de la répétition.',
    },
    bodyweight_push_up: {
      desc: 'L’exercice de poitrine que vous avez toujours avec vous. Vous soulevez environ deux tiers de votre poids et apprenez au tronc à rester rigide.',
      steps: [
        'Placez les mains juste à l’extérieur des épaules et reculez les pieds en position de planche.',
        'Descendez la poitrine juste au-dessus du sol, les coudes en diagonale vers l’arrière.',
        'Repoussez le sol jusqu’à avoir les bras tendus.',
      ],
      cue: 'La poitrine et les hanches descendent ensemble et remontent ensemble.',
    },
    bodyweight_kneeling_push_up: {
      desc: 'L’appui sur les genoux allège assez le corps pour travailler des répétitions complètes et profondes, avant de passer sur la pointe des pieds.',
      steps: [
        'Mettez-vous à genoux sur une surface souple et avancez les mains jusqu’à avoir le corps droit des genoux à la tête.',
        'Pliez les coudes jusqu’à ce que la poitrine touche presque le sol entre les mains.',
        'Remontez sans plier les hanches.',
      ],
      cue: 'Contractez les fessiers pour que les hanches suivent le mouvement.',
    },
    bodyweight_decline_push_up: {
      desc: 'Les pieds en hauteur reportent du poids sur les mains et le haut de la poitrine. L’étape suivante quand les pompes classiques sont devenues faciles.',
      steps: [
        'Posez la pointe des pieds sur un banc stable et les mains au sol sous les épaules.',
        'Descendez jusqu’à avoir le visage juste au-dessus du sol.',
        'Remontez en gardant le corps bien aligné.',
      ],
      cue: 'Rentrez les côtes pour que le bas du dos ne se creuse pas.',
    },
    bodyweight_incline_push_up: {
      desc: 'Mains sur un plan de travail, une marche ou un canapé : la hauteur fixe la difficulté. Plus l’appui est bas, plus c’est dur.',
      steps: [
        'Placez les mains sur un bord qui ne peut pas glisser, un peu plus large que les épaules.',
        'Reculez les pieds jusqu’à avoir le corps bien droit.',
        'Amenez le bas de la poitrine vers le bord, puis repoussez-vous.',
      ],
      cue: 'Touchez le bord avec la poitrine, pas avec le menton.',
    },
    bodyweight_diamond_push_up: {
      desc: 'Avec les mains rapprochées, c’est ce que vous pouvez faire de plus dur pour les triceps à même le sol.',
      steps: [
        'Placez les mains sous le sternum, les pouces presque en contact. Écartez-les si les poignets protestent.',
        'Descendez la poitrine vers les mains, les coudes vers l’arrière.',
        'Poussez jusqu’à avoir les bras complètement tendus.',
      ],
      cue: 'Envoyez les coudes vers les pieds, pas sur les côtés.',
    },
    bodyweight_dip: {
      desc: 'Tout votre poids repose sur la poitrine et les triceps. En vous penchant en avant, vous faites travailler davantage la poitrine ; avec le buste droit, les bras.',
      steps: [
        'Montez en appui, bras tendus, et éloignez les épaules des oreilles.',
        'Penchez-vous légèrement en avant et descendez jusqu’à avoir le haut des bras à l’horizontale, ou moins bas si les épaules vous gênent.',
        'Remontez sans balancer les jambes.',
      ],
      cue: 'Descendez lentement et ne rebondissez jamais en bas.',
    },
    assisted_dip: {
      desc: 'Un contrepoids porte une partie de votre corps pendant que vous apprenez le mouvement. Ici, moins de poids sur la pile, c’est un progrès.',
      steps: [
        'Choisissez l’assistance et saisissez les poignées avant de poser les genoux sur le coussin.',
        'Pliez les coudes à peu près à angle droit.',
        'Remontez. Pour finir, descendez un pied après l’autre quand le coussin est en haut.',
      ],
      cue: 'Grandissez-vous au lieu de vous affaisser entre les épaules.',
    },
    weighted_dip: {
      desc: 'Quand douze dips propres sont devenus la routine, une ceinture en refait un exercice de force. Enregistrez seulement le poids ajouté.',
      steps: [
        'Accrochez le disque à une chaîne courte et tenez-le entre les cuisses.',
        'Montez en appui, bras tendus, et attendez que la charge ne bouge plus.',
        'Descendez aussi bas que sans poids, puis remontez.',
      ],
      cue: 'N’ajoutez du poids que tant que vous descendez aussi bas.',
    },
    dumbbell_lateral_raise: {
      desc: 'L’exercice des épaules larges. Les développés font trop peu travailler le côté de l’épaule : celui-ci comble ce manque avec très peu de poids.',
      steps: [
        'Debout, tenez des haltères légers le long du corps, les coudes à peine pliés.',
        'Levez les bras sur les côtés et un peu vers l’avant, jusqu’à hauteur d’épaules.',
        'Prenez deux fois plus de temps pour redescendre.',
      ],
      cue: 'Cherchez à toucher les murs plutôt que le plafond.',
    },
    cable_lateral_raise: {
      desc: 'Le câble tire en travers du corps. Il charge le bas du mouvement, là où un haltère ne pèse presque rien.',
      steps: [
        'Placez-vous de profil par rapport à une poulie basse et prenez la poignée de la main la plus éloignée.',
        'Levez le bras sur le côté jusqu’à hauteur d’épaule.',
        'Redescendez jusqu’à avoir la main devant la hanche. Changez de côté après la série.',
      ],
      cue: 'Gardez le buste aussi immobile que la machine à côté de vous.',
    },
    lever_lateral_raise: {
      desc: 'Les coussins appuient sur le haut des bras : ni la prise ni l’élan ne comptent, et chaque répétition est aussi stricte que la première.',
      steps: [
        'Réglez le siège pour aligner les épaules avec les axes de la machine.',
        'Poussez les coussins vers l’extérieur et le haut, jusqu’à avoir les bras à l’horizontale.',
        'Redescendez sans laisser les poids se poser.',
      ],
      cue: 'Montez avec les coudes et laissez les mains détendues.',
    },
    plate_lateral_raise: {
      desc: 'Dans une salle qui n’a qu’une barre, un petit disque remplace très bien l’haltère.',
      steps: [
        'Tenez un disque par le bord ou par la poignée, et posez l’autre main sur la hanche.',
        'Levez-le sur le côté jusqu’à avoir le bras à l’horizontale.',
        'Redescendez lentement, finissez la série et changez de main.',
      ],
      cue: 'Arrêtez la série quand il vous faut un coup de hanche pour lancer le disque.',
    },
    dumbbell_front_raise: {
      desc: 'Un travail direct de l’avant de l’épaule, surtout utile les semaines où vous faites peu de développés.',
      steps: [
        'Tenez les haltères devant les cuisses, paumes vers le bas ou face à face.',
        'Levez-les vers l’avant jusqu’à hauteur d’épaules, les bras presque tendus.',
        'Redescendez jusqu’à l’arrêt complet avant la répétition suivante.',
      ],
      cue: 'Ne vous penchez pas en arrière pour aider les haltères à monter.',
    },
    plate_front_raise: {
      desc: 'Les deux mains se partagent un disque, pouces vers le haut. La plupart des épaules apprécient cette prise.',
      steps: [
        'Tenez le disque comme un volant et gainez le ventre.',
        'Levez-le jusqu’à pouvoir regarder par le trou.',
        'Ramenez-le lentement devant les cuisses.',
      ],
      cue: 'Gardez le cou long et les épaules basses.',
    },
    barbell_upright_row: {
      desc: 'Travaille à la fois le côté de l’épaule et le haut du trapèze. Avec une prise large et une hauteur modérée, il reste confortable.',
      steps: [
        'Tenez la barre devant les cuisses, les mains écartées au moins de la largeur des épaules.',
        'Tirez les coudes vers l’extérieur et le haut, jusqu’à amener la barre au bas de la poitrine.',
        'Redescendez-la près du corps. Tirez moins haut si quelque chose pince.',
      ],
      cue: 'Les coudes n’ont jamais besoin de dépasser la hauteur des épaules.',
    },
    dumbbell_upright_row: {
      desc: 'Les mains sont libres de s’écarter en montant, ce qui ménage les poignets mieux qu’une barre.',
      steps: [
        'Commencez avec les haltères contre l’avant des cuisses.',
        'Tirez les coudes vers l’extérieur et le haut, jusqu’à amener les haltères à hauteur de poitrine.',
        'Redescendez-les par le même chemin.',
      ],
      cue: 'Gardez les coudes plus hauts que les mains.',
    },
    bodyweight_y_raise: {
      desc: 'Le poids des bras suffit aux petits muscles qui guident les omoplates quand vous levez les bras au-dessus de la tête.',
      steps: [
        'Allongez-vous sur le ventre, les bras en Y au-delà de la tête, pouces vers le haut.',
        'Décollez les bras du sol en gardant le front posé.',
        'Tenez deux secondes et reposez-les en douceur.',
      ],
      cue: 'En levant les bras, faites glisser les omoplates vers les poches arrière.',
    },
  },
}
