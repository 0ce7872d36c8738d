/*
 * Supplies the French wording for carries, conditioning machines, running, jumping and explosive
 * lifts, as one constant object without logic. Family sentences say what a movement is, while
 * exercise entries add a description, ordered steps and a single reminder. Only three families are
 * described, and exercises such as rowing or burpees match none of them by key, so the family map
 * can't be taken as a full grouping of the entries. The type-only import disappears on
 * compilation, which leaves a module of strings with no run-time dependency.
 */
import type { AreaTexts } from '../language-source'

/**
 * Step arrays vary in length here: most entries have three, kettlebell_swing has four,
 * barbell_power_clean and kettlebell_get_up have five, so code reading them can't assume a fixed
 * count. Order carries safety as well as sequence: lever_treadmill clips the safety key before any
 * speed is added and stops the belt before stepping off. Figures in the text are instructions, so
 * an edit must keep their meaning: in lever_rowing, returning takes twice as long as pushing, so a
 * one-second push means a two-second return. kettlebell_swing tells the reader to learn the
 * deadlift first, a movement with no entry in this object.
 */
export const athletic: AreaTexts<'athletic'> = {
  families: {
    carry: 'Marcher avec des charges lourdes dans les mains.',
    cycling: 'Pédaler, sur la route ou en salle.',
    swing: 'Balancer une kettlebell jusqu’à hauteur de poitrine, d’un coup de hanches.',
  },
  exercises: {
    dumbbell_farmers_carry: {
      desc: 'Prenez quelque chose de lourd et marchez. La prise, les épaules et la posture se renforcent, et vous le sentirez en portant vos courses.',
      steps: [
        'Soulevez un haltère dans chaque main, comme au soulevé de terre.',
        'Marchez à petits pas rapides et prenez des virages larges.',
        'Reposez les haltères en pliant les genoux, avant que la prise ne lâche.',
      ],
      cue: 'Marchez le dos droit, comme avec un livre sur la tête.',
    },
    kettlebell_suitcase_carry: {
      desc: 'Avec du poids d’un seul côté, le côté opposé de la taille doit garder le buste droit à chaque pas.',
      steps: [
        'Soulevez une kettlebell posée à côté d’un pied, le dos droit.',
        'Marchez lentement, sans la laisser reposer contre la cuisse.',
        'Changez de main et refaites la même distance au retour.',
      ],
      cue: 'Personne ne doit pouvoir deviner quelle main porte la charge.',
    },
    weighted_sled_push: {
      desc: 'Un gros travail des jambes sans charge à freiner : à bout de souffle aujourd’hui, mais rarement des courbatures demain.',
      steps: [
        'Vérifiez que la piste est libre et saisissez les montants.',
        'Penchez-vous vers le traîneau jusqu’à avoir le corps droit de la tête au talon arrière.',
        'Avancez à pas réguliers et puissants.',
      ],
      cue: 'Repoussez le sol derrière vous.',
    },
    bodyweight_running: {
      desc: 'L’entraînement d’endurance le plus accessible. Le cœur et les poumons s’adaptent plus vite que les tendons : augmentez la distance peu à peu.',
      steps: [
        'Commencez par cinq minutes de marche rapide ou de footing tranquille.',
        'Courez la plupart du temps à une allure qui vous permet de parler.',
        'Marchez pendant les dernières minutes.',
      ],
      cue: 'Faites des foulées courtes et légères, le pied posé sous le corps.',
    },
    lever_treadmill: {
      desc: 'Une vitesse et une pente exactes par tous les temps : les intervalles sont faciles à répéter et à comparer.',
      steps: [
        'Accrochez la clé de sécurité à vos vêtements et commencez en marchant.',
        'Augmentez la vitesse ou la pente par petits paliers.',
        'Ralentissez jusqu’à marcher et arrêtez le tapis avant d’en descendre.',
      ],
      cue: 'Regardez loin devant et ne tenez pas les rampes.',
    },
    bodyweight_walking: {
      desc: 'Bon pour la santé et presque sans coût pour la récupération : parfait les jours entre deux séances.',
      steps: [
        'Partez à une allure tranquille, avec des chaussures confortables.',
        'Accélérez jusqu’à avoir chaud et respirer un peu plus fort.',
        'Cherchez les côtes quand le plat devient trop facile.',
      ],
      cue: 'Laissez les bras se balancer librement.',
    },
    lever_indoor_cycling: {
      desc: 'Sans chocs et facile à doser, pour un échauffement, une longue sortie tranquille ou des intervalles durs.',
      steps: [
        'Réglez la selle pour avoir le genou légèrement plié quand la pédale est en bas.',
        'Pédalez quelques minutes sans forcer, puis ajoutez de la résistance.',
        'Gardez environ 80 à 90 tours de pédale par minute. Finissez en pédalant sans forcer.',
      ],
      cue: 'Si les fesses rebondissent sur la selle, ajoutez de la résistance.',
    },
    lever_outdoor_cycling: {
      desc: 'Des heures d’endurance que les articulations remarquent à peine. Et le trajet jusqu’au travail compte aussi.',
      steps: [
        'Vérifiez les freins et les pneus, et mettez un casque.',
        'Roulez les dix premières minutes sur un petit braquet.',
        'Passez une vitesse plus facile avant les côtes, pour que les jambes continuent à tourner.',
      ],
      cue: 'Gardez les coudes souples et les épaules relâchées.',
    },
    lever_rowing: {
      desc: 'De l’endurance pour les jambes et le dos à la fois. Malgré les apparences, la force vient surtout des jambes.',
      steps: [
        'Attachez les pieds et glissez vers l’avant jusqu’à avoir les tibias à la verticale, bras tendus.',
        'Poussez avec les jambes, penchez-vous un peu en arrière, puis tirez la poignée vers le bas des côtes.',
        'Revenez dans l’ordre inverse : bras, buste, genoux.',
      ],
      cue: 'Mettez deux fois plus de temps à revenir qu’à pousser.',
    },
    lever_double_poling: {
      desc: 'La poussée sur bâtons du ski de fond, en salle. Une façon d’entraîner le cœur pendant que des jambes fatiguées soufflent.',
      steps: [
        'Tenez-vous debout, les poignées juste au-dessus de la tête, coudes pliés.',
        'Mettez le poids du corps sur les poignées en vous pliant au niveau des hanches.',
        'Finissez avec les mains plus loin que les cuisses, puis redressez-vous.',
      ],
      cue: 'Lancez le mouvement avec le ventre, pas avec les bras.',
    },
    lever_elliptical: {
      desc: 'Presque aussi exigeant que la course, mais les pieds ne quittent jamais les pédales. Les genoux et les tibias sensibles apprécient.',
      steps: [
        'Tenez les poignées fixes pour monter.',
        'Trouvez une foulée fluide, puis poussez et tirez les poignées mobiles.',
        'Attendez l’arrêt complet des pédales avant de descendre.',
      ],
      cue: 'Mettez assez de résistance pour que ce soit vous qui entraîniez la machine, et non l’inverse.',
    },
    lever_stair_climb: {
      desc: 'Un escalier sans fin fait monter le pouls sans avoir à courir, et vous prépare bien à la montagne.',
      steps: [
        'Commencez lentement et repérez le bouton d’arrêt.',
        'Posez la plus grande partie du pied sur chaque marche.',
        'Ralentissez pendant la dernière minute et arrêtez la machine avant de descendre.',
      ],
      cue: 'Touchez les rampes pour l’équilibre, sans vous y suspendre.',
    },
    barbell_power_clean: {
      desc: 'Amener la barre du sol aux épaules d’un seul élan développe la puissance comme peu d’exercices. Apprenez-le léger, si possible avec un coach, et gardez des séries courtes.',
      steps: [
        'Placez-vous comme pour un soulevé de terre, avec des disques en caoutchouc et de l’espace libre autour de vous.',
        'Soulevez la barre sans à-coup jusqu’au-dessus des genoux, les épaules au-dessus d’elle.',
        'Tendez les hanches, les genoux et les chevilles de façon explosive, la barre près du corps.',
        'Lancez vite les coudes vers l’avant et recevez la barre sur les épaules, dans un squat peu profond.',
        'Redressez-vous, puis redescendez-la aux cuisses et au sol.',
      ],
      cue: 'Les jambes lancent la barre, les bras ne font que la guider.',
    },
    kettlebell_swing: {
      desc: 'Une flexion rapide des hanches qui les rend explosives et fait monter le pouls sans chocs. Apprenez d’abord le soulevé de terre.',
      steps: [
        'Placez la kettlebell un pas devant vous. Penchez-vous à partir des hanches et lancez-la vers l’arrière, entre les cuisses.',
        'Redressez-vous d’un coup sec pour qu’elle flotte jusqu’à hauteur de poitrine.',
        'Laissez-la retomber. Ne pliez les hanches que lorsque les bras touchent le corps.',
        'Pour finir, reposez-la devant vous, le dos droit.',
      ],
      cue: 'Tout part des hanches : ce n’est pas un squat suivi d’une élévation frontale.',
    },
    kettlebell_timed_swing: {
      desc: 'Des swings contre la montre font d’une seule kettlebell une séance d’intervalles. Enregistrez le poids, le nombre et le temps.',
      steps: [
        'Choisissez une kettlebell que vous pourriez balancer vingt-cinq fois et lancez le chronomètre.',
        'Gardez un rythme régulier et expirez en haut de chaque swing.',
        'Posez-la avant la fin si la prise ou la position du dos faiblit.',
      ],
      cue: 'Le dernier swing doit ressembler au premier.',
    },
    barbell_push_press: {
      desc: 'Une impulsion des jambes fait passer à la barre le point le plus dur. Les épaules manient ainsi plus lourd qu’elles ne pousseraient seules.',
      steps: [
        'Posez la barre sur l’avant des épaules et gainez-vous.',
        'Pliez les genoux pour descendre d’une largeur de main, le buste droit.',
        'Poussez fort avec les jambes, puis avec les bras, jusqu’à les verrouiller au-dessus de la tête.',
        'Recevez la barre sur les épaules, les genoux souples.',
      ],
      cue: 'Fléchissez tout droit, comme en glissant le long d’un mur.',
    },
    dumbbell_thruster: {
      desc: 'Un squat qui s’enchaîne avec un développé et fait travailler presque tout le corps quand le temps manque.',
      steps: [
        'Posez les haltères sur les épaules et descendez en squat.',
        'Relevez-vous vite et profitez de l’élan pour les pousser au-dessus de la tête.',
        'Ramenez-les aux épaules avant de redescendre en squat.',
      ],
      cue: 'Les jambes finissent en premier, les bras ensuite.',
    },
    kettlebell_get_up: {
      desc: 'Se relever lentement du sol sous un poids tenu à bout de bras rend les épaules stables dans tous les angles. Entraînez-vous d’abord avec une chaussure posée sur le poing.',
      steps: [
        'Allongez-vous sur le dos, la kettlebell poussée vers le plafond d’une main, le genou du même côté plié.',
        'Roulez sur le coude opposé, puis montez sur la main.',
        'Levez les hanches et ramenez la jambe tendue vers l’arrière, jusqu’à poser le genou au sol.',
        'Redressez le buste et levez-vous.',
        'Refaites chaque étape en sens inverse jusqu’au sol, puis descendez la kettlebell à deux mains.',
      ],
      cue: 'Gardez le bras à la verticale et les yeux sur la kettlebell jusqu’à être à genoux, le buste droit.',
    },
    weighted_ball_slam: {
      desc: 'De la puissance à fond, presque sans technique à apprendre, car vous lâchez le ballon au lieu de le freiner.',
      steps: [
        'Choisissez un médecine-ball qui ne rebondit pas et levez-le au-dessus de la tête.',
        'Lancez-le de toutes vos forces au sol, juste devant les pieds.',
        'Pliez les jambes pour le ramasser et remettez-vous en place.',
      ],
      cue: 'Lancez avec le ventre et gardez le visage hors de portée du rebond.',
    },
    weighted_wall_ball: {
      desc: 'Squat, lancer et réception, dans un rythme qui met à l’épreuve les jambes autant que le souffle.',
      steps: [
        'Placez-vous à une longueur de bras d’un mur solide, un médecine-ball souple sous le menton.',
        'Descendez en squat, remontez et lancez-le vers un point haut du mur.',
        'Rattrapez-le et enchaînez directement avec le squat suivant.',
      ],
      cue: 'Recevez le ballon les mains hautes.',
    },
    lever_air_bike: {
      desc: 'Plus vous forcez, plus le ventilateur résiste : un sprint court n’a pas de plafond.',
      steps: [
        'Réglez la selle et échauffez-vous cinq minutes sans forcer.',
        'Poussez et tirez les poignées au rythme des jambes.',
        'Entre les efforts, continuez à pédaler doucement.',
      ],
      cue: 'Partez un peu moins vite que ce que vous pensez tenir.',
    },
    bodyweight_jump_rope: {
      desc: 'Des chevilles toniques, du rythme et un pouls rapide, avec un matériel qui tient dans la poche. Commencez par des séquences courtes.',
      steps: [
        'Posez les pieds sur la corde et vérifiez que les poignées arrivent aux aisselles.',
        'Faites tourner la corde avec les poignets, les coudes près du corps.',
        'Sautez juste assez haut pour la laisser passer et retombez sur l’avant des pieds.',
      ],
      cue: 'Sautez si doucement que vous n’entendez que la corde.',
    },
    bodyweight_burpee: {
      desc: 'Au sol, puis debout : le moyen le plus rapide d’être à bout de souffle sur deux mètres carrés.',
      steps: [
        'Accroupissez-vous, posez les mains au sol et reculez les pieds en planche, en sautant ou en marchant.',
        'Descendez la poitrine jusqu’au sol et remontez en poussant.',
        'Ramenez les pieds vers les mains et finissez par un petit saut.',
      ],
      cue: 'Choisissez un rythme que vous pouvez tenir jusqu’au bout.',
    },
    bodyweight_mountain_climber: {
      desc: 'Courir en position de planche : le pouls monte pendant que le tronc doit rester stable.',
      steps: [
        'Commencez bras tendus, les épaules au-dessus des mains.',
        'Montez un genou vers la poitrine.',
        'Changez de jambe au rythme de la course.',
      ],
      cue: 'Ne levez pas les hanches plus haut que les épaules.',
    },
    bodyweight_box_jump: {
      desc: 'La caisse raccourcit la chute : vous sautez de toutes vos forces et retombez quand même en douceur. À faire quand les jambes sont encore fraîches.',
      steps: [
        'Placez-vous face à une caisse stable, assez basse pour l’atteindre à coup sûr.',
        'Balancez les bras, fléchissez les jambes et sautez.',
        'Atterrissez en douceur, les deux pieds entiers sur la caisse, et redressez-vous.',
        'Redescendez en marchant, sans sauter.',
      ],
      cue: 'Si vous atterrissez en squat profond, la caisse est trop haute.',
    },
    bodyweight_rope_waves: {
      desc: 'Des intervalles menés par les bras, où vingt secondes paraissent bien assez longues.',
      steps: [
        'Prenez un bout dans chaque main et laissez un peu de mou dans la corde.',
        'Descendez en quart de squat, le ventre gainé.',
        'Fouettez la corde de haut en bas, un bras après l’autre.',
      ],
      cue: 'Envoyez chaque vague jusqu’au point d’ancrage.',
    },
  },
}
