import type { movementPatterns as english } from '../en/movement-patterns'
import type { Translation } from '../message-types'

export const movementPatterns = {
  hinge: 'Hip hinge',
  squat: 'Squat',
  horizontalPush: 'Horizontaal duwen',
  verticalPush: 'Verticaal duwen',
  horizontalPull: 'Horizontaal trekken',
  verticalPull: 'Verticaal trekken',
  isolation: 'Isolatie',
  carry: 'Dragen',
  jump: 'Sprongen',
  bound: 'Loopsprongen',
  singleLegHop: 'Hop met één been',
  throw: 'Gooien',
  explosiveFullBody: 'Explosief hele lichaam',
  hingeExplain:
    'Je duwt je heupen naar achteren en strekt ze weer, met je knieën licht gebogen. Voorbeelden zijn deadlifts, Romanian deadlifts en good mornings.',
  squatExplain:
    'Je buigt je knieën en heupen tegelijk en duwt jezelf weer omhoog. Voorbeelden zijn squats, leg presses en lunges.',
  horizontalPushExplain:
    'Je duwt het gewicht recht van je borst af. Voorbeelden zijn bankdrukken, chest presses en push-ups.',
  verticalPushExplain:
    'Je duwt het gewicht omhoog tot boven je hoofd. Voorbeelden zijn schouderdrukken en Arnold presses.',
  horizontalPullExplain:
    'Je trekt het gewicht naar je borst of buik. Voorbeelden zijn zittend roeien, voorovergebogen roeien en inverted rows.',
  verticalPullExplain:
    'Je trekt het gewicht van boven naar beneden, of je lichaam omhoog. Voorbeelden zijn lat pulldowns, pull-ups en chin-ups.',
  isolationExplain:
    'Je beweegt één gewricht en traint vooral één spier. Voorbeelden zijn biceps curls, lateral raises en leg extensions.',
  carryExplain: "Je houdt een gewicht vast en loopt ermee. Voorbeelden zijn farmer's walks en suitcase carries.",
  explosiveFullBodyExplain:
    'Je verplaatst het gewicht snel met je benen, heupen en armen tegelijk. Denk aan een power clean.',
  otherExplain: 'De oefening combineert meerdere bewegingspatronen. Voorbeelden zijn burpees en Turkish get-ups.',
  hingeDesc: 'Buig vanuit je heupen met een rechte rug. Traint vooral de bilspieren, hamstrings en onderrug.',
  squatDesc: 'Buig je knieën en heupen en kom weer overeind. Traint vooral de quads en bilspieren.',
  horizontalPushDesc: 'Duw van je borst af. Traint vooral de borst, schouders en triceps.',
  verticalPushDesc: 'Duw omhoog tot boven je hoofd. Traint vooral de schouders en triceps.',
  horizontalPullDesc: 'Trek naar je romp toe. Traint vooral de bovenrug, lats en biceps.',
  verticalPullDesc: 'Trek van boven naar beneden, of trek jezelf omhoog. Traint vooral de lats en biceps.',
  isolationDesc: 'Beweeg één gewricht tegelijk, zoals bij biceps curls of leg extensions.',
  carryDesc: 'Loop met een zwaar gewicht. Traint vooral je grip, bovenrug en core.',
  jumpDesc: 'Explosieve sprongen in de hoogte.',
  boundDesc: 'Lange sprongen naar voren of opzij.',
  singleLegHopDesc: 'Afzetten en landen op één been.',
  throwDesc: 'Krachtige worpen en slams.',
  explosiveFullBodyDesc: 'Snelle, krachtige bewegingen met het hele lichaam.',
} as const satisfies Translation<typeof english>
