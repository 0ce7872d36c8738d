import type { movementPatterns as english } from '../en/movement-patterns'
import type { Translation } from '../message-types'

export const movementPatterns = {
  hinge: 'Hoftebøy',
  squat: 'Knebøy',
  horizontalPush: 'Horisontal press',
  verticalPush: 'Vertikal press',
  horizontalPull: 'Horisontalt trekk',
  verticalPull: 'Vertikalt trekk',
  isolation: 'Isolasjon',
  carry: 'Bæring',
  jump: 'Hopp',
  bound: 'Sprang',
  singleLegHop: 'Hink',
  throw: 'Kast',
  explosiveFullBody: 'Eksplosiv fullkropp',
  hingeExplain:
    'Du skyver hoften bak og strekker den ut igjen, med lite bøy i knærne. Eksempler er markløft, rumensk markløft og good morning.',
  squatExplain: 'Du bøyer knær og hofte samtidig og presser deg opp igjen. Eksempler er knebøy, beinpress og utfall.',
  horizontalPushExplain: 'Du presser vekten rett ut fra brystet. Eksempler er benkpress, brystpress og push-ups.',
  verticalPushExplain: 'Du presser vekten opp over hodet. Eksempler er skulderpress og Arnold-press.',
  horizontalPullExplain:
    'Du trekker vekten mot brystet eller magen. Eksempler er sittende roing, foroverbøyd roing og omvendt roing.',
  verticalPullExplain: 'Du trekker vekten ned ovenfra, eller kroppen opp. Eksempler er nedtrekk, pull-ups og chins.',
  isolationExplain:
    'Du beveger ett ledd og trener først og fremst én muskel. Eksempler er bicepscurl, sidehev og beinspark.',
  carryExplain: 'Du holder en vekt og går med den. Eksempler er farmer’s walk og koffertbæring.',
  explosiveFullBodyExplain: 'Du flytter vekten raskt med bein, hofte og armer samtidig. Tenk på en styrkevending.',
  otherExplain: 'Øvelsen blander flere bevegelsesmønstre. Eksempler er burpees og Turkish get-up.',
  hingeDesc: 'Bøy i hoften med rett rygg. Trener mest sete, bakside lår og nedre rygg.',
  squatDesc: 'Bøy i knær og hofte, og reis deg igjen. Trener mest forside lår og sete.',
  horizontalPushDesc: 'Press ut fra brystet. Trener mest bryst, skuldre og triceps.',
  verticalPushDesc: 'Press over hodet. Trener mest skuldre og triceps.',
  horizontalPullDesc: 'Trekk inn mot kroppen. Trener mest øvre rygg, lats og biceps.',
  verticalPullDesc: 'Trekk ned ovenfra, eller trekk deg selv opp. Trener mest lats og biceps.',
  isolationDesc: 'Beveg ett ledd om gangen, som i bicepscurl eller beinspark.',
  carryDesc: 'Gå med tung vekt. Trener mest grep, øvre rygg og kjernemuskulatur.',
  jumpDesc: 'Eksplosive hopp i høyden.',
  boundDesc: 'Lange sprang fremover eller sidelengs.',
  singleLegHopDesc: 'Sats og landing på ett bein.',
  throwDesc: 'Kraftige kast og slag.',
  explosiveFullBodyDesc: 'Raske, kraftige bevegelser med hele kroppen.',
} as const satisfies Translation<typeof english>
