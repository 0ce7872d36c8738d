import type { movementPatterns as english } from '../en/movement-patterns'
import type { Translation } from '../message-types'

export const movementPatterns = {
  hinge: 'Hip hinge',
  squat: 'Squat',
  horizontalPush: 'Vandret pres',
  verticalPush: 'Lodret pres',
  horizontalPull: 'Vandret træk',
  verticalPull: 'Lodret træk',
  isolation: 'Isolation',
  carry: 'Bæreøvelser',
  jump: 'Hop',
  bound: 'Spring',
  singleLegHop: 'Hink',
  throw: 'Kast',
  explosiveFullBody: 'Eksplosive helkropsøvelser',
  hingeExplain:
    'Du skubber hoften bagud og strækker den igen med kun let bøjede knæ. Eksempler er dødløft, rumænsk dødløft og good mornings.',
  squatExplain: 'Du bøjer knæ og hofte samtidig og presser dig op igen. Eksempler er squat, benpres og lunges.',
  horizontalPushExplain: 'Du presser vægten lige ud fra brystet. Eksempler er bænkpres, brystpres og armbøjninger.',
  verticalPushExplain: 'Du presser vægten op over hovedet. Eksempler er skulderpres og Arnold press.',
  horizontalPullExplain:
    'Du trækker vægten ind mod brystet eller maven. Eksempler er siddende roning, foroverbøjet roning og inverted row.',
  verticalPullExplain:
    'Du trækker vægten ned oppefra eller kroppen op. Eksempler er lat pulldown, pull-ups og chin-ups.',
  isolationExplain: 'Du bevæger ét led og træner mest én muskel. Eksempler er biceps curl, sideløft og leg extension.',
  carryExplain: 'Du holder en vægt og går med den. Eksempler er farmer’s walk og suitcase carry.',
  explosiveFullBodyExplain: 'Du flytter vægten hurtigt med ben, hofte og arme på én gang. Tænk på en power clean.',
  otherExplain: 'Øvelsen blander flere bevægelsesmønstre. Eksempler er burpees og Turkish get-up.',
  hingeDesc: 'Bøj i hoften med ret ryg. Træner mest baller, baglår og lænd.',
  squatDesc: 'Bøj i knæ og hofte, og rejs dig igen. Træner mest forlår og baller.',
  horizontalPushDesc: 'Pres væk fra brystet. Træner mest bryst, skuldre og triceps.',
  verticalPushDesc: 'Pres op over hovedet. Træner mest skuldre og triceps.',
  horizontalPullDesc: 'Træk ind mod kroppen. Træner mest øvre ryg, lats og biceps.',
  verticalPullDesc: 'Træk ned oppefra, eller træk dig selv op. Træner mest lats og biceps.',
  isolationDesc: 'Bevæg ét led ad gangen som i biceps curl eller leg extension.',
  carryDesc: 'Gå med en tung vægt. Træner mest greb, øvre ryg og core.',
  jumpDesc: 'Eksplosive hop i højden.',
  boundDesc: 'Lange spring fremad eller sidelæns.',
  singleLegHopDesc: 'Afsæt og landing på ét ben.',
  throwDesc: 'Kraftfulde kast og slams.',
  explosiveFullBodyDesc: 'Hurtige, kraftfulde bevægelser med hele kroppen.',
} as const satisfies Translation<typeof english>
