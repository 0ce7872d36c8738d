/*
 * Describes in French how a set feels at a given number of repetitions in reserve (RIR), so that a
 * user can judge their effort. The text comes in three layers: general effort lines, one hint per
 * movement pattern on how to judge the next repetitions, and a table under `profiles` that
 * describes each pattern at levels 0 to 4. The pattern keys at the top level are the same as those
 * in `profiles`, so one pattern key reaches both its general hint and its level texts. For `press`
 * at level 2, the layers give "Dur, avec peu de marge.", the hint about the push slowing down, and
 * the line about a hard, clearly slower push with unchanged range.
 */
import type { rirGuidance as english } from '../en/rir-guidance'
import type { Translation } from '../message-types'

/**
 * Each profile runs from 0, where no further full repetition with the same technique is possible,
 * to 4, where movement is still fluid; keep that order of effort when rewording. Levels are
 * numeric keys inside a profile but part of the name in `effort0` to `effort4`, and profiles stop
 * at 4, while `highMargin` carries no number. `neck` tells the user to stop on pain at all five
 * levels, since one level may be read alone. In `explosive` and `complex`, level 0 means speed,
 * technique or balance gives out, even with strength left. Their hints quote « Je ne sais pas »,
 * which must match that choice's label.
 */
export const rirGuidance = {
  effort0:
    'Plus aucune répétition complète avec la même technique. Vous n’avez pas besoin de tenter la suivante et d’échouer.',
  effort1: 'Effort très exigeant.',
  effort2: 'Dur, avec peu de marge.',
  effort3: 'Effort net, avec du contrôle en réserve.',
  effort4: 'Vous travaillez, avec une marge confortable.',
  highMargin: 'Une marge confortable.',
  warmup: 'Effort léger.',
  squat:
    'Le souffle peut devenir court avant que les jambes ne lâchent. Évaluez les répétitions suivantes à la même profondeur et avec le même contrôle.',
  hinge:
    'La prise et tout le corps peuvent fatiguer. Évaluez les répétitions suivantes avec le même contrôle du dos et la même amplitude.',
  hipExtension:
    'Les muscles peuvent devenir lourds ou brûler. Évaluez les répétitions suivantes sans raccourcir le mouvement ni vous aider du bas du dos.',
  press:
    'La poussée peut ralentir dans sa partie la plus difficile. Évaluez des répétitions complètes, sans aide ni changement de technique.',
  row: 'Le tirage peut raccourcir avec la fatigue. Évaluez les répétitions suivantes sans à-coups en plus et sans vous pencher en arrière.',
  verticalPull:
    'La fin du tirage peut devenir plus dure. Gardez la même amplitude sans vous pencher davantage en arrière.',
  bodyweightPull:
    'Vous pouvez approcher de votre limite sans grande brûlure. Évaluez des répétitions complètes, sans balancement en plus et avec la même assistance, si vous en utilisez.',
  bodyweightPush:
    'La poussée peut ralentir avant que la brûlure ne se fasse sentir. Gardez la même profondeur et le même contrôle du corps.',
  armIsolation:
    'La brûlure peut commencer alors qu’il vous reste des répétitions. Évaluez des répétitions complètes, sans balancer davantage le corps.',
  legIsolation:
    'Le muscle peut brûler avant que vous n’atteigniez votre limite. Évaluez les répétitions suivantes à la même amplitude, sans aide des hanches ou du torse.',
  raiseFly:
    'Avec la fatigue, une brûlure peut apparaître et l’amplitude diminuer. Évaluez les répétitions suivantes jusqu’au même point final, sans balancement en plus.',
  calf: 'La brûlure ne dit pas à elle seule combien il vous reste. Gardez toute l’amplitude de la cheville, sans rebondir ni raccourcir le mouvement.',
  grip: 'La prise et les avant-bras peuvent devenir lourds et brûler. Évaluez les répétitions complètes suivantes avec la même prise et le même contrôle.',
  neck: 'Évaluez de petites répétitions contrôlées, à la même amplitude. La douleur n’est pas un repère pour atteindre l’objectif d’effort.',
  core: 'Évaluez les répétitions suivantes en contrôlant le dos et le bassin. Un balancement en plus ou une autre amplitude rend l’estimation moins comparable.',
  explosive:
    'Évaluez les répétitions suivantes avec la même explosivité et le même contrôle. Quand la technique change nettement, le RIR est difficile à estimer ; en cas de doute, choisissez « Je ne sais pas ».',
  complex:
    'L’équilibre et la coordination peuvent vous limiter avant les muscles. Évaluez des répétitions complètes et contrôlées ; si vous ne pouvez pas estimer la suite, choisissez « Je ne sais pas ».',
  profiles: {
    squat: {
      0: 'La dernière montée peut être très lente. Vos jambes ne peuvent plus vous remonter de la même profondeur avec le même contrôle du dos ; un squat moins profond serait un autre mouvement.',
      1: 'La montée peut être très lente et demander un gros effort dans la partie la plus difficile. Veillez à ne pas lever les hanches d’abord et à garder le contrôle des genoux et du dos.',
      2: 'Vos jambes doivent pousser fort et la montée peut ralentir nettement. Vous gardez la même profondeur sans finir le mouvement avec le dos.',
      3: 'Vous sentez une nette pression dans les cuisses et les fessiers. Remonter demande plus d’effort, mais se fait sans arrêt depuis la même profondeur. Un souffle court ne veut pas dire que vos jambes sont près de leur limite.',
      4: 'Vous sentez la résistance dans les cuisses et les fessiers, mais vous remontez avec fluidité, sans lutter. Vous gardez la même profondeur sans longue pause entre les répétitions.',
    },
    hinge: {
      0: 'Une répétition de plus vous coûterait la prise ou la position du dos.',
      1: 'La montée s’arrête presque. Veillez à ne pas arrondir le dos et à ne pas lâcher la prise.',
      2: 'La montée est dure et plus lente, mais l’amplitude et la position du dos tiennent.',
      3: 'L’effort est net, mais vos hanches poussent jusqu’au bout sans s’arrêter.',
      4: 'Vous sentez la charge, mais vous vous redressez avec fluidité, la prise bien assurée.',
    },
    hipExtension: {
      0: 'Vous ne pourriez plus tendre complètement les hanches. Une cambrure du bas du dos ne compte pas.',
      1: 'Vous atteignez tout juste la position finale. Veillez à ce que le bas du dos ne prenne pas le relais.',
      2: 'La fin est dure et lente, mais vos hanches se tendent encore complètement.',
      3: 'Vos fessiers travaillent fort, mais vous atteignez la position finale sans vous arrêter.',
      4: 'Vous sentez la résistance, mais vous tendez les hanches avec fluidité et tenez facilement la position.',
    },
    press: {
      0: 'Vous ne pourriez plus pousser le poids jusqu’au bout sans rebond, sans aide ou sans changer de position.',
      1: 'Le poids s’arrête presque dans la partie la plus difficile. Veillez à pousser droit et à ne pas vous cambrer davantage.',
      2: 'La poussée est dure et nettement plus lente, mais l’amplitude reste la même.',
      3: 'L’effort est net, mais le poids passe la partie la plus difficile sans s’arrêter.',
      4: 'Vous sentez la charge, mais vous poussez avec fluidité, sans lutter.',
    },
    row: {
      0: 'Vous ne pourriez plus tirer aussi loin sans l’aide du torse.',
      1: 'Vous terminez tout juste le tirage. Veillez à ne pas donner d’à-coups et à ne pas redresser le torse.',
      2: 'La fin du tirage est dure et lente, mais vos coudes reculent toujours aussi loin.',
      3: 'Votre dos travaille fort, mais le tirage est continu et le torse reste stable.',
      4: 'Vous sentez la résistance, mais vous tirez avec fluidité jusqu’au bout.',
    },
    verticalPull: {
      0: 'Vous ne pourriez plus tirer aussi bas sans vous pencher en arrière ou donner d’à-coups.',
      1: 'Le tirage s’arrête presque en bas. Veillez à ne pas tirer avec le poids du corps.',
      2: 'Le tirage est dur et plus lent, mais vous atteignez le même point bas.',
      3: 'L’effort est net, mais vos coudes descendent sans s’arrêter.',
      4: 'Vous sentez la résistance, mais vous tirez avec fluidité et remontez avec contrôle.',
    },
    bodyweightPull: {
      0: 'Vous ne pourriez plus monter aussi haut sans donner de coups de jambes ou vous balancer.',
      1: 'Vous atteignez tout juste le sommet. Veillez à ne pas donner de coups de jambes et à ne pas tendre le menton.',
      2: 'La montée est dure et plus lente, mais vous commencez et finissez aux mêmes points.',
      3: 'L’effort est net, mais vous montez d’une seule traction continue.',
      4: 'Vous sentez votre poids, mais vous vous hissez avec fluidité, sans lutter.',
    },
    bodyweightPush: {
      0: 'Vous ne pourriez plus remonter de la même profondeur sans changer la position du corps.',
      1: 'Vous vous arrêtez presque pendant la montée. Veillez à ne pas laisser tomber les hanches ni les épaules.',
      2: 'La poussée est dure et plus lente, mais la profondeur et la position du corps tiennent.',
      3: 'L’effort est net, mais vous remontez sans vous arrêter.',
      4: 'Vous sentez votre poids, mais vous remontez avec fluidité et restez stable.',
    },
    armIsolation: {
      0: 'Vous ne pourriez plus faire de répétition complète sans balancement ou sans l’aide de l’épaule.',
      1: 'Le poids s’arrête presque à mi-chemin. Veillez à garder le coude en place et le torse immobile.',
      2: 'La répétition est dure et plus lente, mais votre coude se plie et se tend toujours autant.',
      3: 'Votre bras travaille fort et peut brûler, mais le mouvement est continu.',
      4: 'Vous sentez la résistance, mais vous bougez avec fluidité, le haut du bras stable.',
    },
    legIsolation: {
      0: 'Vous ne pourriez plus atteindre la même position finale sans à-coups ou sans lever les hanches.',
      1: 'Le mouvement s’arrête presque avant la fin. Veillez à ne pas réduire l’amplitude et à ne pas déplacer les hanches.',
      2: 'La répétition est dure et plus lente, mais vous couvrez encore toute l’amplitude.',
      3: 'Le muscle travaille fort et peut brûler, mais le mouvement est continu.',
      4: 'Vous sentez la résistance, mais vous bougez avec fluidité à l’aller comme au retour.',
    },
    raiseFly: {
      0: 'Vous ne pourriez plus terminer le même arc sans balancement ou sans plier davantage les coudes.',
      1: 'Vous terminez tout juste l’arc. Veillez à ne pas hausser les épaules et à ne pas prendre d’élan.',
      2: 'L’arc est dur et plus lent, mais vos bras vont toujours aussi loin.',
      3: 'L’effort est net, mais vos bras suivent l’arc sans s’arrêter.',
      4: 'Vous sentez la résistance, mais vous guidez le poids avec fluidité dans les deux sens.',
    },
    calf: {
      0: 'Vous ne pourriez plus monter aussi haut sans rebondir ou vous aider des genoux.',
      1: 'Vous atteignez tout juste le sommet. Veillez à ne pas rebondir et à ne pas réduire l’amplitude.',
      2: 'La montée est dure et plus lente, mais l’étirement et la hauteur restent les mêmes.',
      3: 'Vos mollets travaillent fort et peuvent brûler, mais vous atteignez le sommet sans vous arrêter.',
      4: 'Vous sentez la résistance, mais vous allez avec fluidité de l’étirement complet au sommet.',
    },
    grip: {
      0: 'À la répétition suivante, la prise glisserait ou l’amplitude serait plus courte.',
      1: 'Vous terminez tout juste la répétition. Veillez à garder les doigts fermés et à ne pas vous aider du bras.',
      2: 'La répétition est dure et plus lente, mais la prise et l’amplitude tiennent.',
      3: 'Vos avant-bras travaillent fort, mais le mouvement est continu.',
      4: 'Vous sentez la résistance, mais vous bougez avec fluidité, la prise bien assurée.',
    },
    neck: {
      0: 'Vous ne pourriez plus faire de répétition calme à la même amplitude. La douleur n’est pas un repère pour le RIR : arrêtez si cela fait mal.',
      1: 'Le mouvement s’arrête presque. Veillez à ne pas donner d’à-coups et à ne pas vous aider du torse. En cas de douleur, arrêtez, quel que soit le RIR.',
      2: 'La répétition est dure et plus lente, avec la même amplitude et le même contrôle. En cas de douleur, arrêtez, quel que soit le RIR.',
      3: 'Votre cou travaille nettement, mais le mouvement est calme et continu. En cas de douleur, arrêtez, quel que soit le RIR.',
      4: 'Vous sentez la résistance, mais vous bougez avec fluidité, sans lutter. En cas de douleur, arrêtez, quel que soit le RIR.',
    },
    core: {
      0: 'Vous ne pourriez plus faire de répétition complète sans élan ou sans perdre la position du tronc.',
      1: 'Vous terminez tout juste la répétition. Veillez à ne pas cambrer le dos et à ne pas laisser les hanches prendre le relais.',
      2: 'La répétition est dure et plus lente, mais l’amplitude et le contrôle du tronc tiennent.',
      3: 'Vos abdos travaillent fort, mais le mouvement est continu.',
      4: 'Vous sentez la tension, mais vous bougez avec fluidité et respirez avec contrôle.',
    },
    explosive: {
      0: 'Une répétition de plus manquerait de vitesse ou de technique, même s’il reste de la force dans vos muscles.',
      1: 'Vous atteignez tout juste la vitesse nécessaire. Veillez à ne pas perdre le rythme et à finir de façon stable.',
      2: 'Vous travaillez dur pour garder la vitesse, mais l’amplitude et la technique tiennent.',
      3: 'L’effort est net, mais chaque répétition reste rapide et d’un seul tenant.',
      4: 'Vous sentez la charge, mais chaque répétition est rapide, nette et équilibrée.',
    },
    complex: {
      0: 'Votre technique ou votre équilibre ne tiendrait pas une répétition complète de plus, même s’il reste de la force dans vos muscles.',
      1: 'La partie la plus difficile s’arrête presque. Veillez à garder l’équilibre et à ne sauter aucune position.',
      2: 'Le mouvement est dur et plus lent, mais vous terminez chaque partie de la même façon.',
      3: 'L’effort est net, mais les parties s’enchaînent encore avec fluidité.',
      4: 'Vous sentez la charge, mais tout le mouvement est fluide et stable.',
    },
  },
} as const satisfies Translation<typeof english>
