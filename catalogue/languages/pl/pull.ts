/*
 * Supplies the Polish wording for the pulling part of the exercise catalogue as one constant
 * object with no logic of its own. Movement families get a one-sentence description each, while
 * exercises get a description, an ordered list of instructions and a single form cue. The two
 * groups are keyed separately, and nothing in the data links an exercise to its family, so that
 * relation can't be read from here. The import is type-only and disappears when compiled, which
 * leaves plain data at run time.
 */
import type { AreaTexts } from '../language-source'

/**
 * The annotation checks this literal against the 'pull' area, so a misspelled key or field is
 * caught at compile time rather than showing up as lost text. Keys are identifiers and stay
 * untranslated; hyphenated ones need quotes. Order within steps carries meaning, because later
 * sentences lean on earlier ones. In band_assisted_pull_up, step 1 names "taśmę" and step 2 says
 * only "na nią", so swapping the noun for a masculine one means changing that pronoun too, and
 * "cieńszą" in desc. In bodyweight_neck_hold, step 2 starts at the forehead and step 3 adds three
 * more positions, making four per round.
 */
export const pull: AreaTexts<'pull'> = {
  families: {
    'pull-up': 'Podciąganie ciała do drążka nachwytem, czyli wnętrzem dłoni od siebie.',
    'lat-pulldown': 'Ściąganie drążka lub uchwytów znad głowy do klatki piersiowej.',
    pullover: 'Przenoszenie ciężaru na leżąco, zza głowy nad klatkę piersiową.',
    'reverse-fly': 'Rozkładanie rąk na boki i do tyłu. Ćwiczy tylną część barków.',
    'bent-over-row': 'Przyciąganie ciężaru do ciała z pochylonym tułowiem i cofniętymi biodrami.',
    'seated-row': 'Przyciąganie uchwytów do ciała na siedząco, z prostym tułowiem.',
    'chest-supported-row': 'Wiosłowanie z klatką piersiową opartą o podpórkę.',
    shrug: 'Unoszenie barków w stronę uszu z obciążeniem.',
  },
  exercises: {
    bodyweight_inverted_row: {
      desc: 'Pompka odwrócona do góry nogami i dobry krok w drodze do podciągania na drążku. Im wyżej sztanga, tym łatwiej.',
      steps: [
        'Zawieś sztangę na wysokości bioder, tak żeby ciągnięcie dociskało ją do haków.',
        'Zawiśnij pod nią z piętami na podłodze i prostym ciałem.',
        'Przyciągnij klatkę piersiową do sztangi i opuść się do wyprostu rąk.',
      ],
      cue: 'Trzymaj biodra w górze, jak w planku.',
    },
    bodyweight_table_row: {
      desc: 'Wystarczy solidny stół, żeby porządnie wytrenować plecy w domu.',
      steps: [
        'Sprawdź, czy stół utrzyma Twój ciężar i się nie przechyli. Nigdy nie używaj szklanego, składanego ani takiego na jednej nodze.',
        'Połóż się na plecach, z nogami pod stołem i klatką piersiową pod brzegiem blatu, i chwyć ten brzeg na szerokość barków.',
        'Unieś biodra i przyciągnij klatkę piersiową do blatu.',
        'Opuść się powoli. Jeśli jest za ciężko, ugnij kolana.',
      ],
      cue: 'Ciągnij płynnie, żeby stół ani drgnął.',
    },
    bodyweight_doorway_row: {
      desc: 'Najłagodniejsze wiosłowanie. Cały czas stoisz na nogach, a obciążenie zależy od tego, jak mocno się odchylisz.',
      steps: [
        'Zrób miejsce za sobą. Sprawdź, czy framuga trzyma się mocno i czy suche palce mają na niej pewny chwyt.',
        'Stań blisko niej, w butach albo boso, i chwyć ją obiema rękami na wysokości klatki piersiowej.',
        'Odchylaj się do tyłu w jednej prostej linii, aż wyprostujesz ręce.',
        'Przyciągnij klatkę piersiową do framugi, zatrzymaj się na chwilę i znów się odchyl.',
      ],
      cue: 'Każde przyciągnięcie zacznij od cofnięcia barków.',
    },
    bodyweight_pull_up: {
      desc: 'Miara siły w stosunku do masy ciała i jedno z najlepszych ćwiczeń na szerokie plecy.',
      steps: [
        'Zawiśnij nachwytem, z dłońmi trochę szerzej niż barki.',
        'Ściągnij barki w dół, a potem podciągaj się, aż broda będzie nad drążkiem.',
        'Opuść się do pełnego wyprostu rąk, bez kopania nogami.',
      ],
      cue: 'Ciągnij łokcie w dół, w stronę żeber.',
    },
    assisted_pull_up: {
      desc: 'Ćwiczysz prawdziwe podciąganie z ciężarem, któremu podołasz, i z tygodnia na tydzień zmniejszasz pomoc.',
      steps: [
        'Ustaw wielkość pomocy, chwyć drążek i uklęknij na podpórce, jedno kolano po drugim.',
        'Opuść się do wyprostu rąk, a potem podciągnij brodę nad dłonie.',
        'Skończ na górze i zejdź ostrożnie, bo podpórka sama unosi się w górę.',
      ],
      cue: 'Ciągnij plecami, zamiast odpychać się kolanami.',
    },
    band_assisted_pull_up: {
      desc: 'Taśma najwięcej pomaga na dole, a górę zostawia Tobie. Gdy uda Ci się dziesięć powtórzeń, weź cieńszą.',
      steps: [
        'Zaczep nieuszkodzoną taśmę na drążku, stań na skrzyni i włóż stopę w pętlę.',
        'Załóż na nią drugą stopę i zawiśnij bez kołysania.',
        'Podciągnij brodę nad drążek i powoli się opuść.',
        'Stań z powrotem na skrzyni, zanim wyjmiesz stopę z pętli.',
      ],
      cue: 'Zatrzymaj się na dole, żeby taśma nie wybiła Cię w górę.',
    },
    weighted_pull_up: {
      desc: 'Z talerzami na pasie zostajesz przy małej liczbie powtórzeń, a tak buduje się siłę. Zapisuj talerze, nie siebie.',
      steps: [
        'Zapnij pas i sięgnij do drążka ze skrzyni, zamiast skakać.',
        'Przytrzymaj talerz między nogami, żeby się nie kołysał, i podciągnij brodę nad drążek.',
        'Opuść się z kontrolą, a gdy skończysz, zejdź na skrzynię.',
      ],
      cue: 'Z ciężarem na pasie nigdy nie spadaj na sam dół.',
    },
    bodyweight_chin_up: {
      desc: 'Gdy wnętrze dłoni jest zwrócone do Ciebie, biceps pomaga pełną siłą. Tak większości osób udaje się pierwsze powtórzenie.',
      steps: [
        'Chwyć drążek podchwytem na szerokość barków i zawiśnij ze złączonymi nogami.',
        'Podciągaj obojczyki w stronę drążka.',
        'W drodze w dół całkiem wyprostuj ręce.',
      ],
      cue: 'Prowadź ruch klatką piersiową, zamiast wyciągać szyję.',
    },
    bodyweight_scapular_pull: {
      desc: 'Same pierwsze centymetry podciągania. Łopatki uczą się, że to one zaczynają ruch.',
      steps: [
        'Zawiśnij na drążku i pozwól barkom unieść się do uszu.',
        'Z prostymi rękami ściągnij barki w dół, tak że ciało trochę się uniesie.',
        'Przytrzymaj przez sekundę i powoli wróć do zwisu.',
      ],
      cue: 'Łokcie zostają zablokowane, wydłuża się tylko szyja.',
    },
    cable_lat_pulldown: {
      desc: 'Ćwiczy te same mięśnie co podciąganie, ale z dowolnym ciężarem. Służy tak samo dobrze w pierwszym tygodniu i w dziesiątym roku.',
      steps: [
        'Chwyć drążek szerzej niż barki i zablokuj uda pod poduszkami.',
        'Odchyl się lekko do tyłu i ściągnij drążek przed sobą do górnej części klatki piersiowej.',
        'Pozwól mu wracać w górę, aż ręce i barki całkiem się rozciągną.',
      ],
      cue: 'Wyjdź drążkowi na spotkanie klatką piersiową.',
    },
    cable_close_grip_lat_pulldown: {
      desc: 'Wąski, neutralny chwyt mocniej rozciąga najszersze mięśnie grzbietu i oszczędza nadgarstki oraz łokcie.',
      steps: [
        'Przypnij uchwyt V i usiądź z rękami wyciągniętymi nad głowę.',
        'Ściągnij go do mostka, prowadząc łokcie blisko przed tułowiem.',
        'Powoli odprowadź go do samej góry.',
      ],
      cue: 'Zatrzymaj się tam, gdzie łokcie przestają iść w dół.',
    },
    lever_lat_pulldown: {
      desc: 'Uchwyty poruszają się po stałym łuku wokół głowy, więc możesz myśleć tylko o ciągnięciu.',
      steps: [
        'Ustaw siedzisko tak, żeby przy prostych rękach ciężar był już uniesiony.',
        'Ściągnij uchwyty w dół, obok barków.',
        'W drodze w górę stawiaj im opór.',
      ],
      cue: 'Najpierw barki w dół, dopiero potem zginaj ręce.',
    },
    bodyweight_floor_pulldown: {
      desc: 'Podciąganie położone na płasko. Przesuwasz ciało po gładkiej podłodze, a najszersze mięśnie grzbietu pracują bez drążka.',
      steps: [
        'Połóż się brzuchem na ręczniku na gładkiej podłodze. Wyciągnij ręce nad głowę i dociśnij dłonie do podłogi.',
        'Przyciągnij łokcie do żeber, tak żeby ciało przesunęło się do przodu.',
        'Odpychaj się z powrotem, aż wyprostujesz ręce.',
      ],
      cue: 'Nogi tylko suną za Tobą i w niczym nie pomagają.',
    },
    dumbbell_pullover: {
      desc: 'Jednym hantlem ćwiczysz najszersze mięśnie grzbietu od pozycji nad głową. Podłoga wyznacza bezpieczną głębokość, a ławka pozwoli na więcej, gdy się oswoisz.',
      steps: [
        'Połóż się na plecach i trzymaj nad klatką piersiową dobrze skręcony hantel, podpierając dłońmi jeden jego koniec.',
        'Z lekko ugiętymi łokciami opuszczaj go za głowę, aż poczujesz rozciąganie po bokach tułowia.',
        'Przyciągnij go z powrotem nad klatkę piersiową.',
      ],
      cue: 'Gdy ręce idą za głowę, nie wypychaj dolnych żeber w górę.',
    },
    plate_pullover: {
      desc: 'Ćwiczenie na najszersze mięśnie grzbietu dla siłowni z samą sztangą. Nie musisz umieć się podciągać.',
      steps: [
        'Połóż się wzdłuż ławki, z głową blisko jej końca, i trzymaj talerz nad klatką piersiową, mocno za dwie krawędzie.',
        'Prowadź go łukiem za głowę, aż ręce będą przy uszach.',
        'Przenieś go z powrotem, ciągnąc siłą mięśni pod pachami.',
      ],
      cue: 'Nie pozwól łokciom uciekać na boki.',
    },
    cable_straight_arm_pulldown: {
      desc: 'Biceps nie bierze tu udziału. To pomaga, jeśli przy innych ćwiczeniach na plecy czujesz głównie ręce.',
      steps: [
        'Chwyć drążek na górnym wyciągu, zrób krok do tyłu i pochyl się w biodrach.',
        'Ściągnij go łukiem do ud. Łokcie zostają nieruchome.',
        'Pozwól mu wracać w górę, aż ręce będą w jednej linii z plecami.',
      ],
      cue: 'Zatocz drążkiem największy łuk, jaki potrafisz.',
    },
    dumbbell_reverse_fly: {
      desc: 'Równoważy tydzień wyciskania, bo ćwiczy tę część barków, której nigdy nie widzisz w lustrze.',
      steps: [
        'Ugnij lekko kolana i pochyl się w biodrach, aż proste plecy będą prawie poziomo. Ręce zwisają.',
        'Unoś hantle na boki, aż będą na wysokości barków.',
        'Opuść je, nie podnosząc tułowia.',
      ],
      cue: 'Zataczaj szeroki łuk, a jeśli robi się z tego wiosłowanie, weź lżejsze hantle.',
    },
    lever_reverse_fly: {
      desc: 'Na maszynie do rozpiętek siedzisz odwrotnie niż zwykle. Tył barków dostaje równy opór, a dolna część pleców odpoczywa.',
      steps: [
        'Usiądź przodem do oparcia i ustaw uchwyty przed sobą, na wysokości barków.',
        'Rozkładaj ręce, aż będą w jednej linii z tułowiem.',
        'Wracaj powoli i zatrzymaj się, zanim ciężar osiądzie na stosie.',
      ],
      cue: 'Nie odrywaj klatki piersiowej od oparcia i odpychaj uchwyty od siebie.',
    },
    plate_reverse_fly: {
      desc: 'Jedna ręka pracuje z lekkim talerzem, a druga, oparta, odciąża plecy.',
      steps: [
        'Pochyl się i oprzyj jedną dłoń na kolanie albo na ławce.',
        'Unieś talerz w bok prawie prostą ręką.',
        'Opuść go pod klatkę piersiową. Po serii zmień rękę.',
      ],
      cue: 'Oba barki przez cały czas są zwrócone do podłogi.',
    },
    cable_face_pull: {
      desc: 'Wysokie przyciąganie zakończone obrotem rąk na zewnątrz. Naraz pracują tył barków, stożek rotatorów i środek pleców.',
      steps: [
        'Zamocuj linę na wysokości oczu i cofaj się, aż wyprostujesz ręce.',
        'Przyciągnij linę do twarzy i rozchyl jej końce na boki, za uszy.',
        'Zatrzymaj się z kostkami dłoni skierowanymi w górę, a potem znów wyciągnij ręce przed siebie.',
      ],
      cue: 'Dłonie mają dotrzeć na miejsce przed łokciami.',
    },
    band_pull_apart: {
      desc: 'Lekka, szybka praca dla tyłu barków, dobra na rozgrzewkę albo między seriami wyciskania.',
      steps: [
        'Trzymaj taśmę przed sobą na wysokości klatki piersiowej, z prostymi rękami.',
        'Rozciągaj ją na boki, aż dotknie mostka.',
        'W drodze powrotnej stawiaj jej opór.',
      ],
      cue: 'Rozkładaj ręce, nie wypychając żeber do przodu.',
    },
    dumbbell_external_rotation: {
      desc: 'Wzmacnia małe mięśnie, które trzymają staw barkowy na miejscu. Prawie każdemu wystarczy od jednego do czterech kilogramów.',
      steps: [
        'Połóż się na boku. Łokieć górnej ręki zegnij do kąta prostego i oprzyj o żebra.',
        'Obracaj przedramię w stronę sufitu tak daleko, jak idzie swobodnie.',
        'Powoli opuść je do brzucha. Po serii przewróć się na drugi bok.',
      ],
      cue: 'Wyobraź sobie, że między łokciem a żebrami trzymasz ręcznik.',
    },
    barbell_bent_over_row: {
      desc: 'Buduje grubość całych pleców, a biodra i kręgosłup pracują, żeby utrzymać pozycję.',
      steps: [
        'Stań prosto ze sztangą trzymaną nachwytem, a potem cofaj biodra, aż sztanga zawiśnie na wysokości kolan.',
        'Napnij tułów i z prostymi plecami przyciągnij sztangę do dolnych żeber.',
        'Opuść ją do wyprostu rąk, nie zmieniając pochylenia pleców.',
      ],
      cue: 'To sztanga idzie do Ciebie, a nie klatka piersiowa do sztangi.',
    },
    dumbbell_bent_over_row: {
      desc: 'Sztanga nie zatrzymuje się na brzuchu, więc łokcie idą dalej do tyłu. Obie strony kończysz w jednej serii.',
      steps: [
        'Ugnij lekko kolana i pochyl się z prostymi plecami. Dłonie trzymaj zwrócone do siebie nawzajem.',
        'Przyciągnij oba hantle do boków, na wysokość pasa.',
        'Opuszczaj je, aż łopatki się rozsuną.',
      ],
      cue: 'Patrz na podłogę krok przed sobą, żeby szyja była w jednej linii z plecami.',
    },
    barbell_pendlay_bent_over_row: {
      desc: 'Każde powtórzenie zaczyna się od pełnego zatrzymania. Liczy się mocne pociągnięcie, a między powtórzeniami możesz na nowo ustawić plecy.',
      steps: [
        'Pochyl się nad sztangą, aż proste plecy będą prawie poziomo. Jeśli to za nisko, połóż sztangę na podwyższeniu.',
        'Szybko przyciągnij ją do dołu klatki piersiowej.',
        'Odłóż ją na podłogę i na nowo napnij tułów.',
      ],
      cue: 'Gdy sztanga odrywa się od podłogi, biodra zostają na tej samej wysokości.',
    },
    dumbbell_one_arm_row: {
      desc: 'Jedna ręka Cię podpiera. Najszerszy mięsień grzbietu może pracować ciężko i w długim ruchu, a dolna część pleców ma niewiele do roboty.',
      steps: [
        'Oprzyj jedną dłoń na ławce albo solidnym krześle i cofaj stopy, aż plecy będą wydłużone i proste.',
        'Pozwól hantlowi zwisać, a potem przyciągnij go w stronę biodra.',
        'Opuść go do pełnego rozciągnięcia. Po serii zmień stronę.',
      ],
      cue: 'Ciągnij łokieć do tylnej kieszeni, nie skręcając tułowia.',
    },
    cable_seated_row: {
      desc: 'Opór jest równy od rozciągnięcia aż po ściągnięcie łopatek. Tu najłatwiej poczuć, jak pracują plecy.',
      steps: [
        'Chwyć uchwyt i odsuwaj się do tyłu, aż będziesz siedzieć prosto z lekko ugiętymi kolanami.',
        'Przyciągnij go do pępka i ściągnij łopatki do siebie.',
        'Wyprostuj ręce i pozwól barkom pójść do przodu.',
      ],
      cue: 'Dużo ruchu w łopatkach, mało w tułowiu.',
    },
    lever_seated_row: {
      desc: 'Podpórka pod klatką piersiową trzyma Cię w miejscu, więc możesz wiosłować ciężko nawet ze zmęczoną dolną częścią pleców.',
      steps: [
        'Ustaw podpórkę tak, żeby dłonie ledwo dosięgały uchwytów.',
        'Ciągnij, aż łokcie miną żebra.',
        'Powoli wróć do wyprostu rąk.',
      ],
      cue: 'Ani na chwilę nie odrywaj klatki piersiowej od podpórki.',
    },
    band_seated_row: {
      desc: 'Wiosłowanie, które mieści się w walizce. Taśma najmocniej ciągnie pod koniec ruchu, więc warto się tam zatrzymać.',
      steps: [
        'Usiądź na podłodze i pewnie zaczep taśmę pod łukami obu stóp.',
        'Przyciągnij dłonie do pasa i przytrzymaj przez sekundę.',
        'Wracaj powoli. Jeśli ma być ciężej, chwyć taśmę bliżej stóp.',
      ],
      cue: 'Odchyl palce stóp lekko od siebie, żeby taśma nie ześlizgnęła się w stronę twarzy.',
    },
    dumbbell_chest_supported_row: {
      desc: 'Na skośnej ławce nie da się szarpać, więc całą pracę musi wykonać środek pleców.',
      steps: [
        'Połóż się na brzuchu na ławce ustawionej pod kątem około 30 stopni, z głową za jej górną krawędzią.',
        'Przyciągnij hantle w górę po bokach ławki, z łokciami skosem na zewnątrz.',
        'Opuszczaj je, aż ręce będą zwisać prosto.',
      ],
      cue: 'Ściągnij łopatki do siebie, zanim opuścisz hantle.',
    },
    leverage_chest_supported_row: {
      desc: 'Maszyna stworzona do ciężkiego treningu pleców. Każda ręka ma własną dźwignię, a talerzy zmieści się więcej, niż większość z nas potrzebuje.',
      steps: [
        'Załóż talerze po obu stronach i ustaw siedzisko tak, żeby podpórka trafiała w mostek.',
        'Ciągnij łokcie do tyłu tak daleko, jak się da.',
        'Pozwól dźwigniom rozciągnąć plecy, ale nie uderzaj o ograniczniki.',
      ],
      cue: 'Dłonie to tylko haki, ciągniesz łokciami.',
    },
    landmine_t_bar_row: {
      desc: 'Sztanga jest zamocowana jednym końcem i trzyma ciężar między stopami, stabilniej niż wolna. Małe talerze wydłużają ruch.',
      steps: [
        'Stań nad sztangą w rozkroku i chwyć ją, albo uchwyt pod nią, tuż za talerzami.',
        'Podnieś ją siłą nóg i zatrzymaj się w pochyleniu około 45 stopni, z prostymi plecami.',
        'Przyciągnij talerze do klatki piersiowej i opuść je do wyprostu rąk.',
      ],
      cue: 'Gdy seria robi się ciężka, zostań w pochyleniu.',
    },
    dumbbell_shrug: {
      desc: 'Krótki i prosty ruch na mięśnie między szyją a barkami, z ciężarem wiszącym naturalnie po bokach.',
      steps: [
        'Stań prosto z hantlem w każdej ręce.',
        'Unieś barki najwyżej, jak się da, i przytrzymaj przez sekundę.',
        'Opuszczaj je, aż poczujesz rozciąganie.',
      ],
      cue: 'Prosto w górę i prosto w dół, bez kręcenia barkami.',
    },
    barbell_shrug: {
      desc: 'Do szrugsów szybko zaczyna brakować cięższych hantli, a sztanga takiej granicy nie ma. Jeśli pierwszy puszcza chwyt, możesz użyć pasków.',
      steps: [
        'Podnieś sztangę z prostymi plecami i trzymaj ją tuż na zewnątrz ud.',
        'Z prostymi rękami unieś barki w górę i lekko do tyłu.',
        'Opuść barki do samego dołu.',
      ],
      cue: 'Nie ruszaj głową i nie pomagaj sobie kolanami.',
    },
    bodyweight_reverse_snow_angel: {
      desc: 'Powolny łuk, przy którym mięśnie między łopatkami pracują bez przerwy. Dobrze robi po dniu przy biurku.',
      steps: [
        'Połóż się na brzuchu z rękami przy biodrach i unieś je tuż nad podłogę.',
        'Prowadź ręce szerokim łukiem przez boki, aż dłonie prawie spotkają się nad głową.',
        'Wróć tym samym łukiem, nie dotykając podłogi.',
      ],
      cue: 'Dłonie cały czas wiszą nad podłogą, a wzrok zostaje na niej.',
    },
    bodyweight_neck_hold: {
      desc: 'Jedna prowadzona runda wzmacnia szyję z każdej strony bez żadnego ruchu. Opór daje Twoja własna dłoń.',
      steps: [
        'Usiądź prosto, z brodą poziomo, i cały czas oddychaj.',
        'Oprzyj dłoń na czole i stopniowo zwiększaj lekki nacisk. Głowa się nie rusza.',
        'Po każdym sygnale przejdź dalej: tył głowy, lewa strona, a potem prawa.',
        'Przerwij od razu, jeśli poczujesz ból, mrowienie lub zawroty głowy.',
      ],
      cue: 'Zwiększaj i zmniejszaj nacisk łagodnie, połowa siły wystarczy.',
    },
    bodyweight_neck_curl: {
      desc: 'Dla niewytrenowanej szyi sama głowa to prawdziwe obciążenie, więc dodawaj powtórzenia stopniowo, przez kilka tygodni.',
      steps: [
        'Połóż się na plecach z ugiętymi kolanami i przyciągnij brodę do szyi.',
        'Powoli zwijaj głowę w górę, odrywając ją od podłogi. Barki zostają na dole.',
        'Odłóż ją miękko i przerwij, jeśli cokolwiek boli.',
      ],
      cue: 'Zanim uniesiesz głowę, zrób podwójny podbródek.',
    },
  },
}
