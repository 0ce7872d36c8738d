/*
 * Supplies Polish guidance for judging RIR, the number of good repetitions left at the end of a
 * set. The texts come in three layers: general effort descriptions, one general hint for each
 * movement type, and a `profiles` table that describes how each movement type feels at RIR 0 to 4.
 * The same movement keys appear at the top level and under `profiles`, so one key reaches both the
 * hint and the detailed cues. The scale runs downwards: 0 means no further full repetition with
 * the same technique, and 4 means a wide margin.
 */
import type { rirGuidance as english } from '../en/rir-guidance'
import type { Translation } from '../message-types'

/**
 * For a squat at RIR 2, `effort2` says hard with a small margin, and `profiles.squat['2']` adds
 * that standing up may slow while depth holds. The quoted digits also match a numeric index, since
 * JavaScript turns property keys into strings. There is no key above '4'; `highMargin` holds a
 * general wording for a large reserve. Neck cues repeat at each level that pain means stopping
 * whatever the RIR, so keep that sentence in all five. For `explosive` and `complex`, level 0
 * means speed, technique or balance fails, even with muscle reserve left.
 */
export const rirGuidance = {
  effort0:
    'Nie wykonasz już pełnego powtórzenia z tą samą techniką. Nie musisz próbować powtórzenia, które się nie uda.',
  effort1: 'Bardzo ciężko.',
  effort2: 'Ciężko, z małym zapasem.',
  effort3: 'Wyraźny wysiłek, ale kontrola pozostaje.',
  effort4: 'Pracujesz, ale z dużym zapasem.',
  highMargin: 'Duży zapas.',
  warmup: 'Lekki wysiłek.',
  squat:
    'Oddech może stać się ciężki, zanim nogi odmówią posłuszeństwa. Oceniaj kolejne powtórzenia z tą samą głębokością i kontrolą.',
  hinge:
    'Możesz czuć zmęczenie chwytu i całego ciała. Oceniaj kolejne podniesienia z tą samą kontrolą pleców i w tym samym zakresie ruchu.',
  hipExtension:
    'Mięśnie mogą być ciężkie lub piec. Oceniaj kolejne powtórzenia bez skracania ruchu i wyginania się w dolnej części pleców.',
  press:
    'Wyciskanie może zwolnić w najtrudniejszej części. Oceniaj pełne powtórzenia bez pomocy i bez zmiany techniki.',
  row: 'Ruch przyciągania może się skracać, gdy się męczysz. Oceniaj kolejne powtórzenia bez dodatkowego szarpania i odchylania się do tyłu.',
  verticalPull:
    'Dokończenie ciągnięcia może być coraz trudniejsze. Zachowaj ten sam zakres i nie odchylaj się bardziej do tyłu.',
  bodyweightPull:
    'Możesz zbliżyć się do granicy możliwości prawie bez pieczenia. Oceniaj pełne powtórzenia bez dodatkowego huśtania i z tą samą pomocą, jeśli z niej korzystasz.',
  bodyweightPush:
    'Wyciskanie może zwolnić, zanim poczujesz wyraźne pieczenie. Zachowaj tę samą głębokość i kontrolę ciała.',
  armIsolation:
    'Mięśnie mogą zacząć piec, gdy masz jeszcze zapas powtórzeń. Oceniaj pełne powtórzenia bez dodatkowego kołysania ciałem.',
  legIsolation:
    'Mięsień może piec, zanim dojdziesz do granicy możliwości. Oceniaj kolejne powtórzenia w tym samym zakresie, bez dodatkowej pomocy bioder i tułowia.',
  raiseFly:
    'Gdy się męczysz, może pojawić się pieczenie, a zakres może się skrócić. Oceniaj kolejne powtórzenia do tego samego punktu końcowego, bez dodatkowego kołysania.',
  calf: 'Samo pieczenie nie mówi, ile powtórzeń Ci zostało. Zachowaj pełny ruch w stawie skokowym, bez sprężynowania i skracania zakresu.',
  grip: 'Chwyt i przedramiona mogą być ciężkie i piec. Oceniaj kolejne pełne powtórzenia z tym samym chwytem i tą samą kontrolą.',
  neck: 'Oceniaj małe, kontrolowane powtórzenia w tym samym zakresie. Ból nie jest wskazówką, że osiągasz cel wysiłku.',
  core: 'Oceniaj kolejne powtórzenia z kontrolą pleców i miednicy. Gdy dochodzi kołysanie albo zmienia się zakres, szacunek trudniej porównać.',
  explosive:
    'Oceniaj kolejne powtórzenia z tą samą dynamiką i kontrolą. Gdy technika wyraźnie się zmienia, RIR trudno oszacować; w razie wątpliwości wybierz „Trudno powiedzieć”.',
  complex:
    'Równowaga i koordynacja mogą Cię ograniczyć, zanim mięśnie odmówią posłuszeństwa. Oceniaj pełne, kontrolowane powtórzenia; jeśli nie umiesz oszacować, ile jeszcze zostało, wybierz „Trudno powiedzieć”.',
  profiles: {
    squat: {
      '0': 'Ostatnie wstawanie może być bardzo wolne. Nogi nie podniosą Cię już z tej samej głębokości i z tą samą kontrolą pleców, a płytszy przysiad to inny ruch.',
      '1': 'Wstawanie z przysiadu może być bardzo wolne i kosztować dużo siły w najtrudniejszym miejscu. Uważaj, żeby biodra nie uciekały w górę, a kolana i plecy były pod kontrolą.',
      '2': 'Nogi muszą mocno pracować, a wstawanie może wyraźnie zwolnić. Nadal utrzymujesz tę samą głębokość i nie podnosisz ciężaru plecami.',
      '3': 'Czujesz wyraźne napięcie w udach i pośladkach. Wstawanie wymaga więcej wysiłku, ale jest ciągłe i z tej samej głębokości. Sam ciężki oddech nie oznacza, że nogi są blisko granicy możliwości.',
      '4': 'Czujesz opór w udach i pośladkach, ale wstajesz płynnie i bez wyraźnej walki. Utrzymujesz tę samą głębokość i nie potrzebujesz długiej pauzy między powtórzeniami.',
    },
    hinge: {
      '0': 'Przy kolejnym powtórzeniu puści chwyt albo stracisz pozycję pleców.',
      '1': 'Podnoszenie prawie się zatrzymuje. Uważaj na zaokrąglanie pleców i wyślizgujący się chwyt.',
      '2': 'Podnoszenie jest ciężkie i wolniejsze, ale zakres ruchu i pozycja pleców się nie zmieniają.',
      '3': 'Wymaga to wyraźnego wysiłku, ale biodra idą do przodu bez zatrzymania.',
      '4': 'Czujesz obciążenie, ale prostujesz się płynnie, a chwyt jest pewny.',
    },
    hipExtension: {
      '0': 'Nie zrobisz już pełnego wyprostu bioder. Wyginanie dolnej części pleców się nie liczy.',
      '1': 'Ledwo dochodzisz do pozycji końcowej. Uważaj, żeby dolna część pleców nie przejęła pracy.',
      '2': 'Końcówka jest ciężka i wolna, ale biodra nadal prostują się do końca.',
      '3': 'Pośladki mocno pracują, ale dochodzisz do pozycji końcowej bez zatrzymania.',
      '4': 'Czujesz opór, ale płynnie prostujesz biodra i z łatwością utrzymujesz pozycję.',
    },
    press: {
      '0': 'Nie wyciśniesz już ciężaru do końca bez odbijania, pomocy lub zmiany pozycji.',
      '1': 'Ciężar prawie staje w najtrudniejszym miejscu. Uważaj na nierówne wyciskanie i większe wygięcie pleców.',
      '2': 'Wyciskanie jest ciężkie i wyraźnie wolniejsze, ale zakres się nie zmienia.',
      '3': 'Wymaga to wyraźnego wysiłku, ale ciężar bez zatrzymania mija najtrudniejsze miejsce.',
      '4': 'Czujesz obciążenie, ale wyciskasz płynnie i bez walki.',
    },
    row: {
      '0': 'Nie przyciągniesz już tak daleko bez pomocy tułowia.',
      '1': 'Ledwo kończysz pociągnięcie. Uważaj na szarpnięcia i unoszenie tułowia.',
      '2': 'Końcówka ruchu jest ciężka i wolna, ale łokcie cofają się tak samo daleko.',
      '3': 'Plecy mocno pracują, ale ruch jest ciągły, a tułów stabilny.',
      '4': 'Czujesz opór, ale przyciągasz płynnie do samego końca.',
    },
    verticalPull: {
      '0': 'Nie ściągniesz już uchwytu tak nisko bez odchylania się do tyłu lub szarpnięcia.',
      '1': 'Ciągnięcie prawie zatrzymuje się na dole. Uważaj, żeby nie ciągnąć masą ciała.',
      '2': 'Ciągnięcie jest ciężkie i wolniejsze, ale punkt końcowy się nie zmienia.',
      '3': 'Wymaga to wyraźnego wysiłku, ale łokcie idą w dół bez zatrzymania.',
      '4': 'Czujesz opór, ale płynnie ściągasz uchwyt w dół i z kontrolą wracasz do góry.',
    },
    bodyweightPull: {
      '0': 'Nie podciągniesz się już na tę samą wysokość bez kopania lub huśtania.',
      '1': 'Ledwo dochodzisz do góry. Uważaj na kopanie nogami i wyciąganie brody.',
      '2': 'Droga w górę jest ciężka i wolniejsza, ale zaczynasz i kończysz w tych samych punktach.',
      '3': 'Wymaga to wyraźnego wysiłku, ale każde pociągnięcie jest ciągłe.',
      '4': 'Czujesz masę ciała, ale podciągasz się płynnie i bez walki.',
    },
    bodyweightPush: {
      '0': 'Nie wypchniesz się już z tej samej głębokości bez zmiany pozycji ciała.',
      '1': 'W drodze w górę prawie się zatrzymujesz. Uważaj na opadające biodra lub barki.',
      '2': 'Wyciskanie jest ciężkie i wolniejsze, ale głębokość i pozycja ciała się nie zmieniają.',
      '3': 'Wymaga to wyraźnego wysiłku, ale wypychasz się w górę bez zatrzymania.',
      '4': 'Czujesz masę ciała, ale wypychasz się płynnie i stabilnie.',
    },
    armIsolation: {
      '0': 'Nie zrobisz już pełnego powtórzenia bez kołysania ciałem lub pomocy barku.',
      '1': 'Ciężar prawie staje w połowie ruchu. Uważaj na uciekający łokieć i kołysanie tułowia.',
      '2': 'Powtórzenie jest ciężkie i wolniejsze, ale łokieć zgina się i prostuje tak samo daleko.',
      '3': 'Ręka mocno pracuje i może piec, ale ruch jest ciągły.',
      '4': 'Czujesz opór, ale ruch jest płynny, a ramię nieruchome.',
    },
    legIsolation: {
      '0': 'Nie dojdziesz już do tej samej pozycji końcowej bez szarpnięcia lub unoszenia bioder.',
      '1': 'Ruch prawie zatrzymuje się przed końcem. Uważaj na krótszy zakres i przesuwające się biodra.',
      '2': 'Powtórzenie jest ciężkie i wolniejsze, ale nadal wykonujesz cały zakres.',
      '3': 'Mięsień mocno pracuje i może piec, ale ruch jest ciągły.',
      '4': 'Czujesz opór, ale ruch jest płynny przez całą drogę tam i z powrotem.',
    },
    raiseFly: {
      '0': 'Nie zrobisz już tego samego łuku bez kołysania lub większego zginania łokci.',
      '1': 'Ledwo kończysz łuk podnoszenia. Uważaj na unoszenie barków i dodatkowe kołysanie.',
      '2': 'Podnoszenie jest ciężkie i wolniejsze, ale ręce docierają tak samo daleko.',
      '3': 'Wymaga to wyraźnego wysiłku, ale ręce idą po łuku bez zatrzymania.',
      '4': 'Czujesz opór, ale płynnie prowadzisz ciężar w obie strony.',
    },
    calf: {
      '0': 'Nie wespniesz się już tak wysoko bez sprężynowania lub pomocy kolan.',
      '1': 'Ledwo dochodzisz do góry. Uważaj na sprężynowanie i krótszy zakres.',
      '2': 'Wspięcie jest ciężkie i wolniejsze, ale rozciągnięcie i wysokość się nie zmieniają.',
      '3': 'Dolna część nogi mocno pracuje i może piec, ale dochodzisz do góry bez zatrzymania.',
      '4': 'Czujesz opór, ale ruch jest płynny od pełnego rozciągnięcia do samej góry.',
    },
    grip: {
      '0': 'Przy kolejnym powtórzeniu wyślizgnie Ci się ciężar albo skróci się zakres.',
      '1': 'Ledwo kończysz powtórzenie. Uważaj na otwierające się palce i pomoc ramienia.',
      '2': 'Powtórzenie jest ciężkie i wolniejsze, ale chwyt i zakres się nie zmieniają.',
      '3': 'Przedramiona mocno pracują, ale ruch jest ciągły.',
      '4': 'Czujesz opór, ale ruch jest płynny, a chwyt pewny.',
    },
    neck: {
      '0': 'Nie zrobisz już spokojnego powtórzenia w tym samym zakresie. Ból nic nie mówi o RIR: przerwij, jeśli boli.',
      '1': 'Ruch prawie się zatrzymuje. Uważaj na szarpnięcia i pomoc tułowia. Ból oznacza koniec, niezależnie od RIR.',
      '2': 'Powtórzenie jest ciężkie i wolniejsze, ale zakres i kontrola się nie zmieniają. Ból oznacza koniec, niezależnie od RIR.',
      '3': 'Mięśnie szyi wyraźnie pracują, ale ruch jest spokojny i ciągły. Ból oznacza koniec, niezależnie od RIR.',
      '4': 'Czujesz opór, ale ruszasz głową płynnie i bez walki. Ból oznacza koniec, niezależnie od RIR.',
    },
    core: {
      '0': 'Nie zrobisz już pełnego powtórzenia bez rozpędu lub utraty pozycji tułowia.',
      '1': 'Ledwo kończysz powtórzenie. Uważaj, żeby plecy się nie wyginały, a biodra nie przejęły pracy.',
      '2': 'Powtórzenie jest ciężkie i wolniejsze, ale zakres i kontrola tułowia się nie zmieniają.',
      '3': 'Mięśnie brzucha mocno pracują, ale ruch jest ciągły.',
      '4': 'Czujesz napięcie, ale ruch jest płynny, a oddech pod kontrolą.',
    },
    explosive: {
      '0': 'Kolejnemu powtórzeniu zabraknie szybkości lub techniki, nawet jeśli mięśnie mają jeszcze zapas.',
      '1': 'Ledwo nadajesz ciężarowi wystarczającą szybkość. Uważaj na gorsze wyczucie czasu i chwiejne zakończenie.',
      '2': 'Mocno pracujesz, żeby utrzymać szybkość, ale zakres i technika się nie zmieniają.',
      '3': 'Wymaga to wyraźnego wysiłku, ale każde powtórzenie jest nadal szybkie i w jednym rytmie.',
      '4': 'Czujesz obciążenie, ale każde podnoszenie jest szybkie, czyste i zrównoważone.',
    },
    complex: {
      '0': 'Technika lub równowaga nie wytrzyma kolejnego pełnego powtórzenia, nawet jeśli mięśnie mają jeszcze zapas.',
      '1': 'Najtrudniejsza część prawie się zatrzymuje. Uważaj na utratę równowagi i pomijanie pozycji.',
      '2': 'Ruch jest ciężki i wolniejszy, ale każdą część sekwencji wykonujesz tak samo.',
      '3': 'Wymaga to wyraźnego wysiłku, ale przejście między częściami jest nadal płynne.',
      '4': 'Czujesz obciążenie, ale cały ruch jest płynny i stabilny.',
    },
  },
} as const satisfies Translation<typeof english>
