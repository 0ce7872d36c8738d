/*
 * Supplies the Polish wording for trunk training, from held positions through curling and leg
 * raising to twisting and side bending. The single constant is static data: family texts give
 * one-sentence definitions of a movement, and exercise texts explain the benefit, the execution
 * and one thing to keep in mind. Nothing is computed, and the type-only import leaves no run-time
 * dependency on language-source. Holds and anti-rotation drills have exercise texts although the
 * three family texts cover just curling, sitting up and raising the legs.
 */
import type { AreaTexts } from '../language-source'

/**
 * Hyphenated family keys need their quotes, since sit-up without them would not parse as a
 * property name, while exercise keys use underscores and need none. Each exercise here has three
 * steps, so advice about changing sides is folded into the last one instead of getting a fourth.
 * Some steps also define how to count: bodyweight_russian_twist and bodyweight_bicycle_crunch
 * treat left plus right as one repetition, so ten repetitions mean twenty turns. Dropping that
 * sentence would let readers do half or double the work. In cable_pallof_press and
 * dumbbell_side_bend the side changes after the set, not within it.
 */
export const core: AreaTexts<'core'> = {
  families: {
    crunch: 'Zwijanie żeber w stronę miednicy.',
    'sit-up': 'Zwijanie się z leżenia aż do siadu.',
    'leg-raise': 'Unoszenie nóg i podwijanie miednicy w stronę żeber.',
  },
  exercises: {
    bodyweight_plank: {
      desc: 'Uczy tułów trzymać się prosto pod obciążeniem. Trzydzieści mocno napiętych sekund daje więcej niż dwie minuty z opadającymi biodrami.',
      steps: [
        'Oprzyj się na przedramionach, z łokciami pod barkami.',
        'Cofnij stopy i ustaw ciało w jednej linii od głowy do pięt.',
        'Napnij pośladki i brzuch i cały czas oddychaj. Skończ, gdy biodra zaczną opadać.',
      ],
      cue: 'Ciągnij łokcie w stronę stóp, choć nawet nie drgną.',
    },
    bodyweight_side_plank: {
      desc: 'Bok tułowia i zewnętrzna strona biodra razem trzymają Cię w górze, a kręgosłup prawie nie jest obciążony.',
      steps: [
        'Połóż się na boku, z łokciem pod barkiem.',
        'Unieś biodra, z oparciem na stopach albo na kolanach.',
        'Przytrzymaj, a potem daj drugiej stronie tyle samo czasu.',
      ],
      cue: 'Odpychaj się od podłogi, żeby bark się nie zapadał.',
    },
    bodyweight_dead_bug: {
      desc: 'Podłoga od razu zdradza, kiedy plecy tracą pozycję. Dlatego naukę napinania tułowia najlepiej zacząć tutaj.',
      steps: [
        'Połóż się na plecach z rękami wyciągniętymi w górę i zgiętymi kolanami nad biodrami.',
        'Z wydechem opuść jedną rękę i przeciwną nogę.',
        'Unieś je z powrotem i zmień stronę.',
      ],
      cue: 'Sięgaj tylko tak daleko, żeby dolna część pleców nie oderwała się od podłogi.',
    },
    bodyweight_bird_dog: {
      desc: 'Spokojna praca dla mięśni wzdłuż kręgosłupa. Często to pierwsze ćwiczenie, które sztywne plecy przyjmują z ulgą.',
      steps: [
        'Uklęknij na czworakach, z dłońmi pod barkami i kolanami pod biodrami.',
        'Wyciągnij jedną rękę i przeciwną nogę i przytrzymaj przez dwie sekundy.',
        'Opuść je i unieś drugą parę.',
      ],
      cue: 'Sięgaj daleko, a nie wysoko.',
    },
    bodyweight_superman: {
      desc: 'Ćwiczy prostowniki grzbietu bezpośrednio, gdy nie masz do tego ławki. Wystarczy kilka centymetrów w górę.',
      steps: [
        'Połóż się na brzuchu z rękami wyciągniętymi przed siebie. Łatwiej jest z rękami wzdłuż ciała.',
        'Unieś trochę klatkę piersiową, ręce i nogi i przytrzymaj przez dwie sekundy.',
        'Opuść je miękko.',
      ],
      cue: 'Cały czas patrz w podłogę.',
    },
    bodyweight_rollout: {
      desc: 'Plank, który robi się cięższy z każdym centymetrem. Na początku jedź w stronę ściany, żeby ograniczyć drogę.',
      steps: [
        'Uklęknij z kółkiem pod barkami i lekko zaokrąglonymi plecami.',
        'Jedź kółkiem do przodu, z biodrami i rękami w jednym ruchu, ale nie dalej, niż utrzymasz tę pozycję.',
        'Przyciągnij się z powrotem siłą brzucha.',
      ],
      cue: 'Zawróć, zanim zapadnie się dolna część pleców.',
    },
    cable_pallof_press: {
      desc: 'Linka próbuje Cię skręcić, a ćwiczenie polega na tym, żeby jej na to nie pozwolić.',
      steps: [
        'Stań bokiem do wyciągu ustawionego na wysokości klatki piersiowej i trzymaj uchwyt przy mostku.',
        'Wypchnij go prosto przed siebie i przytrzymaj przez dwie sekundy.',
        'Przyciągnij go z powrotem. Po serii odwróć się drugim bokiem.',
      ],
      cue: 'Biodra i barki cały czas patrzą do przodu.',
    },
    bodyweight_crunch: {
      desc: 'Mały ruch, w którym pracuje sam brzuch, bo biodra w ogóle się nie włączają.',
      steps: [
        'Połóż się na plecach z ugiętymi kolanami i opuszkami palców przy skroniach.',
        'Zrób wydech i zwijaj się w górę, aż łopatki oderwą się od podłogi.',
        'Powoli rozwiń się z powrotem.',
      ],
      cue: 'Zbliżaj żebra do bioder, a szyję zostaw w spokoju.',
    },
    cable_crunch: {
      desc: 'Brzuch możesz tu trenować jak każdy inny mięsień, z obciążeniem, które rośnie razem z Twoją siłą.',
      steps: [
        'Uklęknij pod górnym wyciągiem i trzymaj linę obok głowy.',
        'Zaokrąglij plecy i zbliż łokcie do ud.',
        'Rozwijaj się, aż poczujesz rozciąganie w brzuchu.',
      ],
      cue: 'Trzymaj biodra w miejscu, zamiast siadać na pięty.',
    },
    lever_crunch: {
      desc: 'Trening brzucha z ciężarem na siedząco. Nie musisz schodzić na podłogę.',
      steps: [
        'Ustaw siedzisko tak, żeby oś obrotu maszyny była na wysokości pępka, i zaczep stopy.',
        'Zwijaj się do przodu, wypuszczając z płuc całe powietrze.',
        'Wracaj powoli i zatrzymaj się, zanim ciężar osiądzie na stosie.',
      ],
      cue: 'Ręce trzymają uchwyty, ale nie ciągną.',
    },
    bodyweight_sit_up: {
      desc: 'Ruch zaczynają mięśnie brzucha, a kończą zginacze bioder, zupełnie jak przy wstawaniu z łóżka.',
      steps: [
        'Połóż się na plecach z ugiętymi kolanami i rękami skrzyżowanymi na klatce piersiowej.',
        'Odrywaj plecy od podłogi kawałek po kawałku, aż usiądziesz.',
        'Połóż się z powrotem, kręg po kręgu.',
      ],
      cue: 'Zwijaj się płynnie, zamiast podrywać się ze sztywnymi plecami.',
    },
    bodyweight_decline_sit_up: {
      desc: 'Zaczynasz poniżej poziomu, więc brzuch dłużej pracuje pod obciążeniem. Każdy ząbek bardziej stromo to krok dalej.',
      steps: [
        'Ustaw niewielki skos i zaczep stopy pod wałkami.',
        'Opuszczaj się z zaokrąglonymi plecami, aż łopatki prawie dotkną ławki.',
        'Zwiń się z powrotem w górę, ale zatrzymaj się, zanim usiądziesz prosto.',
      ],
      cue: 'Jeśli dolna część pleców się wygina, zmniejsz skos ławki.',
    },
    bodyweight_lying_leg_raise: {
      desc: 'Nogi są dźwignią, a brzuch musi dopilnować, żeby miednica nie poszła w dół razem z nimi.',
      steps: [
        'Połóż się na plecach z nogami w górze, w razie potrzeby ugiętymi.',
        'Opuszczaj je tylko tak nisko, żeby dolna część pleców została na podłodze.',
        'Unieś je z powrotem, a na koniec podwiń biodra, odrywając je od podłogi.',
      ],
      cue: 'Nie zostawiaj żadnej szpary między plecami a podłogą.',
    },
    bodyweight_hanging_bent_knee_leg_raise: {
      desc: 'Od tego zaczyna się trening brzucha w zwisie, a przy okazji ćwiczysz chwyt.',
      steps: [
        'Zawiśnij bez ruchu, z lekko napiętymi barkami.',
        'Przyciągnij kolana powyżej bioder, w stronę klatki piersiowej.',
        'Opuszczaj je na tyle wolno, żeby się nie rozhuśtać.',
      ],
      cue: 'Pokaż tylne kieszenie ścianie przed sobą.',
    },
    bodyweight_hanging_leg_raise: {
      desc: 'Z prostymi nogami to jedno z najcięższych ćwiczeń na brzuch. Wymaga też dobrze rozciągniętego tyłu ud.',
      steps: [
        'Zawiśnij ze złączonymi nogami, wysuniętymi trochę do przodu.',
        'Unieś je do poziomu, a jeśli potrafisz, dalej w stronę drążka.',
        'Opuść je i zatrzymaj się całkowicie.',
      ],
      cue: 'Każde powtórzenie zaczynaj z zupełnego bezruchu.',
    },
    bodyweight_russian_twist: {
      desc: 'Mięśnie brzucha trzymają Cię w odchyleniu, a skośne obracają tułów z boku na bok.',
      steps: [
        'Usiądź z piętami na podłodze i odchyl się do tyłu z prostymi plecami.',
        'Powoli obróć klatkę piersiową w jedną stronę, a potem w drugą. To jedno powtórzenie.',
        'Gdy potrzebujesz więcej, unieś stopy.',
      ],
      cue: 'Obracaj barki, a nie same ręce.',
    },
    bodyweight_bicycle_crunch: {
      desc: 'Zwijanie, skręt i unoszenie nóg w jednym, więc cały przód tułowia ma zajęcie.',
      steps: [
        'Połóż się na plecach z kolanami nad biodrami i łopatkami nad podłogą.',
        'Wyprostuj jedną nogę i skręć bark po tej samej stronie w kierunku drugiego kolana.',
        'Płynnie zmień strony. Raz w jedną i raz w drugą to jedno powtórzenie.',
      ],
      cue: 'Pedałuj powoli, jak pod górę.',
    },
    cable_woodchop: {
      desc: 'Skręt na stojąco, taki jak przy rzucaniu, zamachu kijem czy odśnieżaniu.',
      steps: [
        'Stań bokiem do górnego wyciągu i chwyć uchwyt obiema rękami.',
        'Obróć się i ściągnij go skosem w dół przed ciałem. Tylna pięta obraca się razem z Tobą.',
        'Powoli skręć się z powrotem. Na drugą stronę ustaw się drugim bokiem do wyciągu.',
      ],
      cue: 'Trzymaj dłonie przed mostkiem.',
    },
    dumbbell_side_bend: {
      desc: 'Ćwiczy bok tułowia po stronie przeciwnej do ciężaru. Weź tylko jeden hantel, bo dwa znoszą się nawzajem.',
      steps: [
        'Stań prosto z hantlem w jednej ręce.',
        'Pozwól mu zsunąć się w dół po zewnętrznej stronie uda.',
        'Wyprostuj się siłą przeciwnego boku. Po serii zmień rękę.',
      ],
      cue: 'Poruszaj się jak między dwiema szybami.',
    },
  },
}
