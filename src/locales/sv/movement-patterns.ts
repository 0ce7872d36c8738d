import type { movementPatterns as english } from '../en/movement-patterns'
import type { Translation } from '../message-types'

export const movementPatterns = {
  hinge: 'Höftfällning',
  squat: 'Knäböj',
  horizontalPush: 'Horisontell press',
  verticalPush: 'Vertikal press',
  horizontalPull: 'Horisontellt drag',
  verticalPull: 'Vertikalt drag',
  isolation: 'Isolering',
  carry: 'Bärövning',
  jump: 'Hopp',
  bound: 'Språng',
  singleLegHop: 'Enbenshopp',
  throw: 'Kast',
  explosiveFullBody: 'Explosiv helkropp',
  hingeExplain:
    'Du skjuter höften bakåt och sträcker ut den igen, med bara lite böjda knän. Exempel är marklyft, rumänska marklyft och good mornings.',
  squatExplain: 'Du böjer knän och höfter samtidigt och trycker dig upp igen. Exempel är knäböj, benpress och utfall.',
  horizontalPushExplain:
    'Du trycker belastningen rakt ut från bröstet. Exempel är bänkpress, bröstpress och armhävningar.',
  verticalPushExplain: 'Du pressar belastningen upp över huvudet. Exempel är axelpress och arnoldpress.',
  horizontalPullExplain:
    'Du drar belastningen mot bröstet eller magen. Exempel är sittande rodd, framåtlutad rodd och inverterad rodd.',
  verticalPullExplain:
    'Du drar ner belastningen ovanifrån, eller drar upp kroppen. Exempel är latsdrag, pull-ups och chins.',
  isolationExplain: 'Du rör en led för att träna främst en muskel. Exempel är bicepscurl, sidolyft och benspark.',
  carryExplain: 'Du håller en belastning och går med den. Exempel är farmers walk och suitcase carry.',
  explosiveFullBodyExplain:
    'Du rör belastningen snabbt med ben, höfter och armar tillsammans. Tänk dig en frivändning.',
  otherExplain: 'Övningen blandar flera rörelsemönster. Exempel är burpees och turkish get-ups.',
  hingeDesc: 'Böj i höften med rak rygg. Tränar främst säte, baksida lår och ländrygg.',
  squatDesc: 'Böj knän och höfter och res dig sedan upp. Tränar främst framsida lår och säte.',
  horizontalPushDesc: 'Tryck ut från bröstet. Tränar främst bröst, axlar och triceps.',
  verticalPushDesc: 'Pressa över huvudet. Tränar främst axlar och triceps.',
  horizontalPullDesc: 'Dra in mot överkroppen. Tränar främst övre rygg, lats och biceps.',
  verticalPullDesc: 'Dra ner ovanifrån, eller dra upp dig själv. Tränar främst lats och biceps.',
  isolationDesc: 'Rör en led i taget, som i bicepscurl eller benspark.',
  carryDesc: 'Gå med en tung belastning. Tränar främst grepp, övre rygg och bål.',
  jumpDesc: 'Explosiva hopp på höjden.',
  boundDesc: 'Långa språng framåt eller åt sidan.',
  singleLegHopDesc: 'Avstamp och landning på ett ben.',
  throwDesc: 'Kraftfulla kast, även rakt ner i golvet.',
  explosiveFullBodyDesc: 'Snabba, kraftfulla rörelser med hela kroppen.',
} as const satisfies Translation<typeof english>
