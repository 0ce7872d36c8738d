/*
 * Supplies the Polish wording for the push area of an exercise catalogue as one constant object,
 * with no functions and no state that changes. Text sits on two levels: a one-sentence description
 * for each movement family, and for each exercise a description, an ordered list of steps and one
 * short cue. The two levels are not linked here, since an exercise entry does not name its family.
 * The imported type is used only for checking and is erased on compilation, so at run time the
 * module exports plain strings and loads nothing through that import.
 */
import type { AreaTexts } from '../language-source'

/**
 * Keys are identifiers and stay untranslated; only the values are Polish, addressed to one reader
 * in the singular, with "Ciebie" and "Twoim" capitalised. Step order carries meaning:
 * barbell_bench_press sets the safety bars before lying down and locks the elbows before racking,
 * so reordering its array would change the instruction. Lists run from three to six steps, so code
 * reading them shouldn't assume a fixed length. Figures are literal text: bodyweight_push_up says
 * about two thirds of body mass, roughly 50 kg for a 75 kg person, and nothing computes it. The
 * weighted_dip text asks for only the added weight to be recorded.
 */
export const push: AreaTexts<'push'> = {
  families: {
    'bench-press': 'Wyciskanie ciężaru od klatki piersiowej w leżeniu na płaskiej ławce.',
    'incline-press': 'Wyciskanie z uniesionym oparciem, które mocniej angażuje górną część klatki piersiowej.',
    'chest-press': 'Wypychanie uchwytów do przodu na siedząco, po torze wyznaczonym przez maszynę.',
    'chest-fly': 'Łączenie prawie prostych rąk przed klatką piersiową.',
    'overhead-press': 'Wyciskanie ciężaru od barków do wyprostu rąk nad głową.',
    'push-up': 'Odpychanie się od podłogi z ciałem prostym jak deska.',
    dip: 'Opuszczanie i wypychanie ciała między dwiema równoległymi poręczami.',
    'lateral-raise': 'Unoszenie rąk na boki. Ćwiczy boczną część barków.',
    'front-raise': 'Unoszenie rąk przed siebie. Ćwiczy przednią część barków.',
    'upright-row': 'Podciąganie ciężaru wzdłuż ciała, z łokciami prowadzącymi ruch.',
  },
  exercises: {
    barbell_bench_press: {
      desc: 'Klasyczny sprawdzian siły górnej części ciała. Sztangą wyciśniesz więcej niż czymkolwiek innym, a ciężar możesz zwiększać małymi krokami.',
      steps: [
        'Ustaw belki asekuracyjne tuż poniżej wypiętej klatki piersiowej, ale powyżej gardła, albo poproś kogoś o asekurację.',
        'Połóż się tak, żeby oczy były pod sztangą. Oprzyj stopy mocno o podłogę i ściągnij łopatki do tyłu i w dół.',
        'Chwyć sztangę trochę szerzej niż barki, obejmij ją kciukami i przenieś z haków nad klatkę piersiową.',
        'Opuść ją do dolnej części klatki piersiowej. Przedramiona trzymaj pionowo.',
        'Wyciskaj w górę i lekko w stronę głowy, aż wyprostujesz ręce.',
        'Zablokuj łokcie w wyproście, zanim odprowadzisz sztangę na haki.',
      ],
      cue: 'Od pierwszego do ostatniego powtórzenia trzymaj łopatki przyciśnięte do ławki.',
    },
    dumbbell_bench_press: {
      desc: 'Każda ręka dźwiga własny ciężar i sama znajduje swój tor. Klatka piersiowa mocno się rozciąga, a barkom zwykle jest wygodnie.',
      steps: [
        'Usiądź z hantlami na udach, potem połóż się i przenieś je nad klatkę piersiową.',
        'Opuść je po bokach klatki piersiowej, z łokciami odchylonymi od tułowia o około 45 stopni.',
        'Wyciskaj, aż wyprostujesz ręce.',
        'Po ostatnim powtórzeniu przyciągnij kolana do hantli i z rozpędu przejdź do siadu.',
      ],
      cue: 'Trzymaj nadgarstki dokładnie nad łokciami.',
    },
    barbell_close_grip_bench_press: {
      desc: 'Przy węższym chwycie łokcie zginają się mocniej, więc triceps dostaje własne ciężkie wyciskanie.',
      steps: [
        'Ustaw belki asekuracyjne i chwyć sztangę na szerokość barków, nie węziej.',
        'Opuść ją do dolnego końca mostka, z łokciami blisko tułowia.',
        'Wyciskaj, aż całkiem wyprostujesz łokcie.',
      ],
      cue: 'W drodze w dół pozwól ramionom otrzeć się o żebra.',
    },
    smith_bench_press: {
      desc: 'Równowagi pilnują szyny. Całą siłę możesz włożyć w klatkę piersiową i trenować ciężko bez asekuracji.',
      steps: [
        'Ustaw ławkę tak, żeby sztanga trafiała w dolną część klatki piersiowej, a ograniczniki tak, żeby zatrzymały sztangę tuż nad klatką.',
        'Chwyć sztangę trochę szerzej niż barki i obrotem zdejmij ją z haków.',
        'Opuść ją z kontrolą, a potem wyciśnij do wyprostu rąk.',
        'Obróć sztangę z powrotem na haki, zanim ją puścisz.',
      ],
      cue: 'Jeśli coś kłuje w barkach, przesuń ławkę, a nie łokcie.',
    },
    dumbbell_incline_press: {
      desc: 'Ulubione ćwiczenie na górę klatki piersiowej, tuż pod obojczykami. Wystarczy niewielki skos. Przy stromym pracują już głównie barki.',
      steps: [
        'Ustaw oparcie pod kątem około 30 stopni i kolanami pomóż sobie unieść hantle do barków.',
        'Opuść je po obu stronach górnej części klatki piersiowej.',
        'Wyciśnij je nad barki, ale nie uderzaj jednym o drugi.',
      ],
      cue: 'Gdy opuszczasz hantle, klatka piersiowa zostaje wypięta.',
    },
    barbell_incline_press: {
      desc: 'Ciężkie wyciskanie w pół drogi między płaską ławką a wyciskaniem nad głowę. Podniesiesz tu trochę mniej niż na płaskiej.',
      steps: [
        'Ustaw ławkę w stojaku pod kątem około 30 stopni i załóż belki asekuracyjne.',
        'Ściągnij łopatki i przenieś sztangę z haków nad barki.',
        'Opuść ją do klatki piersiowej, kilka centymetrów poniżej obojczyków.',
        'Wyciśnij prosto w górę. Biodra zostają na siedzisku.',
      ],
      cue: 'Przez cały ruch trzymaj łokcie pod sztangą.',
    },
    lever_chest_press: {
      desc: 'Ruch jest łatwy, a serię możesz bezpiecznie doprowadzić prawie do upadku mięśniowego. Dobre pierwsze ćwiczenie na klatkę piersiową i dobre ostatnie.',
      steps: [
        'Ustaw siedzisko tak, żeby uchwyty były na wysokości środka klatki piersiowej.',
        'Oprzyj plecy i wypychaj uchwyty, aż wyprostujesz ręce.',
        'Wracaj, aż poczujesz rozciąganie w klatce piersiowej, ale nie odkładaj ciężaru na stos.',
      ],
      cue: 'Do przodu idą same ręce, a barki zostają na oparciu.',
    },
    leverage_chest_press: {
      desc: 'Dwie osobne dźwignie nie pozwalają silniejszej stronie przejąć całej pracy, a maszyna i tak trzyma Cię stabilnie.',
      steps: [
        'Załóż tyle samo talerzy po obu stronach i ustaw siedzisko tak, żeby uchwyty były na wysokości środka klatki piersiowej.',
        'Oprzyj stopy mocno o podłogę i wypchnij oba uchwyty jednocześnie.',
        'Wracaj powoli i zatrzymaj się tuż przed ogranicznikami.',
      ],
      cue: 'Niech tempo dyktuje słabsza ręka.',
    },
    dumbbell_floor_press: {
      desc: 'Wyciskanie hantli na klatkę piersiową bez ławki. Podłoga skraca ruch w dół, więc barki mają lżej, a triceps ciężej.',
      steps: [
        'Usiądź z hantlami na udach i przejdź do leżenia na plecach, z ugiętymi kolanami.',
        'Wyciśnij hantle nad klatkę piersiową.',
        'Opuść je, aż łokcie i ramiona lekko oprą się o podłogę. Zatrzymaj się na chwilę i wyciśnij znowu.',
      ],
      cue: 'Kładź łokcie tak miękko, jakby podłoga była ze szkła.',
    },
    dumbbell_chest_fly: {
      desc: 'Najciężej jest dokładnie tam, gdzie klatka piersiowa jest najbardziej rozciągnięta. Dlatego lekkie hantle zupełnie wystarczą.',
      steps: [
        'Połóż się na ławce z hantlami nad klatką piersiową, z dłońmi zwróconymi do siebie nawzajem i lekko ugiętymi łokciami.',
        'Rozkładaj ręce szerokim łukiem, aż hantle będą mniej więcej na wysokości klatki piersiowej.',
        'Unieś je z powrotem po tym samym łuku.',
      ],
      cue: 'Trzymaj stałe ugięcie łokci, jak przy obejmowaniu beczki.',
    },
    cable_chest_fly: {
      desc: 'Linki ciągną na zewnątrz nawet wtedy, gdy dłonie się spotykają. Klatka piersiowa nie odpoczywa w żadnym punkcie ruchu.',
      steps: [
        'Ustaw oba wyciągi na wysokości barków, weź uchwyty i zrób krok do przodu, tak by jedna stopa była przed drugą.',
        'Łukiem złącz dłonie przed klatką piersiową.',
        'Pozwól im powoli się rozejść, aż poczujesz rozciąganie w klatce piersiowej.',
      ],
      cue: 'Myśl o łączeniu łokci, a nie dłoni.',
    },
    lever_chest_fly: {
      desc: 'Najprostszy sposób, żeby zmęczyć klatkę piersiową, zanim podda się triceps.',
      steps: [
        'Ustaw siedzisko tak, żeby dłonie były tuż poniżej barków, a uchwyty tak, żeby klatka piersiowa lekko się rozciągała.',
        'Złącz uchwyty przed sobą i przytrzymaj przez chwilę.',
        'Powoli rozłóż ręce. Plecy zostają na oparciu.',
      ],
      cue: 'Klatka piersiowa ma być bardziej z przodu niż barki.',
    },
    dumbbell_floor_chest_fly: {
      desc: 'Podłoga zatrzymuje ręce, zanim barki rozciągną się za bardzo. To łagodna wersja rozpiętek na trening w domu.',
      steps: [
        'Połóż się na plecach z ugiętymi kolanami i hantlami nad klatką piersiową.',
        'Opuszczaj ręce na boki, aż łokcie musną podłogę.',
        'Bez odpoczynku złącz hantle z powrotem.',
      ],
      cue: 'Dotknij podłogi, ale się na niej nie opieraj.',
    },
    plate_squeeze_press: {
      desc: 'Klatka piersiowa pracuje, bo ściskasz między dłońmi lekki talerz od sztangi. Łagodne dla stawów zakończenie treningu, gdy nie masz hantli ani wyciągu.',
      steps: [
        'Połóż się na plecach i ustaw lekki talerz na sztorc między dłońmi, z palcami zaczepionymi o krawędź.',
        'Ściśnij go mocno i powoli wyciśnij znad mostka w górę, z dala od twarzy.',
        'Opuść go, cały czas ściskając tak samo mocno.',
      ],
      cue: 'Ściskaj talerz mocniej, niż wypychasz go w górę.',
    },
    barbell_overhead_press: {
      desc: 'Wyciskanie na stojąco, bez pomocy nóg, buduje silne barki i tułów, który potrafi je utrzymać. Postęp przychodzi tu małymi krokami.',
      steps: [
        'Zdejmij sztangę ze stojaka na wysokości obojczyków. Dłonie trzymaj tuż na zewnątrz barków.',
        'Napnij pośladki i brzuch. Cofnij brodę, żeby sztanga miała wolną drogę.',
        'Wyciskaj prosto w górę. Gdy sztanga minie głowę, przesuń głowę do przodu.',
        'Opuść sztangę z kontrolą do obojczyków.',
      ],
      cue: 'Zakończ ze sztangą nad środkiem stóp, bez odchylania się do tyłu.',
    },
    dumbbell_overhead_press: {
      desc: 'Wystarczy kawałek podłogi, a dłonie możesz obrócić tak, jak najlepiej służy Twoim barkom.',
      steps: [
        'Stań ze stopami na szerokość bioder, z hantlami przy barkach i łokciami trochę przed tułowiem.',
        'Wyciskaj, aż ręce będą przy uszach.',
        'Opuść hantle do wysokości brody. Nogi się nie ruszają.',
      ],
      cue: 'Gdy ręce idą w górę, żebra zostają w dole.',
    },
    dumbbell_seated_overhead_press: {
      desc: 'Z oparciem nie musisz pilnować równowagi, więc o końcu serii decydują same barki.',
      steps: [
        'Ustaw oparcie jeden ząbek przed pionem.',
        'Podbij hantle udami do barków, jeden po drugim.',
        'Wyciśnij je nad głowę, a potem opuść, aż będą poniżej uszu.',
      ],
      cue: 'Siedź głęboko, z biodrami dosuniętymi do oparcia.',
    },
    lever_overhead_press: {
      desc: 'Nie musisz dźwigać ciężaru do pozycji startowej, więc cała siła idzie w powtórzenia.',
      steps: [
        'Podnieś siedzisko tak, żeby uchwyty na starcie były na wysokości barków.',
        'Wybierz najwygodniejszy chwyt i wyciśnij w górę.',
        'Opuszczaj powoli i zawróć, zanim ciężar osiądzie na stosie.',
      ],
      cue: 'Trzymaj łokcie prosto pod uchwytami.',
    },
    dumbbell_arnold_press: {
      desc: 'Obrót rąk w drodze w górę wydłuża ruch, a przednia część barków zaczyna pracę niżej niż zwykle.',
      steps: [
        'Usiądź prosto z hantlami przed brodą i wnętrzem dłoni zwróconym do Ciebie.',
        'Rozchyl łokcie i wyciskaj. W drodze w górę obracaj dłonie wnętrzem do przodu.',
        'W drodze w dół obróć je z powrotem.',
      ],
      cue: 'Połącz obrót i wyciskanie w jeden płynny ruch.',
    },
    landmine_angled_press: {
      desc: 'Sztanga idzie skosem w górę i do przodu. Taki tor często odpowiada barkom, które nie lubią wyciskania prosto nad głowę.',
      steps: [
        'Uklęknij na jednym kolanie i trzymaj koniec sztangi przy barku po tej samej stronie.',
        'Wyciśnij go w górę i do przodu. Pod koniec lekko pochyl się za sztangą.',
        'Opuść go do barku. Po ostatnim powtórzeniu zmień stronę.',
      ],
      cue: 'Pozwól łopatce pójść za sztangą do przodu.',
    },
    bodyweight_pike_push_up: {
      desc: 'Z biodrami wysoko pompka zmienia się w wyciskanie nad głowę. Jeśli to za ciężkie, zacznij od krótkiego ruchu i dłoni opartych na stopniu.',
      steps: [
        'Z planku podejdź stopami w stronę dłoni, aż ciało utworzy odwróconą literę V. Jeśli trzeba, ugnij kolana.',
        'Opuść czubek głowy w stronę punktu tuż przed dłońmi.',
        'Odpychaj się w górę i do tyłu, aż ręce będą w jednej linii z tułowiem.',
      ],
      cue: 'Przez całe powtórzenie trzymaj biodra wysoko.',
    },
    bodyweight_push_up: {
      desc: 'Ćwiczenie na klatkę piersiową, które masz zawsze przy sobie. Podnosisz około dwóch trzecich masy ciała i uczysz tułów trzymać się sztywno.',
      steps: [
        'Oprzyj dłonie tuż na zewnątrz barków i cofnij stopy do planku.',
        'Opuść klatkę piersiową tuż nad podłogę, z łokciami skierowanymi skosem do tyłu.',
        'Odpychaj się od podłogi, aż wyprostujesz ręce.',
      ],
      cue: 'Klatka piersiowa i biodra razem idą w dół i razem w górę.',
    },
    bodyweight_kneeling_push_up: {
      desc: 'Na kolanach jest na tyle lżej, że możesz ćwiczyć pełne, głębokie powtórzenia, zanim przejdziesz na palce stóp.',
      steps: [
        'Uklęknij na czymś miękkim i przejdź dłońmi do przodu, aż ciało będzie proste od kolan do głowy.',
        'Zginaj łokcie, aż klatka piersiowa prawie dotknie podłogi między dłońmi.',
        'Odepchnij się w górę, nie załamując się w biodrach.',
      ],
      cue: 'Napnij pośladki, żeby biodra nie zostawały w tyle.',
    },
    bodyweight_decline_push_up: {
      desc: 'Z nogami wyżej więcej ciężaru spada na ręce i górną część klatki piersiowej. To następny krok, gdy zwykłe pompki są już łatwe.',
      steps: [
        'Oprzyj palce stóp na stabilnej ławce, a dłonie postaw na podłodze pod barkami.',
        'Opuszczaj się, aż twarz będzie tuż nad podłogą.',
        'Odepchnij się w górę, z ciałem w jednej linii.',
      ],
      cue: 'Ściągnij żebra w dół, a dolna część pleców się nie zapadnie.',
    },
    bodyweight_incline_push_up: {
      desc: 'Oprzyj dłonie na blacie, schodku albo kanapie i wybierz trudność wysokością. Im niżej, tym ciężej.',
      steps: [
        'Oprzyj dłonie trochę szerzej niż barki na krawędzi, która się nie przesunie.',
        'Cofaj stopy, aż ciało będzie proste.',
        'Zbliż dolną część klatki piersiowej do krawędzi i odepchnij się z powrotem.',
      ],
      cue: 'Sięgaj do krawędzi klatką piersiową, a nie brodą.',
    },
    bodyweight_diamond_push_up: {
      desc: 'Dłonie blisko siebie dają tricepsom najcięższą pracę, jaka jest możliwa na gołej podłodze.',
      steps: [
        'Postaw dłonie pod mostkiem, tak by kciuki prawie się stykały. Jeśli nadgarstki protestują, rozsuń dłonie.',
        'Opuść klatkę piersiową w stronę dłoni, z łokciami skierowanymi do tyłu.',
        'Odpychaj się, aż całkiem wyprostujesz ręce.',
      ],
      cue: 'Prowadź łokcie w stronę stóp, a nie na boki.',
    },
    bodyweight_dip: {
      desc: 'Cała masa ciała na klatce piersiowej i tricepsach. Gdy się pochylasz, mocniej pracuje klatka, a gdy trzymasz się prosto, ręce.',
      steps: [
        'Wejdź do podporu na prostych rękach i odsuń barki od uszu.',
        'Pochyl się lekko do przodu i opuszczaj się, aż ramiona będą poziomo, albo tylko tak nisko, jak wygodnie barkom.',
        'Wypchnij się w górę bez machania nogami.',
      ],
      cue: 'Schodź powoli i nigdy nie odbijaj się na dole.',
    },
    assisted_dip: {
      desc: 'Zanim opanujesz ruch, część masy ciała dźwiga przeciwwaga. Tutaj postęp oznacza mniejszy ciężar na stosie.',
      steps: [
        'Wybierz wielkość pomocy i chwyć uchwyty, zanim uklękniesz na podpórce.',
        'Zegnij łokcie mniej więcej do kąta prostego.',
        'Wypchnij się w górę. Po ostatnim powtórzeniu zejdź z podpórki, gdy jest na samej górze, jedna noga po drugiej.',
      ],
      cue: 'Trzymaj szyję długą, zamiast zapadać się między barkami.',
    },
    weighted_dip: {
      desc: 'Gdy tuzin czystych powtórzeń to już rutyna, pas z talerzem znów zrobi z nich ciężki trening siłowy. Zapisuj tylko dodany ciężar.',
      steps: [
        'Zawieś talerz na krótkim łańcuchu i trzymaj go między udami.',
        'Wejdź do podporu na prostych rękach i poczekaj, aż ciężar przestanie się kołysać.',
        'Opuść się tak głęboko jak bez ciężaru i wypchnij się w górę.',
      ],
      cue: 'Dokładaj ciężar tylko wtedy, gdy nadal schodzisz tak samo głęboko.',
    },
    dumbbell_lateral_raise: {
      desc: 'Ćwiczenie na szerokie barki. Samo wyciskanie daje ich bocznej części za mało pracy, a tu nadrobisz to bardzo małym ciężarem.',
      steps: [
        'Stań z lekkimi hantlami po bokach i minimalnie ugiętymi łokciami.',
        'Unieś ręce na boki i trochę do przodu, do wysokości barków.',
        'Opuszczaj je dwa razy wolniej.',
      ],
      cue: 'Sięgaj do ścian, a nie do sufitu.',
    },
    cable_lateral_raise: {
      desc: 'Linka ciągnie w poprzek ciała, więc mięsień pracuje także na dole ruchu, gdzie hantel prawie nic nie waży.',
      steps: [
        'Stań bokiem do dolnego wyciągu i chwyć uchwyt ręką, która jest od niego dalej.',
        'Unieś rękę w bok do wysokości barku.',
        'Opuszczaj, aż dłoń będzie przed biodrem. Po serii zmień stronę.',
      ],
      cue: 'Trzymaj tułów tak nieruchomo, jak stoi wyciąg obok Ciebie.',
    },
    lever_lateral_raise: {
      desc: 'Poduszki opierają się o ramiona, więc chwyt i kołysanie nie mają znaczenia. Każde powtórzenie jest tak czyste jak pierwsze.',
      steps: [
        'Ustaw siedzisko tak, żeby barki były na wysokości osi obrotu maszyny.',
        'Wypychaj poduszki na boki i w górę, aż ramiona będą poziomo.',
        'Opuść je, ale nie odkładaj ciężaru na stos.',
      ],
      cue: 'Unoś łokciami, a dłonie zostaw luźne.',
    },
    plate_lateral_raise: {
      desc: 'Tam, gdzie jest tylko sztanga, mały talerz zastąpi hantel.',
      steps: [
        'Chwyć talerz za krawędź lub otwór, a drugą rękę oprzyj na biodrze.',
        'Unoś go w bok, aż ręka będzie poziomo.',
        'Opuść go powoli. Dokończ serię i zmień rękę.',
      ],
      cue: 'Zakończ serię, gdy bez pomocy bioder talerz już nie ruszy.',
    },
    dumbbell_front_raise: {
      desc: 'Praca skupiona na przedniej części barków. Najbardziej przydaje się w tygodniach, w których mało wyciskasz.',
      steps: [
        'Trzymaj hantle przed udami, nachwytem albo chwytem neutralnym.',
        'Unieś je przed siebie do wysokości barków, z prawie prostymi rękami.',
        'Opuść je i zatrzymaj się całkowicie przed następnym powtórzeniem.',
      ],
      cue: 'Nie pomagaj hantlom, odchylając się do tyłu.',
    },
    plate_front_raise: {
      desc: 'Obie dłonie trzymają jeden talerz, kciukami w górę. Większości barków taki chwyt odpowiada.',
      steps: [
        'Chwyć talerz jak kierownicę i napnij brzuch.',
        'Unoś go, aż spojrzysz przez otwór.',
        'Powoli opuść go z powrotem do ud.',
      ],
      cue: 'Szyja długa, barki nisko.',
    },
    barbell_upright_row: {
      desc: 'Ćwiczy naraz boczną część barków i górę mięśnia czworobocznego. Jest wygodnie, gdy chwyt jest szeroki, a sztanga nie idzie za wysoko.',
      steps: [
        'Trzymaj sztangę przy udach, z dłońmi co najmniej na szerokość barków.',
        'Prowadź łokcie na boki i w górę, aż sztanga dojdzie do dolnej części klatki piersiowej.',
        'Opuść ją blisko ciała. Jeśli coś kłuje w barku, skróć ruch.',
      ],
      cue: 'Łokcie nigdy nie muszą iść wyżej niż barki.',
    },
    dumbbell_upright_row: {
      desc: 'W drodze w górę dłonie mogą się rozejść, a to łagodniejsze dla nadgarstków niż sztanga.',
      steps: [
        'Zacznij z hantlami przed udami.',
        'Prowadź łokcie na boki i w górę, aż hantle dojdą do wysokości klatki piersiowej.',
        'Opuść je tą samą drogą.',
      ],
      cue: 'Trzymaj łokcie wyżej niż dłonie.',
    },
    bodyweight_y_raise: {
      desc: 'Małym mięśniom, które prowadzą łopatki, gdy sięgasz nad głowę, wystarczy ciężar samych rąk.',
      steps: [
        'Połóż się na brzuchu z rękami nad głową w kształcie litery Y, kciukami w górę.',
        'Unieś ręce nad podłogę. Czoło zostaje na niej.',
        'Przytrzymaj przez dwie sekundy i opuść miękko.',
      ],
      cue: 'Unosząc ręce, zsuwaj łopatki w stronę tylnych kieszeni.',
    },
  },
}
