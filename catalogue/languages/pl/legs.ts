/*
 * Supplies the Polish wording for lower-body training, covering calves, hip hinges, glute work,
 * isolated knee movements, lunges, squats and presses. One typed constant holds everything: the
 * family texts tell neighbouring movements apart in a sentence, and the exercise texts teach each
 * variant through a description, ordered steps and a cue. It has no logic or state, and the import
 * is erased before run time because it brings in a type alone. The family distinctions and the
 * exercise texts should agree, for example that the standing calf raise keeps the knees straight
 * while the seated one bends them.
 */
import type { AreaTexts } from '../language-source'

/**
 * The prefixes lever_ and leverage_ are distinct: lever_leg_press describes a sliding seat and
 * weight stack, leverage_leg_press an angled sled with a lock, so their texts can't be swapped.
 * Where a machine has a lock, step order matters: leverage_hip_thrust lifts, then releases, and
 * locks again before the belt comes off. Steps run from three to six; barbell_squat and
 * barbell_deadlift use six, and the squat's last one covers re-racking and a failed repetition.
 * Counting differs by entry: dumbbell_walking_lunge counts one leg's steps, so ten repetitions are
 * about twenty steps, and dumbbell_reverse_lunge counts each side separately.
 */
export const legs: AreaTexts<'legs'> = {
  families: {
    'calf-raise': 'Wspinanie się na palce z prostymi kolanami.',
    'seated-calf-raise': 'Unoszenie pięt ze zgiętymi kolanami. Ćwiczy głęboki mięsień łydki.',
    deadlift: 'Podnoszenie ciężaru z podłogi do pozycji stojącej.',
    'romanian-deadlift': 'Pochylanie się w biodrach na stojąco, z prawie prostymi kolanami. Ćwiczy tył ud.',
    'hip-thrust': 'Wypychanie bioder w górę z obciążeniem, z górną częścią pleców na podparciu.',
    'glute-bridge': 'Unoszenie bioder w leżeniu na podłodze.',
    'glute-kickback': 'Prowadzenie jednej nogi do tyłu ruchem z biodra.',
    'hip-abduction': 'Rozsuwanie nóg na boki. Ćwiczy zewnętrzną stronę bioder.',
    'leg-extension': 'Prostowanie kolan przeciw oporowi.',
    'leg-curl': 'Zginanie kolan przeciw oporowi.',
    lunge: 'Długi krok, zejście w dół i powrót w górę na jednej nodze.',
    'split-squat': 'Przysiad z jedną stopą przed drugą, bez przestawiania stóp.',
    squat: 'Schodzenie biodrami w dół, między stopy, i wstawanie.',
    'leg-press': 'Odpychanie platformy nogami, z plecami na oparciu.',
  },
  exercises: {
    lever_calf_raise: {
      desc: 'Przy prostych kolanach pracuje duży, widoczny mięsień łydki, a maszyna obciąży go tak mocno, jak tego potrzebuje.',
      steps: [
        'Stań pod poduszkami, z przednią częścią stóp na krawędzi.',
        'Opuść pięty i zostań na dole przez dwie sekundy.',
        'Wespnij się najwyżej, jak potrafisz.',
      ],
      cue: 'Cała rzecz w zatrzymaniu na dole, więc go nie skracaj.',
    },
    dumbbell_calf_raise: {
      desc: 'Jedna ręka trzyma ciężar, a druga się podpiera, więc równowaga nigdy nie kończy serii za wcześnie.',
      steps: [
        'Stań na stopniu z piętami w powietrzu. W jednej ręce trzymaj hantel, a drugą się przytrzymaj.',
        'Opuść pięty poniżej stopnia.',
        'Wypchnij się w górę, na palce.',
      ],
      cue: 'Odpychaj się dużymi palcami stóp.',
    },
    bodyweight_calf_raise: {
      desc: 'Utrzymuje łydki i ścięgna Achillesa w gotowości do chodzenia i biegania. Wystarczy jeden schodek.',
      steps: [
        'Stań na podłodze albo na krawędzi schodka i lekko się czegoś przytrzymaj.',
        'Unieś pięty najwyżej, jak się da.',
        'Opuść je powoli i zatrzymaj się przed następnym powtórzeniem.',
      ],
      cue: 'Unoś się siłą mięśnia, zamiast sprężynować na ścięgnie.',
    },
    leverage_seated_calf_raise: {
      desc: 'Zgięte kolano rozluźnia zewnętrzny mięsień łydki. Cała praca zostaje dla mięśnia płaszczkowatego, który w bieganiu haruje najwięcej.',
      steps: [
        'Ustaw poduszkę ciasno na udach, blisko kolan, unieś pięty i zwolnij blokadę.',
        'Opuść pięty do pełnego rozciągnięcia.',
        'Wypchnij je do samej góry, a po ostatnim powtórzeniu załóż blokadę.',
      ],
      cue: 'Nie pomagaj sobie ciągnięciem za uchwyty.',
    },
    dumbbell_seated_calf_raise: {
      desc: 'Krzesło, gruba książka i dwa hantle to całkiem niezła maszyna na łydki.',
      steps: [
        'Usiądź z przednią częścią stóp na niskim podwyższeniu i postaw na każdym udzie hantel, blisko kolana.',
        'Opuść pięty w stronę podłogi.',
        'Unieś je do końca i przytrzymaj przez sekundę.',
      ],
      cue: 'Trzymaj kostki dokładnie pod kolanami.',
    },
    plate_seated_calf_raise: {
      desc: 'Talerz leży stabilnie na kolanach. Dla łydek to niewiele, więc ćwicz powoli i rób dużo powtórzeń.',
      steps: [
        'Usiądź z przednią częścią stóp na jednym talerzu od sztangi, a drugi trzymaj płasko na kolanach.',
        'Wspinając się na palce, wypchnij kolana w górę.',
        'Opuszczaj pięty, aż dotkną podłogi.',
      ],
      cue: 'I na górze, i na dole policz do dwóch.',
    },
    bodyweight_single_leg_calf_raise: {
      desc: 'Cała masa ciała na jednej łydce to prawdziwy trening siłowy. Dobry cel to dwadzieścia powolnych powtórzeń na stronę.',
      steps: [
        'Stań na jednej stopie na krawędzi stopnia i trzymaj się poręczy.',
        'Opuść piętę, a potem wespnij się najwyżej, jak potrafisz, z prostym kolanem.',
        'Zacznij od słabszej nogi, a drugą zrób tyle samo powtórzeń.',
      ],
      cue: 'Zakończ serię, gdy nie wspinasz się już na pełną wysokość.',
    },
    bodyweight_tibialis_raise: {
      desc: 'Wzmacnia przód goleni, dzięki któremu stopa miękko staje na ziemi przy każdym kroku i każdym zejściu w dół.',
      steps: [
        'Oprzyj się plecami o ścianę, z prostymi nogami i piętami o długość stopy od niej.',
        'Podciągnij palce stóp w stronę goleni.',
        'Opuść je cicho. Jeśli ma być ciężej, odsuń stopy dalej od ściany.',
      ],
      cue: 'Nie pozwól stopom klapnąć o podłogę.',
    },
    barbell_deadlift: {
      desc: 'Największy ciężar, jaki większość ludzi kiedykolwiek podniesie, i lekcja podnoszenia z ziemi, która ćwiczy cały tył ciała.',
      steps: [
        'Użyj talerzy pełnej wielkości albo połóż sztangę na podwyższeniu, żeby leżała równie wysoko.',
        'Stań ze stopami na szerokość bioder i sztangą nad środkiem stóp.',
        'Pochyl się w biodrach, chwyć sztangę tuż na zewnątrz nóg i zbliż do niej golenie.',
        'Wyprostuj plecy, weź wdech i naciągnij sztangę, żeby wybrać luz.',
        'Odepchnij się od podłogi i stań prosto, bez odchylania się do tyłu.',
        'Cofaj biodra, żeby opuścić sztangę, i ustaw się na nowo przed następnym powtórzeniem.',
      ],
      cue: 'Przez całą drogę prowadź sztangę przy samych nogach.',
    },
    barbell_sumo_deadlift: {
      desc: 'Szeroki rozkrok skraca drogę sztangi i pozwala trzymać tułów bardziej pionowo. Część pracy przechodzi z pleców na uda i biodra.',
      steps: [
        'Stań szeroko, z palcami stóp na zewnątrz i pionowymi goleniami przy sztandze.',
        'Chwyć ją między kolanami, wyprostuj plecy, napnij tułów i wsuń biodra blisko sztangi.',
        'Cierpliwie zwiększaj nacisk, aż sztanga oderwie się od podłogi, a potem wstań.',
        'Opuść ją wzdłuż nóg.',
      ],
      cue: 'Rozpychaj podłogę stopami na boki.',
    },
    hex_deadlift: {
      desc: 'Stoisz w środku ciężaru, a nie za nim. Dlatego żadnego innego ciężkiego martwego ciągu nie nauczysz się tak szybko.',
      steps: [
        'Wejdź w środek ramy i chwyć każdy uchwyt dokładnie pośrodku.',
        'Opuść biodra, unieś klatkę piersiową i napnij tułów.',
        'Wstań, mocno naciskając stopami na podłogę, a potem odstaw sztangę tą samą drogą.',
      ],
      cue: 'Ręce wiszą długie i proste jak liny.',
    },
    kettlebell_deadlift: {
      desc: 'Lekki odważnik z wysokim uchwytem między stopami to idealny początek, żeby nauczyć się podnosić ciężar ruchem bioder.',
      steps: [
        'Stań z odważnikiem między kostkami.',
        'Cofaj biodra z prostymi plecami, aż obie dłonie sięgną uchwytu.',
        'Wstań, a potem odstaw odważnik dokładnie w to samo miejsce.',
      ],
      cue: 'Biodra idą najpierw w tył, a dopiero potem w dół.',
    },
    barbell_romanian_deadlift: {
      desc: 'Obciąża tył ud w pełnym rozciągnięciu, a wtedy rośnie on najlepiej. Za pierwszym razem nie przesadzaj, bo bolesność przychodzi po dwóch dniach.',
      steps: [
        'Stań prosto ze sztangą przy udach i lekko ugnij kolana.',
        'Cofaj biodra i z prostymi plecami prowadź sztangę w dół po nogach.',
        'Zawróć tam, gdzie rozciągnięcie zatrzyma biodra, zwykle tuż poniżej kolan.',
        'Wypchnij biodra do przodu i stań prosto.',
      ],
      cue: 'Sięgaj biodrami do ściany za sobą.',
    },
    dumbbell_romanian_deadlift: {
      desc: 'Główne ćwiczenie na tył ud dla każdego, kto trenuje z hantlami. Jest dość lekkie, żeby spokojnie opanować ruch bioder.',
      steps: [
        'Trzymaj hantle przed udami, z lekko ugiętymi kolanami.',
        'Cofaj biodra z prostymi plecami, aż tył nóg będzie napięty.',
        'Napnij pośladki i wróć do pionu.',
      ],
      cue: 'Prowadź hantle po nogach jak pędzle po ścianie.',
    },
    bodyweight_single_leg_romanian_deadlift: {
      desc: 'Na jednej nodze za obciążenie wystarczy górna połowa ciała, a biodra uczą się przy okazji trzymać poziom.',
      steps: [
        'Stań na jednej, lekko ugiętej nodze. Jeśli trzeba, dotknij palcem ściany.',
        'Pochylaj się, a wolną nogę wyciągaj do tyłu, w jednej linii z kręgosłupem.',
        'Wróć do pionu. Po serii zmień nogę.',
      ],
      cue: 'Palce uniesionej stopy cały czas kieruj w podłogę.',
    },
    barbell_good_morning: {
      desc: 'Ukłon ze sztangą na plecach. Przez długą dźwignię nawet mały ciężar jest wyzwaniem dla tyłu ud i kręgosłupa.',
      steps: [
        'Ustaw belki asekuracyjne i mocno przyciągnij sztangę do górnej części pleców.',
        'Napnij tułów, lekko ugnij kolana i cofnij biodra.',
        'Zatrzymaj się, zanim plecy zaczną się zaokrąglać, i wyprostuj się.',
      ],
      cue: 'Gdy biodra przestają się cofać, jesteś wystarczająco nisko.',
    },
    bodyweight_back_extension: {
      desc: 'Buduje wytrzymałą dolną część pleców i silne biodra bez sztangi, która naciska na kręgosłup.',
      steps: [
        'Ustaw podpórkę tuż pod kośćmi biodrowymi i zaczep pięty.',
        'Skrzyżuj ręce na klatce piersiowej i pochyl się w dół.',
        'Unoś się, aż ciało będzie proste, i ani trochę wyżej.',
      ],
      cue: 'W drodze w górę wciskaj biodra w podpórkę.',
    },
    cable_pull_through: {
      desc: 'Linka ciągnie biodra do tyłu, więc prawie sam uczy Cię pochylania w biodrach.',
      steps: [
        'Stań tyłem do dolnego wyciągu, chwyć linę między nogami i odejdź dwa kroki do przodu.',
        'Cofaj biodra i pozwól linie wciągnąć dłonie między nogi.',
        'Wstań, wypychając biodra do przodu.',
      ],
      cue: 'Ręce tylko trzymają linę.',
    },
    barbell_hip_thrust: {
      desc: 'Najciężej jest na górze, czyli tam, gdzie przysiady i martwy ciąg dają pośladkom odpocząć. Dlatego dobrze uzupełnia jedno i drugie.',
      steps: [
        'Usiądź z łopatkami opartymi o ławkę, która się nie przesunie, i wtocz na biodra sztangę owiniętą osłoną.',
        'Ustaw stopy tak, żeby na górze golenie były pionowo.',
        'Unoś biodra, aż tułów będzie poziomo, zatrzymaj się na chwilę i opuść je.',
      ],
      cue: 'Trzymaj brodę blisko klatki piersiowej i kończ ruch pośladkami, a nie plecami.',
    },
    dumbbell_hip_thrust: {
      desc: 'Gotowe w kilka sekund i dobre na dłuższe serie z przytrzymaniem na górze.',
      steps: [
        'Oprzyj górną część pleców o ławkę i trzymaj hantel w poprzek, w zgięciu bioder.',
        'Naciskaj piętami, aż kolana, biodra i barki będą w jednej linii.',
        'Przytrzymaj przez dwie sekundy, zanim opuścisz biodra.',
      ],
      cue: 'Na górze podwiń kość ogonową pod siebie.',
    },
    leverage_hip_thrust: {
      desc: 'Pas i ruchome oparcie pozwalają ćwiczyć z dużym ciężarem bez wtaczania sztangi na biodra.',
      steps: [
        'Zapnij pas ciasno w poprzek bioder i oprzyj mocno stopy.',
        'Unieś biodra, zwolnij blokadę i opuść biodra.',
        'Za każdym razem wypychaj je do poziomu. Załóż blokadę, zanim odepniesz pas.',
      ],
      cue: 'Gdy wypychasz biodra, trzymaj kolana nad stopami.',
    },
    bodyweight_glute_bridge: {
      desc: 'Łagodny sposób, żeby poczuć i wzmocnić pośladki. Dobrze znoszą go prawie każde plecy.',
      steps: [
        'Połóż się na plecach z ugiętymi kolanami i piętami o długość dłoni od pośladków.',
        'Dociśnij dolną część pleców do podłogi i unieś biodra do jednej linii z udami.',
        'Napnij pośladki, a potem powoli opuść biodra.',
      ],
      cue: 'Jeśli tył ud łapie skurcz, przysuń stopy bliżej.',
    },
    bodyweight_single_leg_glute_bridge: {
      desc: 'Podwaja obciążenie bez żadnego sprzętu i od razu pokazuje, czy jedna strona jest słabsza.',
      steps: [
        'Połóż się jak do mostka i przyciągnij jedno kolano w stronę klatki piersiowej.',
        'Naciskając drugą piętą, wypchnij biodra w górę.',
        'Opuść je z kontrolą. Po serii zmień nogę.',
      ],
      cue: 'Trzymaj obie kości biodrowe na tej samej wysokości.',
    },
    cable_glute_kickback: {
      desc: 'Dokłada pracy pośladkom pod koniec treningu nóg, a ud już bardziej nie męczy.',
      steps: [
        'Przypnij linkę dolnego wyciągu do kostki, przytrzymaj się maszyny i pochyl się do przodu.',
        'Prowadź nogę do tyłu, aż będzie w jednej linii z tułowiem.',
        'Pozwól kolanu wrócić do przodu. Po serii przepnij opaskę na drugą nogę.',
      ],
      cue: 'Zatrzymaj nogę, zanim plecy zaczną się wyginać.',
    },
    bodyweight_glute_kickback: {
      desc: 'Dość lekkie na każdy dzień. Uczy poruszać biodrem, gdy kręgosłup pozostaje nieruchomy.',
      steps: [
        'Uklęknij na czworakach z napiętym brzuchem.',
        'Ze zgiętym kolanem wypchnij podeszwę jednej stopy w stronę sufitu.',
        'Zatrzymaj się, gdy udo będzie poziomo, i opuść je. Potem poćwicz drugą stronę.',
      ],
      cue: 'Wyobraź sobie, że na dole pleców stoi pełna szklanka.',
    },
    lever_hip_abduction: {
      desc: 'Ćwiczy górną, zewnętrzną część pośladków, która przy każdym kroku trzyma miednicę poziomo.',
      steps: [
        'Usiądź z poduszkami po zewnętrznej stronie kolan.',
        'Rozsuń nogi tak szeroko, jak się da.',
        'Powoli złącz je z powrotem, ale nie odkładaj ciężaru na stos.',
      ],
      cue: 'Wypychaj kolanami, a nie stopami.',
    },
    bodyweight_side_lying_hip_abduction: {
      desc: 'Stałe ćwiczenie biegaczy, które wzmacnia bok bioder. Jest cięższe, niż wygląda, gdy noga zostaje trochę z tyłu.',
      steps: [
        'Połóż się na boku. Dolną nogę ugnij w kolanie, a górną wyprostuj.',
        'Unoś górną nogę w górę i lekko do tyłu, prowadząc ruch piętą.',
        'Opuść ją powoli. Po serii odwróć się na drugi bok.',
      ],
      cue: 'Nie pozwól miednicy przewrócić się do tyłu.',
    },
    lever_hip_adduction: {
      desc: 'Wewnętrzna strona ud to duża grupa mięśni. Jej siła przydaje się w głębokich przysiadach i przy szybkich zmianach kierunku.',
      steps: [
        'Rozsuń poduszki do lekkiego rozciągnięcia, nie dalej.',
        'Ściskaj kolana, aż poduszki się zetkną.',
        'Pozwól im powoli się rozejść. Zanim wstaniesz, złącz dźwignie maszyny.',
      ],
      cue: 'Zacznij hamować na długo przed najszerszym punktem.',
    },
    lever_leg_extension: {
      desc: 'Trafia w mięsień biegnący środkiem uda. Przysiady prawie go nie ćwiczą, bo przechodzi on też przez biodro.',
      steps: [
        'Ustaw kolana w linii z osią obrotu maszyny, a wałek tuż nad kostkami.',
        'Całkiem wyprostuj nogi i przytrzymaj przez chwilę.',
        'Opuść je tak nisko, jak pozwala maszyna, ale nie odpoczywaj na dole.',
      ],
      cue: 'Ciągnij za uchwyty i dociskaj się do siedziska.',
    },
    bodyweight_kneeling_leg_extension: {
      desc: 'Odchylanie się do tyłu w klęku ćwiczy przód ud bez maszyny. Na początek wystarczy niewielkie odchylenie.',
      steps: [
        'Uklęknij prosto na poduszce i napnij pośladki.',
        'Odchylaj się do tyłu w jednej prostej linii, tylko tak daleko, jak kolana dobrze to znoszą.',
        'Dociśnij golenie do podłogi i wróć do pionu.',
      ],
      cue: 'Zginaj się w kolanach, nigdy w biodrach.',
    },
    bodyweight_supported_sissy_squat: {
      desc: 'Biodra są proste, więc zginają się tylko kolana, a pracuje przód ud. Ręka przejmuje tyle ciężaru, ile potrzebujesz.',
      steps: [
        'Przytrzymaj się słupka albo framugi i stań na przedniej części stóp.',
        'Odchylaj się do tyłu i pozwól kolanom wysunąć się do przodu. Na początku tylko trochę.',
        'Wyprostuj kolana i wróć do stania. Jeśli musisz, pomóż sobie ręką.',
      ],
      cue: 'Od kolan do barków zostań w jednej linii.',
    },
    lever_seated_leg_curl: {
      desc: 'Na siedząco tył ud jest rozciągnięty w biodrach i jednocześnie zgina kolana. Takie połączenie buduje go wyjątkowo dobrze.',
      steps: [
        'Ustaw kolana w linii z osią obrotu maszyny i zablokuj poduszkę na udach.',
        'Przyciągnij pięty pod siedzisko.',
        'Pozwól nogom powoli się wyprostować.',
      ],
      cue: 'Pochyl się trochę do przodu, a tył ud mocniej się rozciągnie.',
    },
    lever_lying_leg_curl: {
      desc: 'W leżeniu na brzuchu napniesz tył ud najmocniej, jak się da, i to w ruchu, który martwy ciąg pomija.',
      steps: [
        'Połóż się z rzepkami tuż za krawędzią ławki i wałkiem nad piętami.',
        'Przyciągnij wałek w stronę pośladków.',
        'Opuszczaj go, aż kolana będą prawie proste.',
      ],
      cue: 'Trzymaj biodra dociśnięte do ławki.',
    },
    bodyweight_sliding_leg_curl: {
      desc: 'Ręcznik na gładkiej podłodze zastępuje maszynę. Dopóki nie potrafisz przyciągnąć stóp z powrotem, ćwicz samo odsuwanie.',
      steps: [
        'Połóż się na plecach z ugiętymi kolanami i piętami na ręczniku, a potem unieś biodra.',
        'Odsuwaj stopy od siebie, aż nogi będą prawie proste.',
        'Przyciągnij pięty z powrotem, jeśli potrafisz, z biodrami w górze.',
      ],
      cue: 'Odsuwaj stopy przez całe trzy sekundy.',
    },
    bodyweight_nordic_curl: {
      desc: 'Bardzo ciężkie ćwiczenie ekscentryczne, którym sprinterzy i piłkarze chronią tył ud. Seria to od trzech do pięciu powtórzeń.',
      steps: [
        'Uklęknij na czymś miękkim. Kostki niech trzyma partner albo coś, co ani drgnie.',
        'Opadaj do przodu najwolniej, jak potrafisz, z wyprostowanymi biodrami.',
        'Zatrzymaj się na rękach i odepchnij z powrotem w górę.',
      ],
      cue: 'Walcz z opadaniem tak długo, jak się da.',
    },
    bodyweight_hamstring_bridge: {
      desc: 'Gdy pięty są daleko, a kolana prawie proste, praca przechodzi z pośladków na tył ud.',
      steps: [
        'Połóż się na plecach z piętami na kanapie lub stabilnym krześle i lekko ugiętymi kolanami.',
        'Wciskaj pięty w dół i unoś biodra, aż ciało będzie proste od barków do kolan.',
        'Opuść się powoli. Gdy dwadzieścia powtórzeń przychodzi łatwo, przejdź na jedną nogę.',
      ],
      cue: 'Ciągnij pięty w dół i do siebie, ale nie ruszaj nimi z miejsca.',
    },
    dumbbell_reverse_lunge: {
      desc: 'Przy kroku w tył pracująca stopa stoi w miejscu. To stabilniejsze i łagodniejsze dla kolana niż krok w przód.',
      steps: [
        'Stań z hantlem w każdej ręce i zrób długi krok w tył.',
        'Opuść tylne kolano tuż nad podłogę.',
        'Wróć w górę siłą przedniej nogi. Licz powtórzenia każdej strony osobno.',
      ],
      cue: 'Większość ciężaru trzymaj na przedniej stopie.',
    },
    bodyweight_lunge: {
      desc: 'Uczy każdą nogę hamować i się odpychać, tak jak musi na schodach, pod górę i w każdym sporcie.',
      steps: [
        'Zrób długi krok w przód i miękko wyląduj na pięcie.',
        'Zginaj oba kolana, aż tylne prawie dotknie podłogi.',
        'Odepchnij się do pozycji stojącej i zrób tyle samo na drugą nogę.',
      ],
      cue: 'Stawiaj stopy jak na dwóch szynach, a nie jak na linie.',
    },
    dumbbell_walking_lunge: {
      desc: 'Długi krok za krokiem, bez odpoczynku. Płuca męczą się tu tak samo jak pośladki.',
      steps: [
        'Znajdź wolny kawałek podłogi i pozwól hantlom zwisać.',
        'Zrób długi krok w przód i opuszczaj się, aż tylne kolano będzie tuż nad podłogą.',
        'Wstając, przejdź prosto do następnego kroku. Licz kroki jednej nogi.',
      ],
      cue: 'Najpierw złap równowagę, a potem schodź w dół.',
    },
    barbell_reverse_lunge: {
      desc: 'Ciężar leży na plecach, więc chwyt nie ogranicza już tego, jak ciężko możesz trenować jedną nogę.',
      steps: [
        'Zdejmij sztangę ze stojaka jak do przysiadu i zostaw sobie miejsce z tyłu.',
        'Zrób krok w tył i opuść kolano z kontrolą.',
        'Wypchnij się z przedniej stopy i stań całkiem prosto przed następnym powtórzeniem. Zrób tyle samo na drugą nogę.',
      ],
      cue: 'Pilnuj, żeby oba końce sztangi były na tej samej wysokości.',
    },
    bodyweight_split_squat: {
      desc: 'Najłatwiejszy początek treningu na jednej nodze, bo nie trzeba robić kroku. Możesz podeprzeć się ręką o ścianę.',
      steps: [
        'Stań w długim wykroku z uniesioną tylną piętą.',
        'Opuść tylne kolano prosto w stronę podłogi.',
        'Wstań, naciskając na przednią stopę. Dokończ serię, zanim zmienisz nogę.',
      ],
      cue: 'Poruszaj się jak winda, a nie jak schody ruchome.',
    },
    dumbbell_bulgarian_split_squat: {
      desc: 'Tylna stopa jest wyżej, więc prawie wszystko robi przednia noga. Nieduże hantle mogą się tu równać z ciężkim przysiadem.',
      steps: [
        'Stań tyłem do ławki, o długi krok od niej, i oprzyj na niej grzbiet jednej stopy.',
        'Opuszczaj się w dół i lekko do tyłu, aż przednie udo będzie poziomo.',
        'Wypchnij się w górę. Weź kilka oddechów, zanim zmienisz nogę.',
      ],
      cue: 'Tylna noga jest tu tylko dla równowagi.',
    },
    dumbbell_step_up: {
      desc: 'Tę siłę poczujesz na każdych schodach i na górskim szlaku. Im wyższa skrzynia, tym więcej pracy dla pośladków.',
      steps: [
        'Z hantlem w każdej ręce postaw całą stopę na stabilnej skrzyni, najwyżej na wysokości kolana.',
        'Pochyl się nad nią i wstań na tej nodze.',
        'Opuść się powoli. Zrób wszystkie powtórzenia, zanim zmienisz nogę.',
      ],
      cue: 'Nie odbijaj się stopą, która stoi na podłodze.',
    },
    bodyweight_side_lunge: {
      desc: 'Dla odmiany nogi pracują w bok. Jedno udo się wzmacnia, a wewnętrzna strona drugiego się rozciąga.',
      steps: [
        'Zrób szeroki krok w bok, z obiema stopami skierowanymi do przodu.',
        'Cofnij biodra i usiądź nad tą stopą. Druga noga zostaje prosta.',
        'Odepchnij się z powrotem na środek i powtórz w drugą stronę.',
      ],
      cue: 'Obie podeszwy leżą płasko na podłodze.',
    },
    barbell_squat: {
      desc: 'Fundament siły nóg. Uda i biodra podnoszą ciężar, a cały tułów trzyma go stabilnie.',
      steps: [
        'Ustaw haki na wysokości klatki piersiowej, a belki asekuracyjne tuż poniżej swojej najniższej pozycji.',
        'Oprzyj sztangę na górnej części pleców, wstań, cofnij się i ustaw stopy mniej więcej na szerokość barków.',
        'Weź wdech, napnij tułów i zginaj jednocześnie biodra i kolana. Kolana prowadź w kierunku palców stóp.',
        'Zejdź tak głęboko, jak potrafisz z piętami na podłodze i napiętymi plecami.',
        'Wypchnij się w górę i zrób wydech pod koniec ruchu.',
        'Podejdź ze sztangą aż do stojaka, zanim opuścisz ją na haki. Jeśli powtórzenie utknie, usiądź i odłóż ją na belki asekuracyjne.',
      ],
      cue: 'Trzymaj sztangę nad środkiem stóp.',
    },
    dumbbell_goblet_squat: {
      desc: 'Ciężar z przodu działa jak przeciwwaga, więc większości osób głęboki przysiad z prostym tułowiem wychodzi za pierwszym razem.',
      steps: [
        'Trzymaj hantel pionowo przy klatce piersiowej, z dłońmi pod jego górnym końcem. Stopy skieruj lekko na zewnątrz.',
        'Schodź w dół, aż łokcie będą między kolanami.',
        'Wstań, naciskając na całe stopy.',
      ],
      cue: 'Hantel cały czas dotyka klatki piersiowej.',
    },
    bodyweight_squat: {
      desc: 'Od tego zaczynają się wszystkie przysiady. Gdy dwadzieścia przychodzi łatwo, schodź wolniej albo zatrzymuj się na dole.',
      steps: [
        'Stań ze stopami mniej więcej na szerokość barków i wyciągnij ręce przed siebie.',
        'Opuść biodra najniżej, jak możesz, nie odrywając pięt od podłogi.',
        'Wstawaj, aż biodra i kolana będą proste.',
      ],
      cue: 'Kolana idą tam, gdzie wskazują palce stóp.',
    },
    smith_squat: {
      desc: 'O prowadzoną sztangę możesz się oprzeć, więc łatwiej trzymać tułów prosto i skupić pracę na udach.',
      steps: [
        'Ustaw ograniczniki, oprzyj sztangę na plecach i postaw stopy trochę przed nią.',
        'Zdejmij ją z haków i schodź, aż uda będą co najmniej poziomo.',
        'Wstań, a po ostatnim powtórzeniu zahacz sztangę z powrotem.',
      ],
      cue: 'Trzymaj biodra pod sztangą.',
    },
    kettlebell_goblet_squat: {
      desc: 'Kettlebell trzymany za boki uchwytu leży pewnie pod brodą, a górna część pleców pracuje razem z nogami.',
      steps: [
        'Unieś odważnik do mostka, trzymając uchwyt z obu stron.',
        'Opuść się między pięty i zatrzymaj na jeden oddech.',
        'Wstań, nie pozwalając klatce piersiowej pochylić się do przodu.',
      ],
      cue: 'Łokcie trzymaj skierowane prosto w dół.',
    },
    barbell_front_squat: {
      desc: 'Sztanga z przodu wymusza prosty tułów, więc uda i górna część pleców robią więcej z mniejszym ciężarem.',
      steps: [
        'Ustaw belki asekuracyjne i oprzyj sztangę z przodu na barkach, z opuszkami palców pod nią albo ze skrzyżowanymi rękami.',
        'Unieś łokcie, cofnij się od stojaka i napnij tułów.',
        'Schodź prosto w dół i pozwól kolanom wysunąć się do przodu.',
        'Wstań, prowadząc ruch klatką piersiową.',
      ],
      cue: 'Łokcie wysoko, zwłaszcza gdy wstajesz.',
    },
    lever_leg_press: {
      desc: 'Od pierwszego dnia możesz mocno trenować nogi, bez nauki równowagi i bez ciężaru na barkach.',
      steps: [
        'Przysuń siedzisko, aż kolana będą zgięte mocniej niż do kąta prostego. Stopy ustaw na szerokość barków.',
        'Wypychaj, aż nogi będą prawie proste.',
        'Wracaj powoli i zatrzymaj się, zanim ciężar osiądzie na stosie.',
      ],
      cue: 'Mocno dociskaj pięty do platformy.',
    },
    leverage_leg_press: {
      desc: 'Na skośny wózek założysz więcej niż w jakimkolwiek innym ćwiczeniu na nogi, ale o wyniku decyduje głębokość.',
      steps: [
        'Ustaw ogranicznik bezpieczeństwa, usiądź głęboko i postaw stopy na środku platformy.',
        'Wypchnij wózek, zwolnij blokadę i opuszczaj go. Zawróć, zanim biodra oderwą się od siedziska.',
        'Wypchnij go w górę, ale nie prostuj kolan gwałtownie do oporu.',
        'Zablokuj wózek, zanim zdejmiesz stopy.',
      ],
      cue: 'Dolna część pleców zostaje na oparciu.',
    },
    leverage_hack_squat: {
      desc: 'Mało które ćwiczenie zgina kolana tak mocno pod tak stabilnym ciężarem. Pusty wózek też jest ciężki, więc najpierw go wypróbuj.',
      steps: [
        'Ustaw barki pod poduszkami, oprzyj plecy płasko o wózek i ustaw ogranicznik.',
        'Wypchnij się w górę, zwolnij blokadę i zjeżdżaj tylko tak nisko, jak możesz bez odrywania pięt.',
        'Wypchnij się z powrotem w górę, a gdy skończysz, załóż blokadę.',
      ],
      cue: 'Pozwól kolanom wyjść przed palce stóp, ale nie odrywaj pięt.',
    },
    bodyweight_wall_sit: {
      desc: 'Buduje wytrzymałość ud bez żadnego ruchu w kolanach.',
      steps: [
        'Oprzyj się plecami o ścianę i wysuń stopy do przodu, na podłodze, która się nie ślizga.',
        'Zsuwaj się, aż uda będą poziomo, albo zatrzymaj się wyżej, jeśli to już wystarczy.',
        'Trzymaj pozycję i równo oddychaj, a potem wsuń się z powrotem w górę.',
      ],
      cue: 'Nie opieraj dłoni na udach.',
    },
  },
}
