import type { injuries as english } from '../en/injuries'
import type { Translation } from '../message-types'

export const injuries = {
  homeTitle: 'Problemy z mięśniami',
  homeRestRemainingOne: 'Ten obszar będzie pomijany w automatycznych sugestiach jeszcze przez co najmniej 1 godzinę',
  homeRestRemainingMany:
    'Ten obszar będzie pomijany w automatycznych sugestiach w ciągu co najmniej {count} kolejnych godzin',
  openDetails: 'Otwórz problemy z mięśniami',
  toolBody: 'Śledź obszary, które powinny odpocząć.',
  screenTitle: 'Problemy z mięśniami',
  screenSubtitle: 'Zapisuj dolegliwości i miej je pod kontrolą',
  noActiveCount: 'Brak problemów z mięśniami',
  activeHelp:
    'Dopóki obszar ma pełny odpoczynek, Tovrik pomija w automatycznych sugestiach ćwiczenia, które go obciążają.',
  restMinimumHelp:
    'Czas odpoczynku to najkrótszy czas, przez jaki Tovrik wstrzymuje sugestie, a nie szacunek, ile potrwa gojenie.',
  infoAction: 'Przeczytaj o bolesności i bólu',
  infoTitle: 'Bolesność, ból i powrót do treningu',
  domsGuideTitle: 'Bolesność czy kontuzja?',
  domsGuideNormalLabel: 'Zwykła bolesność:',
  domsGuideNormalBody:
    'Tępy ból i sztywność całego mięśnia, które pojawiają się dzień lub dwa po treningu. Często słabną, gdy się ruszasz, i mijają po kilku dniach.',
  domsGuideSharpLabel: 'Ostry ból:',
  domsGuideSharpBody:
    'Nagły lub kłujący ból w jednym miejscu albo ból, który rośnie pod obciążeniem, może oznaczać kontuzję. Przerwij ćwiczenie i daj temu obszarowi odpocząć.',
  medicalWarningTitle: 'Kiedy zgłosić się do lekarza',
  medicalWarningIntro: 'Szybko skontaktuj się z lekarzem, jeśli masz:',
  medicalWarningSeverePain: 'Silny lub narastający ból albo ból, przez który nie możesz normalnie używać tego obszaru',
  medicalWarningSwelling: 'Wyraźną opuchliznę, siniaki lub widoczną zmianę kształtu',
  medicalWarningTorn: 'Wrażenie, że coś strzeliło lub się zerwało, albo nagły spadek siły',
  medicalWarningNeurological: 'Drętwienie, mrowienie lub ból promieniujący do ręki lub nogi',
  medicalDisclaimer:
    'Tovrik nie jest wyrobem medycznym. Nie diagnozuje ani nie leczy kontuzji i nie zastępuje porady lekarza lub fizjoterapeuty.',
  rebuildGuideTitle: 'Wracaj do formy stopniowo',
  rebuildGuideIntro:
    'Gdy codzienne ruchy już nie bolą, przechodź po jednym etapie. Jeśli ból wróci, cofnij się o jeden etap.',
  rebuildGuideGentleLabel: 'Łagodny ruch:',
  rebuildGuideGentleBody: 'Ruszaj tym obszarem bez obciążenia i tylko tak daleko, jak jest to komfortowe.',
  rebuildGuideIsometricLabel: 'Statyczne napięcia:',
  rebuildGuideIsometricBody:
    'Napnij mięsień przeciw lekkiemu oporowi, nie ruszając stawem. Przytrzymaj przez chwilę i oddychaj normalnie.',
  rebuildGuideEccentricLabel: 'Powolne opuszczanie:',
  rebuildGuideEccentricBody:
    'Opuszczaj lekki ciężar powoli i z kontrolą. Dodawaj obciążenie dopiero wtedy, gdy także następnego dnia nic nie dokucza.',
  addPopupTitle: 'Dodaj problem z mięśniami',
  addPopupBody:
    'Wybierz grupę mięśni, która potrzebuje odpoczynku. Tovrik będzie ją pomijać w automatycznych sugestiach, dopóki znów na nie nie pozwolisz.',
  muscleGroupLabel: 'Grupa mięśni',
  noteLabel: 'Notatka',
  notePlaceholder: 'Twoje uwagi',
  addAction: 'Dodaj problem z mięśniami',
  unknownArea: 'Nieznany obszar',
  multiAreaTitle: '{first} + jeszcze {count}',
  registered: 'Zarejestrowano',
  registeredAtRelative: 'Zarejestrowano {date} · {relative}',
  today: 'Dzisiaj',
  yesterday: 'Wczoraj',
  markResolved: 'Zakończ i usuń',
  markReload: 'Zezwól na ostrożne sugestie',
  markRest: 'Wróć do pełnego odpoczynku obszaru',
  earlyReloadTitle: 'Już zezwolić na sugestie?',
  earlyReloadBody:
    'Limit bezpieczeństwa Tovrik nadal wyklucza ten obszar z sugestii. Najkrótszy pozostały czas: {duration}. Zezwól na ostrożne sugestie tylko wtedy, gdy możesz ruszać tym obszarem bez bólu.',
  earlyResolveTitle: 'Już zakończyć i usunąć?',
  earlyResolveBody:
    'Limit bezpieczeństwa Tovrik nadal wyklucza ten obszar z sugestii. Najkrótszy pozostały czas: {duration}. Jeśli zakończysz problem teraz, zostanie usunięty, a obszar znów może pojawiać się w sugestiach.',
  restDurationOneHour: '1 godzina',
  restDurationHours: 'około {count} godzin',
  restDurationOneDay: '1 dzień',
  restDurationDays: '{count} dni',
  restDurationOneWeek: '1 tydzień',
  restDurationWeeks: 'około {count} tygodni',
  restDurationOneMonth: '1 miesiąc',
  restDurationMonths: 'około {count} miesięcy',
  restDurationOneYear: '1 rok',
  restDurationYears: 'około {count} lat',
  restRecommendationRemaining: 'Obszar pomijany w automatycznych sugestiach. Pozostało: {duration}',
  restRecommendationRegisteredFor: 'Czas od rejestracji: {duration}',
  alreadyRegistered: 'Zarejestrowano',
  duplicateMuscleGroup: 'Ta grupa mięśni ma już aktywny problem.',
  healthConsentLabel:
    'Wyrażam wyraźną zgodę na przechowywanie przez Tovrik tego problemu z mięśniami jako informacji o zdrowiu i na wykorzystywanie go do dopasowania moich sugestii. Zgodę mogę wycofać w każdej chwili, wybierając „Zakończ i usuń”.',
  healthConsentPrivacyLink: 'Przeczytaj politykę prywatności.',
  statusInfoAction: 'Wyjaśnij: {status}',
  loadFailed: 'Nie udało się wczytać problemów z mięśniami.',
  saveFailed: 'Nie udało się zapisać zmiany.',
  phaseRest: 'Pełny odpoczynek',
  phaseReload: 'Ostrożne sugestie',
} as const satisfies Translation<typeof english>
