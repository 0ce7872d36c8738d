/*
 * Supplies the Polish wording for the arms area: curls, forearm and grip work, and triceps
 * extensions. It is a single exported constant of plain strings, split into short family sentences
 * and fuller exercise entries that are looked up by key. Nothing in an exercise entry names its
 * family, and some entries, such as the dead hang, have no family key that resembles them. The
 * only import is a type, so loading the module just builds the object.
 */
import type { AreaTexts } from '../language-source'

/**
 * Each exercise here has exactly three steps, to be read in order, and the cue stands apart
 * because it applies throughout the set or to one critical moment. The wording separates `ramię`,
 * the upper arm, from `ręka`, the whole arm or hand: in `cable_triceps_pushdown` the `ręce`
 * straighten while the `ramiona` stay still, so swapping the words would contradict the movement.
 * Grip terms matter equally: `podchwyt` is palms up, `nachwyt` palms down. That grip is what sets
 * `barbell_reverse_curl` apart, whose two-thirds guideline turns a 30 kg ordinary curl into about
 * 20 kg.
 */
export const arms: AreaTexts<'arms'> = {
  families: {
    'biceps-curl': 'Zginanie łokci z obciążeniem, z wnętrzem dłoni skierowanym w górę.',
    'hammer-curl': 'Uginanie z kciukami w górę. Ćwiczy jednocześnie ramię i przedramię.',
    'preacher-curl': 'Uginanie z ramionami opartymi na skośnej podpórce.',
    'wrist-curl': 'Zginanie nadgarstków z wnętrzem dłoni w górę. Ćwiczy wewnętrzną część przedramion.',
    'triceps-pushdown': 'Prostowanie łokci w dół, przeciw oporowi linki.',
    'overhead-triceps-extension': 'Prostowanie łokci z rękami nad głową.',
    'skull-crusher': 'Prostowanie łokci w leżeniu na plecach.',
  },
  exercises: {
    dumbbell_biceps_curl: {
      desc: 'Biceps zgina łokieć i obraca dłoń wnętrzem w górę. Z hantlami może robić jedno i drugie.',
      steps: [
        'Stań z hantlami po bokach.',
        'Unoś je do barków, a gdy miną uda, obracaj dłonie wnętrzem w górę.',
        'Opuszczaj, aż całkiem wyprostujesz ręce.',
      ],
      cue: 'Trzymaj łokcie przy bokach.',
    },
    barbell_biceps_curl: {
      desc: 'Najcięższa wersja uginania. Postęp najłatwiej tu mierzyć z miesiąca na miesiąc, o ile nie pomagasz sobie ciałem.',
      steps: [
        'Trzymaj sztangę podchwytem na szerokość barków i napnij pośladki.',
        'Zginaj łokcie, aż sztanga dojdzie do górnej części klatki piersiowej.',
        'Opuszczaj ją, licząc do dwóch.',
      ],
      cue: 'Jeśli musisz bujać plecami, sztanga jest za ciężka.',
    },
    ez_biceps_curl: {
      desc: 'Na wygiętym gryfie nadgarstki leżą trochę skośnie. To ulga, jeśli od prostej sztangi bolą Cię przedramiona.',
      steps: [
        'Chwyć zewnętrzne skosy gryfu, z wnętrzem dłoni w górę.',
        'Zginaj łokcie i unieś sztangę, ale nie podnoś barków.',
        'Powoli wyprostuj ręce.',
      ],
      cue: 'Trzymaj kostki dłoni w jednej linii z przedramionami.',
    },
    cable_biceps_curl: {
      desc: 'Ani na dole, ani na górze nie ma chwili odpoczynku, a jednym ruchem bolca zmniejszysz ciężar między seriami.',
      steps: [
        'Chwyć drążek na dolnym wyciągu i odsuń się o pół kroku.',
        'Unieś go do barków i napnij bicepsy.',
        'Opuść go, ale nie odkładaj ciężaru na stos.',
      ],
      cue: 'Nie pozwól lince wyciągać barków do przodu.',
    },
    dumbbell_incline_biceps_curl: {
      desc: 'Ręce wiszą za tułowiem, więc biceps zaczyna mocno rozciągnięty. Weź mniejszy ciężar niż na stojąco.',
      steps: [
        'Oprzyj się plecami o ławkę ustawioną pod kątem około 60 stopni i pozwól rękom zwisać.',
        'Unieś hantle do barków, z wnętrzem dłoni skierowanym do przodu.',
        'Łagodnie opuść je, aż biceps znów się rozciągnie.',
      ],
      cue: 'Łokcie cały czas celują w podłogę.',
    },
    band_biceps_curl: {
      desc: 'Lekko na dole, ciężko na górze. Dobre na długie serie w podróży albo gdy łokcie potrzebują spokojniejszego tygodnia.',
      steps: [
        'Stań na środku nieuszkodzonej taśmy, z jednym końcem w każdej ręce.',
        'Unieś dłonie do barków.',
        'Opuszczaj powoli. Jeśli chcesz większego oporu, stań szerzej.',
      ],
      cue: 'Nigdy nie pozwól taśmie szarpnąć rąk w dół.',
    },
    dumbbell_hammer_curl: {
      desc: 'Przenosi pracę na mięsień pod bicepsem i na wierzch przedramienia, a to one dodają ręce grubości.',
      steps: [
        'Trzymaj hantle z wnętrzem dłoni zwróconym do ud.',
        'Unieś je do barków, nie obracając dłoni.',
        'Opuść je do końca, razem albo jeden po drugim.',
      ],
      cue: 'Usztywnij nadgarstki, jak przy wbijaniu gwoździ.',
    },
    plate_hammer_curl: {
      desc: 'Gdy trzymasz talerz za boki, kciuki są w górze nawet bez hantli, a palce też muszą popracować.',
      steps: [
        'Chwyć talerz z obu stron i pozwól mu zwisać przed udami.',
        'Zginaj łokcie, aż jego górna krawędź zbliży się do brody.',
        'Opuść go do wyprostu rąk.',
      ],
      cue: 'Przez całą serię mocno ściskaj krawędź talerza.',
    },
    ez_preacher_curl: {
      desc: 'Na modlitewniku najciężej jest blisko dołu, gdy ręka jest prawie prosta. Cierpliwość daje tu więcej niż ciężar.',
      steps: [
        'Ustaw siedzisko tak, żeby górna krawędź podpórki była pod pachami.',
        'Powoli opuszczaj sztangę, aż ręce będą prawie proste.',
        'Unieś ją z powrotem, ale zatrzymaj się, zanim przedramiona staną pionowo.',
      ],
      cue: 'Zwalniaj, gdy ręce się prostują, i nigdy nie odbijaj sztangi na dole.',
    },
    lever_preacher_curl: {
      desc: 'Maszyna stawia opór aż do samej góry, a gdy ostatnie powtórzenie utknie, nie zostajesz ze sztangą w rękach.',
      steps: [
        'Ustaw łokcie w linii z osią obrotu maszyny.',
        'Przyciągnij uchwyty w stronę barków.',
        'Powoli odprowadź je, aż ręce będą prawie proste.',
      ],
      cue: 'Nie podnoś się z siedziska i nie odrywaj łokci od podpórki.',
    },
    dumbbell_concentration_curl: {
      desc: 'Własne udo służy za podpórkę, a jedna ręka dostaje całą Twoją uwagę.',
      steps: [
        'Usiądź z rozstawionymi kolanami i oprzyj tył ramienia o wewnętrzną stronę uda.',
        'Unieś hantel w stronę barku.',
        'Opuść go do wyprostu ręki. Po serii zmień stronę.',
      ],
      cue: 'Na samej górze skręć dłoń małym palcem w górę.',
    },
    barbell_reverse_curl: {
      desc: 'Nachwyt utrudnia bicepsowi pracę i oddaje ją przedramionom. Licz się z około dwiema trzecimi ciężaru ze zwykłego uginania.',
      steps: [
        'Trzymaj sztangę nachwytem na szerokość barków.',
        'Unieś ją do klatki piersiowej, z łokciami przy tułowiu.',
        'Opuść ją powoli.',
      ],
      cue: 'Nie pozwól sztandze wygiąć nadgarstków w dół.',
    },
    dumbbell_wrist_curl: {
      desc: 'Buduje mięsistą, wewnętrzną część przedramion. Ruch jest krótki, więc potrzeba wielu powtórzeń.',
      steps: [
        'Usiądź z przedramionami na udach, wnętrzem dłoni w górę i dłońmi wysuniętymi za kolana.',
        'Pozwól hantlom odgiąć nadgarstki w dół.',
        'Zegnij je w górę najwyżej, jak potrafisz.',
      ],
      cue: 'Przedramiona leżą na udach jak przyklejone.',
    },
    barbell_wrist_curl: {
      desc: 'Gdy pozwolisz sztandze stoczyć się na palce, poza nadgarstkami ćwiczysz też chwyt.',
      steps: [
        'Usiądź i oprzyj przedramiona na udach, ze sztangą trzymaną podchwytem.',
        'Opuść ją i pozwól jej stoczyć się w stronę opuszków palców.',
        'Zamknij dłonie, a potem zegnij nadgarstki w górę.',
      ],
      cue: 'Otwieraj palce tylko na tyle, żeby panować nad sztangą.',
    },
    dumbbell_wrist_extension: {
      desc: 'Wzmacnia wierzch przedramion, który stabilizuje nadgarstek przy każdym chwycie. Wystarczy bardzo mały ciężar.',
      steps: [
        'Usiądź z hantlem w każdej ręce i przedramionami na udach, wnętrzem dłoni w dół i dłońmi wysuniętymi za kolana.',
        'Unieś kostki dłoni w stronę sufitu.',
        'Opuszczaj je przez trzy sekundy.',
      ],
      cue: 'Trzymaj hantle luźno i ruszaj samymi nadgarstkami.',
    },
    bodyweight_dead_hang: {
      desc: 'Samo trzymanie się drążka buduje chwyt do podciągania i martwego ciągu, a barki mogą się porządnie rozciągnąć.',
      steps: [
        'Wejdź na podwyższenie i chwyć drążek nachwytem, obejmując go kciukami.',
        'Stopniowo przenieś ciężar ciała na ręce i spokojnie oddychaj.',
        'Zejdź, zanim palce same się otworzą.',
      ],
      cue: 'Ściskaj drążek, zamiast tylko zahaczać o niego palce.',
    },
    cable_triceps_pushdown: {
      desc: 'Triceps to większa część ramienia, a tu obciążysz go w najprostszy sposób.',
      steps: [
        'Chwyć drążek na górnym wyciągu i przyciśnij łokcie do tułowia.',
        'Naciskaj w dół, aż całkiem wyprostujesz ręce.',
        'Pozwól drążkowi wrócić na wysokość klatki piersiowej. Ramiona się nie ruszają.',
      ],
      cue: 'Ruszają się tylko przedramiona.',
    },
    cable_rope_triceps_pushdown: {
      desc: 'Z liną dłonie mijają uda po bokach, więc wyprostujesz ręce do samego końca. Ciężar będzie trochę mniejszy niż przy drążku.',
      steps: [
        'Trzymaj linę tuż nad węzłami i pochyl się lekko do przodu.',
        'Wyprostuj ręce, a na dole rozsuń dłonie na boki.',
        'W drodze w górę złącz je z powrotem.',
      ],
      cue: 'Przytrzymaj przez chwilę pełny wyprost.',
    },
    dumbbell_overhead_triceps_extension: {
      desc: 'Uniesione ręce rozciągają głowę długą tricepsa, czyli tę część, której wyciskanie daje najmniej.',
      steps: [
        'Sprawdź, czy talerze hantla są dobrze dokręcone. Podeprzyj obiema dłońmi jeden koniec hantla i wyciśnij go nad głowę.',
        'Zegnij łokcie i opuść go za kark.',
        'Wyprostuj ręce, nie wyginając pleców.',
      ],
      cue: 'Kieruj łokcie do przodu i w górę.',
    },
    cable_overhead_triceps_extension: {
      desc: 'Równy opór w najgłębszym rozciągnięciu i nic ciężkiego nad głową.',
      steps: [
        'Chwyć linę na wysokości barków, odwróć się plecami do wyciągu i przenieś ją za kark.',
        'Zrób krok do przodu, zostań w lekkim wykroku i pochyl się w przód, od maszyny.',
        'Wyprostuj ręce w przód, ponad czołem, a potem pozwól łokciom całkiem się zgiąć.',
      ],
      cue: 'Trzymaj ramiona przy uszach.',
    },
    plate_overhead_triceps_extension: {
      desc: 'Talerz leży płasko za głową i trzyma dłonie w wygodnej odległości od siebie.',
      steps: [
        'Trzymaj talerz za dwie krawędzie i unieś go nad głowę.',
        'Opuść go za głowę tak daleko, jak wygodnie Twoim łokciom.',
        'Wyciśnij go z powrotem do wyprostu rąk.',
      ],
      cue: 'Napnij brzuch przed każdym opuszczeniem talerza.',
    },
    ez_skull_crusher: {
      desc: 'Ciężka praca na triceps, która pomoże Ci w końcówce wyciskania na ławce. Sztanga idzie za głowę, nie na czoło.',
      steps: [
        'Załóż zaciski, połóż się na ławce i trzymaj sztangę nad barkami za wewnętrzne zgięcia gryfu.',
        'Odchyl ręce trochę za głowę i zginaj łokcie, aż sztanga minie czubek głowy.',
        'Wyprostuj ręce z powrotem i zakończ serię z jednym powtórzeniem w zapasie.',
      ],
      cue: 'Trzymaj łokcie na szerokość barków.',
    },
    dumbbell_skull_crusher: {
      desc: 'Hantle mijają głowę po bokach i możesz je odłożyć w każdej chwili. Na tej wersji najbezpieczniej się uczyć.',
      steps: [
        'Połóż się na podłodze z hantlami nad barkami, dłońmi zwróconymi do siebie nawzajem.',
        'Zginaj łokcie, aż hantle będą przy uszach.',
        'Wyprostuj ręce z powrotem.',
      ],
      cue: 'Ramiona stoją w miejscu, zginają się tylko łokcie.',
    },
    barbell_skull_crusher: {
      desc: 'Na podłodze, z prostą sztangą, każde powtórzenie kończy się tam, gdzie bezpiecznie odłożysz ciężar. Nawet pusta sztanga jest tu ciężka, więc na początek wybierz lekką.',
      steps: [
        'Załóż zaciski i usiądź ze sztangą na udach, trzymaną na szerokość barków. Połóż się na plecach i wyciśnij ją nad barki.',
        'Zegnij łokcie i opuść sztangę na podłogę za głową.',
        'Po krótkim zatrzymaniu wyprostuj ręce. Zakończ serię z jednym powtórzeniem w zapasie.',
      ],
      cue: 'Prowadź sztangę za głowę, nigdy w stronę twarzy.',
    },
    dumbbell_triceps_kickback: {
      desc: 'Cała trudność kryje się w ostatnich stopniach wyprostu. Dlatego liczy się lekki hantel i prawdziwa pauza.',
      steps: [
        'Podeprzyj się jedną ręką, z plecami poziomo, i unieś łokieć drugiej ręki do boku tułowia.',
        'Wyprostuj tę rękę do tyłu i przytrzymaj.',
        'Zegnij ją z powrotem do kąta prostego. Po serii zmień rękę.',
      ],
      cue: 'Nie pozwól łokciowi opadać, gdy się męczysz.',
    },
    bodyweight_bench_dip: {
      desc: 'Triceps poćwiczysz na każdej ławce, stopniu albo krześle dosuniętym do ściany. Nie schodź nisko, bo głębokość męczy przód barków.',
      steps: [
        'Chwyć krawędź obok bioder i zsuń się z niej z ugiętymi kolanami.',
        'Opuszczaj się, aż łokcie zbliżą się do kąta prostego.',
        'Wypchnij się w górę rękami, nie nogami.',
      ],
      cue: 'Prowadź plecy tak blisko krawędzi, że prawie się o nią ocierają.',
    },
  },
}
