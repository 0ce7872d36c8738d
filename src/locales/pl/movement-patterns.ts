import type { movementPatterns as english } from '../en/movement-patterns'
import type { Translation } from '../message-types'

export const movementPatterns = {
  hinge: 'Zawias biodrowy',
  squat: 'Przysiad',
  horizontalPush: 'Pchanie poziome',
  verticalPush: 'Pchanie pionowe',
  horizontalPull: 'Ciągnięcie poziome',
  verticalPull: 'Ciągnięcie pionowe',
  isolation: 'Izolacja',
  carry: 'Noszenie',
  jump: 'Skok',
  bound: 'Wieloskoki',
  singleLegHop: 'Podskoki na jednej nodze',
  throw: 'Rzuty',
  explosiveFullBody: 'Ćwiczenia eksplozywne całego ciała',
  hingeExplain:
    'Cofasz biodra i znów je prostujesz, prawie nie zginając kolan. Przykłady: martwy ciąg, rumuński martwy ciąg i skłony „dzień dobry”.',
  squatExplain:
    'Zginasz jednocześnie kolana i biodra, a potem się prostujesz. Przykłady: przysiady, wypychanie na suwnicy i wykroki.',
  horizontalPushExplain:
    'Wypychasz ciężar od klatki piersiowej prosto przed siebie. Przykłady: wyciskanie na ławce, wyciskanie na maszynie i pompki.',
  verticalPushExplain: 'Wyciskasz ciężar nad głowę. Przykłady: wyciskanie nad głowę i wyciskanie Arnolda.',
  horizontalPullExplain:
    'Przyciągasz ciężar do klatki piersiowej lub brzucha. Przykłady: wiosłowanie siedząc, wiosłowanie w opadzie tułowia i podciąganie australijskie.',
  verticalPullExplain:
    'Ściągasz ciężar z góry albo podciągasz własne ciało. Przykłady: ściąganie drążka wyciągu i podciąganie na drążku, nachwytem i podchwytem.',
  isolationExplain:
    'Pracujesz w jednym stawie i ćwiczysz głównie jeden mięsień. Przykłady: uginanie ramion na biceps, wznosy ramion bokiem i prostowanie nóg na maszynie.',
  carryExplain: 'Trzymasz ciężar i idziesz. Przykłady: spacer farmera i spacer z ciężarem w jednej ręce.',
  explosiveFullBodyExplain:
    'Szybko przenosisz ciężar, pracując jednocześnie nogami, biodrami i rękami. Przykładem jest zarzut siłowy.',
  otherExplain: 'Ćwiczenie łączy kilka wzorców ruchu. Przykłady: burpees i wstawanie tureckie.',
  hingeDesc: 'Zginaj się w biodrach z prostymi plecami. Pracują głównie pośladki, tył ud i dolna część pleców.',
  squatDesc: 'Zegnij kolana i biodra, a potem wstań. Pracują głównie mięśnie czworogłowe i pośladki.',
  horizontalPushDesc: 'Wypychaj od klatki piersiowej. Pracują głównie klatka piersiowa, barki i triceps.',
  verticalPushDesc: 'Wyciskaj nad głowę. Pracują głównie barki i triceps.',
  horizontalPullDesc:
    'Przyciągaj do tułowia. Pracują głównie górna część pleców, najszersze mięśnie grzbietu i biceps.',
  verticalPullDesc: 'Ściągaj z góry albo podciągaj się. Pracują głównie najszersze mięśnie grzbietu i biceps.',
  isolationDesc: 'Pracuj jednym stawem naraz, jak przy uginaniu ramion na biceps lub prostowaniu nóg.',
  carryDesc: 'Idź z dużym ciężarem. Pracują głównie chwyt, górna część pleców i tułów.',
  jumpDesc: 'Dynamiczne skoki w górę.',
  boundDesc: 'Długie skoki w przód lub w bok.',
  singleLegHopDesc: 'Wybicie i lądowanie na jednej nodze.',
  throwDesc: 'Mocne rzuty, także o podłogę.',
  explosiveFullBodyDesc: 'Szybkie, mocne ruchy całym ciałem.',
} as const satisfies Translation<typeof english>
