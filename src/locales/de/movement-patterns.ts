import type { movementPatterns as english } from '../en/movement-patterns'
import type { Translation } from '../message-types'

export const movementPatterns = {
  hinge: 'Hüftbeuge',
  squat: 'Kniebeuge',
  horizontalPush: 'Horizontales Drücken',
  verticalPush: 'Vertikales Drücken',
  horizontalPull: 'Horizontales Ziehen',
  verticalPull: 'Vertikales Ziehen',
  isolation: 'Isolationsübung',
  carry: 'Tragen',
  jump: 'Sprünge nach oben',
  bound: 'Sprünge in die Weite',
  singleLegHop: 'Einbeinige Sprünge',
  throw: 'Würfe',
  explosiveFullBody: 'Explosive Ganzkörperübung',
  hingeExplain:
    'Sie schieben die Hüfte nach hinten und strecken sie wieder, die Knie beugen sich kaum. Beispiele: Kreuzheben, rumänisches Kreuzheben und Good Mornings.',
  squatExplain:
    'Sie beugen Knie und Hüfte zusammen und drücken sich wieder hoch. Beispiele: Kniebeugen, Beinpresse und Ausfallschritte.',
  horizontalPushExplain:
    'Sie drücken das Gewicht gerade von der Brust weg. Beispiele: Bankdrücken, Brustpresse und Liegestütze.',
  verticalPushExplain: 'Sie drücken das Gewicht über den Kopf. Beispiele: Schulterdrücken und Arnold Press.',
  horizontalPullExplain:
    'Sie ziehen das Gewicht zur Brust oder zum Bauch. Beispiele: Rudern im Sitzen, vorgebeugtes Rudern und umgekehrtes Rudern.',
  verticalPullExplain:
    'Sie ziehen das Gewicht von oben herunter oder sich selbst hoch. Beispiele: Latzug und Klimmzüge im Ober- oder Untergriff.',
  isolationExplain:
    'Sie bewegen ein Gelenk und trainieren vor allem einen Muskel. Beispiele: Bizepscurls, Seitheben und Beinstrecken.',
  carryExplain: 'Sie halten ein Gewicht und gehen damit. Beispiele: Farmers Walk und einseitiges Koffertragen.',
  explosiveFullBodyExplain:
    'Sie bewegen das Gewicht schnell mit Beinen, Hüfte und Armen zugleich, zum Beispiel beim Umsetzen der Langhantel.',
  otherExplain: 'Die Übung verbindet mehrere Bewegungsmuster. Beispiele: Burpees und Turkish Get-ups.',
  hingeDesc: 'Mit geradem Rücken aus der Hüfte beugen. Trainiert vor allem Gesäß, Beinbeuger und unteren Rücken.',
  squatDesc: 'Knie und Hüfte beugen, dann aufstehen. Trainiert vor allem Quadrizeps und Gesäß.',
  horizontalPushDesc: 'Von der Brust wegdrücken. Trainiert vor allem Brust, Schultern und Trizeps.',
  verticalPushDesc: 'Über den Kopf drücken. Trainiert vor allem Schultern und Trizeps.',
  horizontalPullDesc: 'Zum Körper ziehen. Trainiert vor allem oberen Rücken, Latissimus und Bizeps.',
  verticalPullDesc: 'Von oben herunterziehen oder sich selbst hochziehen. Trainiert vor allem Latissimus und Bizeps.',
  isolationDesc: 'Nur ein Gelenk bewegen, wie bei Bizepscurls oder beim Beinstrecken.',
  carryDesc: 'Mit schwerem Gewicht gehen. Trainiert vor allem Griffkraft, oberen Rücken und Rumpf.',
  jumpDesc: 'Explosive Sprünge in die Höhe.',
  boundDesc: 'Weite Sprünge nach vorn oder zur Seite.',
  singleLegHopDesc: 'Absprung und Landung auf einem Bein.',
  throwDesc: 'Kraftvolle Würfe und Schläge.',
  explosiveFullBodyDesc: 'Schnelle, kraftvolle Bewegungen mit dem ganzen Körper.',
} as const satisfies Translation<typeof english>
