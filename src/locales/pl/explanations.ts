import type { explanations as english } from '../en/explanations'
import type { Translation } from '../message-types'

export const explanations = {
  title: 'Instrukcja obsługi',
  subtitle: 'Naucz się korzystać z Tovrik',
  sectionPhilosophyTitle: 'Jak myśli Tovrik',
  sectionPhilosophyBody: 'Zobacz, dlaczego to plan dostosowuje się do Ciebie, a nie odwrotnie.',
  sectionPhilosophySubtitle: 'Dlaczego plan jest elastyczny',
  philosophyEntryTitle: 'Trening nie musi iść zgodnie z planem',
  philosophyTitle: 'Jak myśli Tovrik',
  philosophyIntro:
    'Plan to punkt wyjścia: zapisuj to, co naprawdę robisz, a Tovrik dopasuje do tego następną sugestię.',
  sectionScoresTitle: 'Punkty i postęp',
  sectionScoresBody: 'Zobacz, jak z Twoich serii powstają punkty mięśniowe i co mówią o Twoim treningu.',
  sectionScoresSubtitle: 'Jak liczymy punkty mięśniowe',
  sectionEffortTitle: 'RIR – powtórzenia w rezerwie',
  sectionEffortBody: 'Naucz się oceniać powtórzenia w rezerwie i to, jak blisko upadku mięśniowego była seria.',
  sectionEffortSubtitle: 'Zrozum powtórzenia w rezerwie',
  sectionEquipmentTitle: 'Sprzęt',
  sectionEquipmentBody: 'Dowiedz się, czym różnią się maszyny i jaki ciężar zapisywać.',
  sectionEquipmentSubtitle: 'Maszyny i zapisywanie ciężaru',
  sectionBodyTitle: 'Ciało i wymiary',
  sectionBodyBody: 'Zobacz, do czego służy Twoja masa ciała w ćwiczeniach i sugestiach.',
  sectionBodySubtitle: 'Co warto wiedzieć o masie ciała',
  muscleGrowthScoreTitle: 'Punkty mięśniowe',
  muscleGrowthScoreBody:
    'Ciężar i powtórzenia pokazują, ile podnosisz, ale nie to, jak bardzo jest to wymagające. Punkty mięśniowe uwzględniają też, jak blisko upadku mięśniowego kończysz serię (RIR) i jak mocno ćwiczenie angażuje każdy mięsień. Dlatego wymagająca seria daje więcej punktów niż łatwa z tym samym ciężarem i tą samą liczbą powtórzeń. Traktuj punkty jako szacunek bodźca do wzrostu, jaki dostały Twoje mięśnie, a nie jako liczbę, którą trzeba śrubować. W sumie punktów za trening każda seria liczy się dla każdego mięśnia, który pracuje, dlatego ta suma jest zwykle wyższa niż punkty wszystkich ćwiczeń razem.',
  muscleGrowthScoreExampleLabel: 'Przykład',
  bodyWeightTitle: 'Masa ciała',
  cableMachineTitle: 'Wyciąg',
  pinLoadedMachineTitle: 'Maszyna ze stosem',
  plateLoadedMachineTitle: 'Maszyna na talerze',
  equipmentGuideTitle: 'Sprzęt i zapisywanie ciężaru',
  equipmentGuideIntro: 'Wybierz temat, aby zobaczyć, co zapisywać i do czego służą Twoje wybory sprzętu.',
  mixedWeightUnitsTitle: 'Jednostki masy na sprzęcie i maszynach',
  mixedWeightUnitsScenario:
    'Ty możesz liczyć w kilogramach, a maszyna na Twojej siłowni może być oznaczona w funtach. Nie musisz nic przeliczać.',
  mixedWeightUnitsStepEquipmentTitle: 'Dodaj maszynę',
  mixedWeightUnitsStepEquipmentBody:
    'Otwórz ćwiczenie w treningu, dotknij maszyny, dodaj swoją i wybierz jednostkę, w której jest oznaczona.',
  mixedWeightUnitsStepOverrideTitle: 'Wybierz właściwy sprzęt',
  mixedWeightUnitsStepOverrideBody:
    'Gdy wykonujesz ćwiczenie, wybierz tę maszynę. Sugestie i zapis będą wtedy w tej samej jednostce co jej stos obciążników.',
  mixedWeightUnitsHistoryTitle: 'Przykład: 80 funtów',
  mixedWeightUnitsResult:
    'Ustaw bolec na 80 funtów i zapisz 80. Tovrik liczy to jako 36,3 kg, więc historię i rekordy nadal można porównywać.',
  weightEntryMeaningTitle: 'Jaki ciężar zapisać?',
  weightEntryMeaningIntro:
    'To zależy od sprzętu. W razie wątpliwości otwórz „Ciężar i zapis” w szczegółach ćwiczenia i sprawdź, co oznacza ta liczba.',
  weightEntryFreeWeightsTitle: 'Dwa hantle lub kettlebelle',
  weightEntryFreeWeightsBody:
    'Gdy ciężar jest podany na hantel lub kettlebell, zapisz ciężar jednej sztuki. Jeśli masz 20 kg w każdej ręce, zapisujesz 20 kg.',
  weightEntryBarbellTitle: 'Sztanga i talerze',
  weightEntryBarbellBody:
    'Zapisz łącznie sztangę i wszystkie talerze. Sztanga 20 kg z 20 kg po każdej stronie to 60 kg.',
  weightEntryBodyweightTitle: 'Ćwiczenia z masą własnego ciała',
  weightEntryBodyweightBody:
    'Zapisz tylko ciężar, który dodajesz, na przykład talerz na pasie. Tovrik dolicza tę część masy ciała, którą podnosisz w ćwiczeniu.',
  weightEntryAssistanceTitle: 'Maszyny wspomagane',
  weightEntryAssistanceBody:
    'Zapisz pomoc ustawioną na maszynie. Większa pomoc ułatwia ćwiczenie, więc niższa liczba to postęp.',
  multipleMachinesTitle: 'Kilka maszyn tego samego typu',
  multipleMachinesIntro: 'Dwie maszyny mogą wyglądać podobnie, a mimo to mieć inne ciężary, kroki lub jednostki.',
  multipleMachinesNameTitle: 'Każda maszyna to osobny wybór',
  multipleMachinesNameBody: 'Każda dodana maszyna pojawia się jako osobna opcja, gdy przygotowujesz ćwiczenie.',
  multipleMachinesNumbersTitle: 'Wpisz ciężary każdej maszyny',
  multipleMachinesNumbersBody:
    'Wpisz jednostkę, najniższy i najwyższy ciężar oraz krok ciężaru tak, jak są oznaczone na każdej maszynie.',
  multipleMachinesChooseTitle: 'Wybierz właściwą',
  multipleMachinesChooseBody:
    'Zanim zapiszesz serię, wybierz maszynę, której używasz. Sugestie będą wtedy pasować do jej ciężarów.',
  equipmentWeightStepsTitle: 'Po co wpisywać ciężary?',
  equipmentWeightStepsIntro:
    'Sugestia pomaga tylko wtedy, gdy możesz ustawić ją na maszynie. Trzy liczby mówią Tovrik, jakie ciężary są do wyboru.',
  equipmentWeightStepsRangeTitle: 'Najniższy i najwyższy ciężar',
  equipmentWeightStepsRangeBody: 'Wpisz najniższy i najwyższy ciężar na stosie, na przykład 5 kg i 100 kg.',
  equipmentWeightStepsIncrementTitle: 'Odstęp między krokami',
  equipmentWeightStepsIncrementBody:
    'Wpisz, o ile ciężar rośnie z każdym krokiem. Jeśli na stosie widać 5, 10 i 15 kg, krok to 5 kg.',
  equipmentWeightStepsSuggestionTitle: 'Sugestie, które możesz ustawić',
  equipmentWeightStepsSuggestionBody:
    'Tovrik wybiera spośród ciężarów, które ma maszyna. Przy kroku 5 kg dostaniesz 40 lub 45 kg, nigdy 42 kg.',
  barsAndPlatesTitle: 'Sztangi i talerze',
  barsAndPlatesIntro:
    'Gdy Tovrik zna Twoje sztangi i talerze, sugeruje obciążenia, które możesz złożyć, i pokazuje, co założyć z każdej strony.',
  barsAndPlatesBarTitle: 'Ciężar samej sztangi',
  barsAndPlatesBarBody:
    'Sztanga wlicza się do obciążenia. Standardowa waży 20 kg lub 45 funtów, a krótsze często ważą mniej.',
  barsAndPlatesPlatesTitle: 'Dostępne talerze',
  barsAndPlatesPlatesBody:
    'Wybierz rozmiary talerzy, które masz. Jeśli jest ich niewiele, możesz też podać, ile masz par każdego rozmiaru.',
  barsAndPlatesTotalTitle: 'Zapisz łączny ciężar',
  barsAndPlatesTotalBody:
    'Zsumuj sztangę i talerze z obu stron. Przy sztandze 20 kg i 30 kg po każdej stronie zapisujesz 80 kg.',
  equipmentSuggestionsTitle: 'Jak sprzęt wpływa na sugestie',
  equipmentSuggestionsIntro:
    'Od sprzętu w Twoim miejscu treningowym zależy, jakie ćwiczenia i obciążenia sugeruje Tovrik.',
  equipmentSuggestionsExercisesTitle: 'Ćwiczenia, które możesz wykonać',
  equipmentSuggestionsExercisesBody:
    'Dzisiejszy trening i nowe programy składają się z ćwiczeń, do których masz sprzęt.',
  equipmentSuggestionsLoadsTitle: 'Obciążenia, które pasują',
  equipmentSuggestionsLoadsBody: 'Sugerowane obciążenia dopasowujemy do Twoich hantli, talerzy i kroków maszyn.',
  equipmentSuggestionsBodyweightTitle: 'Masę ciała masz zawsze przy sobie',
  equipmentSuggestionsBodyweightBody: 'Ćwiczenia bez sprzętu mogą pojawić się w sugestiach wszędzie, gdzie trenujesz.',
  equipmentSuggestionsHistoryTitle: 'Historia zostaje bez zmian',
  equipmentSuggestionsHistoryBody:
    'Zmiana sprzętu wpływa tylko na nowe sugestie. Zapisane serie i rekordy zostają takie, jakie są.',
  rirTitle: 'RIR (powtórzenia w rezerwie)',
  whatIsFailureCta: 'Co to jest upadek mięśniowy?',
  rirZeroExampleTitle: 'Co to jest seria do upadku?',
  rirZeroExampleBody:
    'Seria do upadku kończy się, gdy nie możesz wykonać kolejnego powtórzenia z dobrą techniką. W tym przykładzie udają się trzy powtórzenia. Czwarta próba zatrzymuje się w drodze w górę. Liczą się tylko ukończone powtórzenia, więc seria jest zapisana jako 3 powtórzenia. W rezerwie nie zostało nic, czyli to RIR 0. Aby określić swój RIR, nie musisz trenować do upadku. Wystarczy uczciwy szacunek, a z praktyką będzie coraz trafniejszy.',
  latPulldownBody:
    'Na wyciągu ciągniesz uchwyt połączony linką ze stosem obciążników, tak jak przy ściąganiu drążka. Zapisz liczbę, przy której tkwi bolec. Bloczki się różnią, więc na innym wyciągu ta sama liczba może być lżejsza lub cięższa.',
  leverageMachineBody:
    'Maszyna ze stosem prowadzi ruch po stałym torze. Ciężar wybierasz, przekładając bolec w stosie obciążników. Zapisz liczbę, przy której tkwi.',
  plateLoadedMachineBody:
    'Maszyna na talerze nie ma stosu, więc talerze zakładasz samodzielnie. Zapisz ich łączny ciężar i rób to za każdym razem tak samo.',
} as const satisfies Translation<typeof english>
