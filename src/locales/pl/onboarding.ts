import type { onboarding as english } from '../en/onboarding'
import type { Translation } from '../message-types'

export const onboarding = {
  common: {
    next: 'Dalej',
    saveError: 'Nie udało się zapisać Twojego profilu. Spróbuj ponownie.',
  },
  bodyweight: {
    videoTitle: 'Dlaczego pytamy o Twoją masę ciała',
    explainAction: 'Dlaczego pytamy?',
  },
  weightUnit: {
    title: 'Jaką jednostkę masy wolisz?',
    subtitle: 'To będzie główna jednostka w Tovrik.',
    kg: 'Kilogramy',
    lb: 'Funty',
    equipmentTitle: 'Tovrik przeliczy to za Ciebie',
    equipmentBodyKg:
      'Jeśli sprzęt jest oznaczony w lb, Tovrik sugeruje obciążenie w lb i pokazuje też, ile to kg. Nie musisz nic przeliczać.',
    equipmentBodyLb:
      'Jeśli sprzęt jest oznaczony w kg, Tovrik sugeruje obciążenie w kg i pokazuje też, ile to lb. Nie musisz nic przeliczać.',
  },
  equipmentProfile: {
    title: 'Nazwij swoje miejsce treningowe',
    equipmentCanChangeLater: 'Sprzęt w tym miejscu możesz później dodawać i usuwać.',
    nameLabel: 'Nazwa miejsca treningowego',
    namePlaceholder: 'Na przykład Duża siłownia',
    fullGymName: 'Moja siłownia',
    smallGymName: 'Moja mała siłownia',
    homeGymName: 'Moja domowa siłownia',
    freeWeightsName: 'Moje wolne ciężary',
    bodyweightName: 'Tylko masa ciała',
    customName: 'Mój sprzęt',
    moreProfilesTitle: 'Trenujesz w kilku miejscach?',
    moreProfilesBody:
      'Później możesz utworzyć więcej miejsc treningowych — na przykład jedno w domu, a drugie na siłowni. Tovrik będzie wtedy sugerować ćwiczenia pasujące do sprzętu w każdym z nich.',
  },
  sexStep: {
    visualTitle: 'Wybierz sylwetkę',
    maleAlt: 'Tovrik mężczyzna',
    femaleAlt: 'Tovrik kobieta',
  },
  aboutYou: {
    male: 'Sylwetka męska',
    female: 'Sylwetka kobieca',
  },
  welcome: {
    description: 'Zapisuj treningi. Dostawaj wskazówki. Buduj siłę.',
    title: 'Cześć,\nwitaj w Tovrik',
    titleWithName: 'Cześć {name},\nwitaj w Tovrik',
    body: 'Tovrik dopasowuje trening do Ciebie. Aby sugestie były trafne, aplikacja musi wiedzieć trochę o Twoim doświadczeniu i sprzęcie, który masz do dyspozycji.',
    nextButton: 'Rozpocznij konfigurację',
    eyebrow: 'Dziennik treningu siłowego',
    sneakPeek: 'Zajrzyj do środka',
    previewHome: 'Zobacz dzisiejszy trening i stan swoich mięśni.',
    previewExercise: 'Zobacz serie rozgrzewkowe, serie robocze i cele ćwiczenia.',
    previewRest: 'Pilnuj odpoczynku między seriami.',
    previewMuscleStimulusTitle: 'Bodziec mięśniowy',
    previewMuscleStimulus: 'Zobacz, ile zalecanej objętości ma już za sobą każda grupa mięśni.',
    previewProgress: 'Śledź swój postęp i rekordy życiowe.',
    previewWeight: 'Wybierz ciężar, który podniesiesz.',
    previewNavigation: 'Przesuń palcem lub dotknij boku, aby przeglądać.',
    intro:
      'Zapisuj treningi siłowe, śledź postęp i dostawaj sugestie ciężarów i powtórzeń. Trenuj z programem albo swobodnie.',
  },
  experience: {
    title: 'Jaki jest Twój poziom?',
    subtitle:
      'Na podstawie Twojego doświadczenia Tovrik wybiera odpowiednie ćwiczenia oraz dopasowuje objętość treningu i propozycje programów do Twojego poziomu.',
    beginner: 'Początkujący',
    beginnerDesc: 'Trenujesz krócej niż pół roku.',
    intermediate: 'Średniozaawansowany',
    intermediateDesc: 'Trenujesz regularnie od pół roku do dwóch lat.',
    advanced: 'Zaawansowany',
    advancedDesc: 'Trenujesz regularnie od ponad dwóch lat.',
  },
  nextAction: {
    title: 'Podstawy są już ustawione!',
    titleWithName: '{name}, podstawy są już ustawione!',
    prompt: 'Oto, co polecamy teraz:',
    startNowTitle: 'Możesz też od razu rozpocząć trening',
    startNowBody: 'Zacznij zapisywać już teraz, a profil uzupełnij później.',
    personalizeTitle: 'Pozwól Tovrik lepiej Cię poznać',
    personalizeBody: 'Im więcej o Tobie wiemy, tym lepiej dopasujemy ćwiczenia, obciążenia i regenerację.',
    titlePrefix: 'Nie tylko zapisuj.',
    titleHighlight: 'Trenuj z głową.',
    trainYourWayTitle: 'Trenuj po swojemu.',
    trainYourWayBody:
      'Trzymaj się programu, zmieniaj ćwiczenia albo trenuj swobodnie. Tovrik podpowiada na podstawie tego, co naprawdę robisz.',
    knowWhenEnoughTitle: 'Wiesz, kiedy wystarczy.',
    knowWhenEnoughBody: 'Śledź pracę każdego mięśnia i zobacz, kiedy osiągasz objętość zalecaną na ten trening.',
    knowWhatsNextTitle: 'Wiesz, co zrobić następnym razem.',
    knowWhatsNextBody: 'Twoja historia treningów zamienia się w sugestie ciężaru, powtórzeń i progresji.',
    startJourney: 'Rozpocznij',
  },
  equipment: {
    title: 'Do jakiego sprzętu masz zwykle dostęp?',
    subtitle:
      'Wybierz miejsce treningowe najbardziej podobne do Twojego. Dzięki temu Tovrik zasugeruje ćwiczenia i obciążenia, które pasują do miejsca, w którym trenujesz.',
    customTitle: 'Wybierz sprzęt samodzielnie',
    selectedCount: 'Wybrane rodzaje sprzętu: {count}',
    customize: 'Przejrzyj i dostosuj',
    additionalEquipmentTitle: 'Więcej sprzętu i sprzęt specjalistyczny',
    chooseAtLeastOne: 'Wybierz co najmniej jedną opcję.',
    nextButton: 'Dalej',
  },
  completion: {
    male: 'Męska',
    female: 'Kobieca',
    beginner: 'Początkujący',
    intermediate: 'Średniozaawansowany',
    advanced: 'Zaawansowany',
  },
  skip: 'Pomiń',
  back: 'Wstecz',
  rirScale: {
    body: 'RIR (powtórzenia w rezerwie) mówi, ile powtórzeń z dobrą techniką zostaje Ci w zapasie w chwili, gdy kończysz serię. Jeśli robisz 8 powtórzeń, a stać Cię na 10, Twój RIR to 2. RIR 0 oznacza, że nie zostało Ci żadne powtórzenie. Jeśli nie umiesz tego ocenić, wybierz „Pomóż mi oszacować”.',
  },
} as const satisfies Translation<typeof english>
