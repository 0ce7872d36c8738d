/*
 * Supplies the Polish wording for conditioning and explosive work such as carries, cardio
 * machines, swings, throws and jumps. It is plain data with no functions or state: one constant
 * pairs short texts for movement families with a description, an ordered list of steps and one
 * closing cue for each exercise. The import is type-only, so loading this module runs nothing from
 * language-source, and that type serves just to check the object's shape. No entry records which
 * family an exercise belongs to, so that link can't be read or changed from here.
 */
import type { AreaTexts } from '../language-source'

/**
 * Keys are identifiers and stay in English; just the strings are translated. Steps carry no
 * numbers of their own, so array position is the sole order: three entries usually, four for
 * kettlebell_swing, five for barbell_power_clean. Reordering changes the instruction, as with
 * lever_treadmill, where the belt must stop before stepping off. Some texts depend on each other:
 * the swing family and step two of kettlebell_swing both put the top at chest height, so edit them
 * together. The carry, power clean and swing texts assume the reader knows the deadlift. Cadence
 * is in digits (80–90), while minutes and repetitions are spelled out.
 */
export const athletic: AreaTexts<'athletic'> = {
  families: {
    carry: 'Chodzenie z dużym ciężarem w rękach.',
    cycling: 'Pedałowanie, na zewnątrz albo pod dachem.',
    swing: 'Wymachy kettlebellem do wysokości klatki piersiowej, napędzane mocnym wyprostem bioder.',
  },
  exercises: {
    dumbbell_farmers_carry: {
      desc: 'Podnieś coś ciężkiego i idź. Chwyt, barki i postawa wzmocnią się tak, że poczujesz to przy noszeniu zakupów.',
      steps: [
        'Podnieś hantle jak w martwym ciągu, po jednym w każdej ręce.',
        'Idź krótkimi, szybkimi krokami i zawracaj szerokim łukiem.',
        'Ugnij kolana i odstaw hantle, zanim puści chwyt.',
      ],
      cue: 'Trzymaj się prosto, jak z książką na głowie.',
    },
    kettlebell_suitcase_carry: {
      desc: 'Ciężar wisi tylko z jednej strony, więc przy każdym kroku przeciwny bok tułowia musi trzymać Cię prosto.',
      steps: [
        'Z prostymi plecami podnieś kettlebell, który stoi obok jednej stopy.',
        'Idź powoli i nie opieraj go o udo.',
        'Zmień rękę i przejdź ten sam dystans z powrotem.',
      ],
      cue: 'Nikt nie powinien poznać po Tobie, w której ręce niesiesz ciężar.',
    },
    weighted_sled_push: {
      desc: 'Ciężka praca nóg bez powolnego opuszczania ciężaru. Dziś brakuje tchu, ale jutro mięśnie rzadko są obolałe.',
      steps: [
        'Sprawdź, czy tor jest wolny, i chwyć słupki sanek.',
        'Pochylaj się do przodu, aż ciało będzie proste od głowy do tylnej pięty.',
        'Pchaj sanki równymi, mocnymi krokami.',
      ],
      cue: 'Odpychaj podłogę za siebie.',
    },
    bodyweight_running: {
      desc: 'Najłatwiej dostępny trening wytrzymałości. Serce i płuca przystosowują się szybciej niż ścięgna, więc wydłużaj dystans stopniowo.',
      steps: [
        'Zacznij od pięciu minut szybkiego marszu albo lekkiego truchtu.',
        'Na większości treningów biegnij w tempie, w którym możesz rozmawiać.',
        'Ostatnie kilka minut przejdź marszem.',
      ],
      cue: 'Rób lekkie, szybkie kroki i stawiaj stopy pod sobą.',
    },
    lever_treadmill: {
      desc: 'Dokładna prędkość i nachylenie przy każdej pogodzie, więc interwały łatwo powtórzyć i porównać.',
      steps: [
        'Przypnij do ubrania klips bezpieczeństwa i zacznij w tempie marszu.',
        'Zwiększaj prędkość albo nachylenie małymi krokami.',
        'Zwolnij do marszu i zatrzymaj bieżnię, zanim zejdziesz.',
      ],
      cue: 'Patrz przed siebie i nie trzymaj się poręczy.',
    },
    bodyweight_walking: {
      desc: 'Służy zdrowiu i prawie nie wymaga regeneracji, więc pasuje na dni między treningami.',
      steps: [
        'Rusz spokojnym tempem, w wygodnych butach.',
        'Przyspieszaj, aż zrobi Ci się ciepło i zaczniesz oddychać trochę głębiej.',
        'Gdy po płaskim jest za łatwo, poszukaj wzniesień.',
      ],
      cue: 'Pozwól rękom swobodnie się kołysać.',
    },
    lever_indoor_cycling: {
      desc: 'Bez wstrząsów i z wysiłkiem, który łatwo dobrać: na rozgrzewkę, długą spokojną jazdę albo ciężkie interwały.',
      steps: [
        'Ustaw siodełko tak, żeby w najniższym położeniu pedału kolano było lekko ugięte.',
        'Przez kilka minut pedałuj lekko, a potem zwiększ opór.',
        'Trzymaj około 80–90 obrotów na minutę, a na koniec pokręć lekko.',
      ],
      cue: 'Jeśli biodra podskakują, zwiększ opór.',
    },
    lever_outdoor_cycling: {
      desc: 'Godziny pracy nad wytrzymałością, których stawy prawie nie zauważą. Droga do pracy też się liczy.',
      steps: [
        'Sprawdź hamulce i opony i załóż kask.',
        'Pierwsze dziesięć minut jedź na lekkim przełożeniu.',
        'Przed podjazdem zmień bieg na lżejszy, żeby nogi kręciły dalej.',
      ],
      cue: 'Łokcie miękkie, barki daleko od uszu.',
    },
    lever_rowing: {
      desc: 'Wytrzymałość nóg i pleców naraz. Wbrew pozorom większość siły każdego pociągnięcia pochodzi z nóg.',
      steps: [
        'Przypnij stopy i z prostymi rękami podjedź do przodu, aż golenie będą pionowo.',
        'Odepchnij się nogami, odchyl się trochę do tyłu, a potem przyciągnij uchwyt do dolnych żeber.',
        'Wracaj w odwrotnej kolejności: ręce, tułów, kolana.',
      ],
      cue: 'Wracaj do przodu dwa razy dłużej, niż się odpychasz.',
    },
    lever_double_poling: {
      desc: 'Odpychanie się kijkami jak na biegówkach, tylko pod dachem. Ćwiczysz serce, a zmęczone nogi mają lżej.',
      steps: [
        'Stań prosto, z uchwytami tuż nad głową i zgiętymi łokciami.',
        'Zegnij się w biodrach i naciśnij na uchwyty ciężarem ciała.',
        'Zakończ ruch z dłońmi za udami i wyprostuj się z powrotem.',
      ],
      cue: 'Zaczynaj ruch brzuchem, a nie rękami.',
    },
    lever_elliptical: {
      desc: 'Wysiłek prawie jak przy bieganiu, ale stopy nigdy nie uderzają o ziemię. Obolałe kolana i golenie to docenią.',
      steps: [
        'Przy wchodzeniu trzymaj się nieruchomych uchwytów.',
        'Złap płynny krok, a potem pchaj i ciągnij ruchome uchwyty.',
        'Zanim zejdziesz, poczekaj, aż pedały całkiem się zatrzymają.',
      ],
      cue: 'Ustaw taki opór, żeby maszyna szła za Tobą, a nie Ty za nią.',
    },
    lever_stair_climb: {
      desc: 'Schody bez końca dają wysokie tętno w tempie marszu i dobrze przygotowują do wypraw w góry.',
      steps: [
        'Zacznij powoli i zapamiętaj, gdzie jest przycisk zatrzymania.',
        'Na każdym stopniu stawiaj większą część stopy.',
        'W ostatniej minucie zmniejsz prędkość. Zatrzymaj schody, zanim zejdziesz.',
      ],
      cue: 'Dotykaj poręczy dla równowagi, ale się na nich nie wieszaj.',
    },
    barbell_power_clean: {
      desc: 'Mało co buduje moc tak jak wybicie sztangi z podłogi na barki. Ucz się z małym ciężarem, najlepiej z trenerem, i rób krótkie serie.',
      steps: [
        'Ustaw się jak do martwego ciągu, z gumowymi talerzami i wolną przestrzenią wokół siebie.',
        'Płynnie podnieś sztangę powyżej kolan, z barkami nad nią.',
        'Dynamicznie wyprostuj biodra, kolana i kostki. Sztangę trzymaj blisko ciała.',
        'Szybko przerzuć łokcie do przodu i złap sztangę na barkach w płytkim przysiadzie.',
        'Wstań, a potem opuść ją na uda i dalej na podłogę.',
      ],
      cue: 'Sztangę wyrzucają nogi, a ręce tylko ją prowadzą.',
    },
    kettlebell_swing: {
      desc: 'Szybki ruch bioder, który buduje ich dynamikę i podnosi tętno bez wstrząsów. Najpierw naucz się martwego ciągu.',
      steps: [
        'Ustaw odważnik o krok przed sobą, pochyl się w biodrach i zamachnij się nim do tyłu, między uda.',
        'Energicznie się wyprostuj, tak żeby odważnik sam wzleciał do wysokości klatki piersiowej.',
        'Pozwól mu opaść i pochyl się w biodrach dopiero wtedy, gdy ręce dotkną tułowia.',
        'Na koniec odstaw go przed sobą, z prostymi plecami.',
      ],
      cue: 'To ruch bioder, a nie przysiad z unoszeniem rąk.',
    },
    kettlebell_timed_swing: {
      desc: 'Swingi na czas robią z jednego kettlebella trening interwałowy. Zapisz ciężar, liczbę powtórzeń i czas.',
      steps: [
        'Wybierz odważnik, z którym zrobisz dwadzieścia pięć swingów, i włącz stoper.',
        'Trzymaj równy rytm i rób wydech na szczycie każdego wymachu.',
        'Odstaw go przed czasem, jeśli słabnie chwyt albo plecy tracą pozycję.',
      ],
      cue: 'Ostatni swing ma wyglądać jak pierwszy.',
    },
    barbell_push_press: {
      desc: 'Wybicie z nóg przenosi sztangę przez najtrudniejszy punkt, więc barki poradzą sobie z większym ciężarem niż w zwykłym wyciskaniu.',
      steps: [
        'Oprzyj sztangę z przodu na barkach i napnij tułów.',
        'Ugnij kolana i obniż się o szerokość dłoni, z tułowiem w pionie.',
        'Mocno wybij się z nóg i wyciśnij sztangę do pełnego wyprostu rąk.',
        'Przyjmij ją z powrotem na barki, lekko uginając kolana.',
      ],
      cue: 'Obniżaj się prosto w dół, jak plecami po ścianie.',
    },
    dumbbell_thruster: {
      desc: 'Przysiad, który płynnie przechodzi w wyciskanie. Gdy masz mało czasu, pracuje prawie całe ciało.',
      steps: [
        'Oprzyj hantle na barkach i zejdź do przysiadu.',
        'Szybko wstań i z rozpędu wyciśnij hantle nad głowę.',
        'Opuść je z powrotem na barki, zanim znów zejdziesz do przysiadu.',
      ],
      cue: 'Najpierw pracę kończą nogi, potem ręce.',
    },
    kettlebell_get_up: {
      desc: 'Powoli wstajesz z podłogi z ciężarem w górze, a barki uczą się trzymać go stabilnie pod każdym kątem. Najpierw poćwicz z butem położonym na pięści.',
      steps: [
        'Połóż się na plecach z odważnikiem wyciśniętym w górę w jednej ręce i zgiętym kolanem po tej samej stronie.',
        'Przetocz się na łokieć drugiej ręki, a potem podnieś się na jej dłoń.',
        'Unieś biodra, przeprowadź prostą nogę pod sobą do tyłu i uklęknij na niej.',
        'Wyprostuj tułów i wstań.',
        'Wróć na podłogę tą samą drogą, krok po kroku, i opuść odważnik obiema rękami.',
      ],
      cue: 'Trzymaj rękę pionowo i patrz na odważnik, dopóki nie uklękniesz prosto.',
    },
    weighted_ball_slam: {
      desc: 'Pełna moc prawie bez nauki techniki, bo piłkę po prostu puszczasz i nie musisz hamować.',
      steps: [
        'Wybierz piłkę, która się nie odbija, i unieś ją nad głowę.',
        'Z całej siły rzuć nią o podłogę tuż przed stopami.',
        'Zejdź do przysiadu, żeby ją podnieść, i ustaw się na nowo.',
      ],
      cue: 'Rzucaj siłą brzucha i trzymaj twarz z dala od odbijającej się piłki.',
    },
    weighted_wall_ball: {
      desc: 'Przysiad, rzut i chwyt w rytmie, który sprawdza nogi i płuca w równej mierze.',
      steps: [
        'Stań na długość ręki od solidnej ściany, z miękką piłką pod brodą.',
        'Zejdź do przysiadu, a potem wstań i rzuć piłkę w punkt wysoko na ścianie.',
        'Złap ją i od razu zejdź do następnego przysiadu.',
      ],
      cue: 'Czekaj na piłkę z dłońmi w górze.',
    },
    lever_air_bike: {
      desc: 'Im mocniej pracujesz, tym większy opór stawia wentylator, więc krótki sprint nie ma górnej granicy.',
      steps: [
        'Ustaw siodełko i rozgrzewaj się spokojnie przez pięć minut.',
        'Pchaj i ciągnij uchwyty w rytmie nóg.',
        'Między sprintami nie zatrzymuj pedałów, tylko kręć lekko.',
      ],
      cue: 'Zacznij trochę wolniej, niż Twoim zdaniem dasz radę wytrzymać.',
    },
    bodyweight_jump_rope: {
      desc: 'Sprężyste kostki, wyczucie rytmu i wysokie tętno dzięki czemuś, co mieści się w kieszeni. Zacznij od krótkich rund.',
      steps: [
        'Stań na lince i sprawdź, czy rączki sięgają do pach.',
        'Kręć nią z nadgarstków, z łokciami przy tułowiu.',
        'Podskakuj tylko tak wysoko, żeby linka przeszła pod stopami. Ląduj na przedniej części stóp.',
      ],
      cue: 'Skacz tak cicho, żeby słychać było tylko linkę.',
    },
    bodyweight_burpee: {
      desc: 'Na podłogę i z powrotem w górę. Na dwóch metrach kwadratowych nic szybciej nie pozbawi Cię tchu.',
      steps: [
        'Kucnij, oprzyj dłonie o podłogę i skokiem albo krokiem przenieś stopy do tyłu, do planku.',
        'Opuść klatkę piersiową na podłogę i odepchnij się w górę.',
        'Przyciągnij stopy do dłoni i zakończ małym podskokiem.',
      ],
      cue: 'Wybierz tempo, które utrzymasz do końca.',
    },
    bodyweight_mountain_climber: {
      desc: 'Bieg w pozycji planku. Tętno rośnie, a tułów musi zostać nieruchomy.',
      steps: [
        'Zacznij w podporze na prostych rękach, z barkami nad dłońmi.',
        'Energicznie przyciągnij jedno kolano w stronę klatki piersiowej.',
        'Zmieniaj nogi w rytmie biegu.',
      ],
      cue: 'Nie unoś bioder ponad barki.',
    },
    bodyweight_box_jump: {
      desc: 'Skrzynia skraca opadanie, więc możesz skoczyć z całej siły, a i tak wylądować miękko. Skacz, póki masz świeże nogi.',
      steps: [
        'Stań przodem do stabilnej skrzyni, na którą na pewno wskoczysz.',
        'Zamachnij się rękami, ugnij kolana i skocz.',
        'Wyląduj miękko na skrzyni, na całych stopach, i wyprostuj się.',
        'Zejdź krokiem, nie zeskakuj.',
      ],
      cue: 'Jeśli lądujesz w głębokim przysiadzie, skrzynia jest za wysoka.',
    },
    bodyweight_rope_waves: {
      desc: 'Interwały napędzane rękami. Już dwadzieścia sekund wydaje się aż nadto.',
      steps: [
        'Weź po jednym końcu liny do każdej ręki i zostaw jej trochę luzu.',
        'Zejdź do ćwierćprzysiadu z napiętym brzuchem.',
        'Machaj rękami energicznie w górę i w dół, na zmianę.',
      ],
      cue: 'Poślij każdą falę aż do samego zaczepu liny.',
    },
  },
}
