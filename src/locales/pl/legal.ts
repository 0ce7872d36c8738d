import type { legal as english } from '../en/legal'
import type { Translation } from '../message-types'

export const legal = {
  draftTitle: 'Projekt dokumentu prawnego',
  draftBody:
    'Nie publikuj tego tekstu, dopóki nie zostaną potwierdzone: nazwa administratora ({entityName}), adres kontaktowy ({privacyEmail}), minimalny wiek i podstawy prawne przetwarzania danych osobowych.',
  lastUpdated: 'Ostatnia aktualizacja: {date}',
  privacy: {
    title: 'Polityka prywatności',
    menuLabel: 'Prywatność',
    intro:
      'Tovrik to dziennik treningu siłowego. Ta polityka wyjaśnia, jakie informacje o Tobie przetwarzają aplikacja i strona internetowa, po co to robią i jakie masz prawa.',
    controllerTitle: 'Kto za to odpowiada?',
    controllerBody: '{entityName} to administrator danych osobowych przetwarzanych w Tovrik.',
    contactLead: 'Pytania o prywatność i swoje prawa możesz wysłać na adres',
    dataTitle: 'Informacje, które przetwarzamy',
    dataIntro: 'W zależności od tego, z czego korzystasz, Tovrik przetwarza następujące informacje:',
    dataAccount:
      'Konto: Twój adres e-mail, identyfikator użytkownika i sposób logowania, a także imię i nazwisko oraz zdjęcie profilowe, jeśli logujesz się przez Google. Jeśli zgłosisz się do testów, przechowujemy Twój adres e-mail, rodzaj telefonu, język i czas wyrażenia zgody.',
    dataProfile:
      'Profil i preferencje: rok urodzenia, sylwetka, poziom treningowy, priorytetowe grupy mięśni, ulubione i zarchiwizowane ćwiczenia, jednostki, strefa czasowa i inne ustawienia.',
    dataTraining:
      'Trening: Twoje treningi wraz z ich datą i godziną, ćwiczeniami, seriami, obciążeniami, powtórzeniami, RIR, czasem trwania i dystansem oraz obliczone z nich rekordy i szacunki.',
    dataHealth:
      'Ciało i forma: masa ciała, wzrost i inne wymiary, które wpisujesz, obliczone z nich wartości, na przykład BMI, oraz wszystko, co zechcesz zanotować o bólu lub zdrowiu.',
    dataContent:
      'Treści, które tworzysz: notatki, własne ćwiczenia, programy, zapisane treningi i miejsca treningowe wraz ze sprzętem.',
    dataDiagnostics:
      'Diagnostyka techniczna: raporty o błędach powiązane z Twoim kontem, a w nich błąd, jego czas, otwarty ekran, wersja aplikacji, typ urządzenia i przeglądarki oraz informacja, czy urządzenie było online. Gdy się łączysz, nasz serwer widzi też Twój adres IP.',
    purposesTitle: 'Po co używamy informacji',
    purposeService:
      'Aby obsługiwać Twoje konto, prowadzić Twój dziennik treningowy i na Twoją prośbę wysyłać Ci e-maile o testach.',
    purposeGuidance:
      'Aby obliczać sugestie ćwiczeń, obciążeń i odpoczynku oraz pokazywać Twój postęp i regenerację. To zawsze Ty decydujesz, czy skorzystasz z sugestii.',
    purposeSync: 'Aby Twoje dane były takie same na wszystkich Twoich urządzeniach.',
    purposeSecurity: 'Aby chronić Twoje konto i zapobiegać nadużyciom.',
    purposeDiagnostics: 'Aby znajdować i naprawiać błędy.',
    legalBasisTitle: 'Podstawa prawna',
    legalBasisService:
      'Twoje konto, profil, treningi i treści przetwarzamy, aby świadczyć usługę, o którą prosisz (art. 6 ust. 1 lit. b RODO). E-maile o testach wysyłamy na podstawie Twojej zgody (art. 6 ust. 1 lit. a).',
    legalBasisHealth:
      'Wymiary ciała i notatki mogą mówić coś o Twoim zdrowiu. Przetwarzamy je tylko wtedy, gdy je wpisujesz, na podstawie Twojej zgody (art. 9 ust. 2 lit. a). Masa ciała jest potrzebna do obliczania obciążeń i rozpoczynania treningów, a pozostałe wymiary i notatki są dobrowolne. Zgodę możesz wycofać w każdej chwili, usuwając konto lub pisząc do nas. Nie wpływa to na przetwarzanie, które już się odbyło.',
    legalBasisSecurity:
      'Zabezpieczenia i raporty o błędach stosujemy na podstawie naszego prawnie uzasadnionego interesu, jakim jest bezpieczna i niezawodna usługa (art. 6 ust. 1 lit. f).',
    processorsTitle: 'Podmioty przetwarzające i udostępnianie',
    processorsBody: 'Twoje informacje obsługują następujące usługi:',
    processorGoogleAuth:
      'Logowanie: usługa Firebase Authentication firmy Google obsługuje logowanie, hasła oraz wiadomości do weryfikacji adresu i zmiany hasła. Jeśli kontynuujesz przez Google, używane jest też Twoje konto Google. Usługa logowania nie otrzymuje Twoich danych treningowych.',
    processorFirebase:
      'Baza danych i hosting: Twoje dane są przechowywane w bazie danych serwera Tovrik. Dostawca, u którego działa serwer, przetwarza je wyłącznie w naszym imieniu.',
    processorIntegrity:
      'Ochrona przed nadużyciami: usługa logowania ogranicza powtarzające się próby i korzysta w tym celu z Twojego adresu IP i danych przeglądarki. Nasz serwer sprawdza Twoje logowanie przy każdym żądaniu Twoich danych.',
    processorDiagnostics:
      'Diagnostyka: raporty o błędach trafiają na nasz własny serwer, a nie do zewnętrznych usług analitycznych. Przed wysłaniem usuwamy z nich hasła, tokeny logowania i adresy e-mail.',
    noSale:
      'Nie sprzedajemy Twoich informacji. Tovrik nie ma reklam i nie śledzi Cię w innych aplikacjach ani na innych stronach.',
    deviceTitle: 'Dane na urządzeniu i uprawnienia',
    deviceBody:
      'Aby można było trenować offline, Tovrik przechowuje na Twoim urządzeniu dane logowania, ustawienia, potwierdzenie wieku, kopię Twoich danych i zmiany czekające na synchronizację. Jeśli wyczyścisz pamięć aplikacji lub przeglądarki, niezsynchronizowane zmiany przepadną.',
    permissionsBody:
      'Aplikacja na telefon prosi o zgodę na powiadomienia licznika czasu odpoczynku. Możesz je wyłączyć w ustawieniach telefonu. Aplikacja może też wibrować i utrzymywać włączony ekran podczas treningu. Nie używa aparatu, mikrofonu, kontaktów ani lokalizacji GPS.',
    transferTitle: 'Miejsce przechowywania, przekazywanie i bezpieczeństwo',
    transferBody:
      'Twoje dane treningowe są przechowywane na Twoich urządzeniach i na naszym serwerze. Google może przetwarzać dane logowania poza UE/EOG, w tym w Stanach Zjednoczonych, stosując zabezpieczenia ze swoich warunków przetwarzania danych, takie jak standardowe klauzule umowne UE. Napisz do nas, jeśli chcesz wiedzieć więcej o tym, gdzie przechowujemy Twoje dane.',
    securityBody:
      'Dane są szyfrowane w drodze między Twoim urządzeniem a naszym serwerem, a inni użytkownicy ich nie widzą. Aplikacja nie szyfruje kopii na urządzeniu, więc używaj blokady ekranu i wylogowuj się ze wspólnych urządzeń.',
    retentionTitle: 'Jak długo przechowujemy informacje',
    retentionBody:
      'Przechowujemy Twoje dane tak długo, jak długo masz konto, a potem już tylko identyfikator użytkownika. Treningi i inne wpisy możesz usuwać samodzielnie, ale techniczne kopie używane do synchronizacji mogą pozostać do usunięcia konta. Adres na liście testerów zostaje na niej, dopóki nie poprosisz o jego usunięcie.',
    logsRetentionBody:
      'Przechowujemy najwyżej 200 ostatnich raportów o błędach z Twojego konta i usuwamy je razem z nim. Logi i kopie zapasowe u naszych dostawców mogą pozostać przez ograniczony czas po usunięciu.',
    rightsTitle: 'Twoje prawa',
    rightsBody:
      'Możesz poprosić o wgląd w swoje informacje, ich poprawienie lub usunięcie, a także o ich otrzymanie w formacie nadającym się do odczytu maszynowego. Możesz też zażądać ograniczenia przetwarzania, sprzeciwić się mu lub wycofać zgodę. Większość informacji poprawisz i usuniesz w aplikacji, a w pozostałych sprawach napisz na podany wyżej adres.',
    complaintBody:
      'Jeśli uważasz, że przetwarzamy Twoje informacje niezgodnie z prawem, możesz złożyć skargę do organu nadzorczego w kraju, w którym mieszkasz. W Norwegii jest to Datatilsynet.',
    childrenTitle: 'Dzieci',
    childrenBody:
      'Aby utworzyć konto Tovrik lub z niego korzystać, musisz mieć co najmniej {minimumAge} lat. Jeśli uważasz, że konto ma ktoś młodszy, napisz do nas, abyśmy mogli je usunąć.',
    changesTitle: 'Zmiany w tej polityce',
    changesBody:
      'Aktualizujemy tę politykę, gdy zmienia się sposób, w jaki przetwarzamy informacje. Aktualna wersja jest zawsze na tej stronie, a data na górze pokazuje, kiedy ostatnio ją zmieniliśmy.',
    accountDeletionLink: 'Dowiedz się, jak usunąć swoje konto Tovrik',
  },
  deletion: {
    title: 'Usuwanie konta Tovrik',
    menuLabel: 'Usuwanie konta',
    selfServiceTitle: 'Jak to zrobić',
    stepSignIn: 'Zaloguj się w aplikacji lub na stronie na konto, które chcesz usunąć.',
    stepProfile: 'Otwórz Profil, potem „Konto” i wybierz „Usuń konto”.',
    stepConfirm: 'Na stronie potwierdzenia wpisz „{phrase}” i naciśnij przycisk.',
    openTovrik: 'Otwórz Tovrik',
    noAccessTitle: 'Nie możesz się zalogować?',
    noAccessBody:
      'Napisz do nas z adresu e-mail swojego konta i poproś o jego usunięcie. Możemy poprosić o potwierdzenie, że konto należy do Ciebie. Nigdy nie wysyłaj nam swojego hasła.',
    deletedTitle: 'Co stracisz',
    timingTitle: 'Termin i przechowywanie',
    timingBody:
      'Twoje konto i jego dane są usuwane z naszej bazy danych, gdy tylko to potwierdzisz, a kopia na urządzeniu, którego używasz, jest czyszczona. Z konta zachowujemy tylko identyfikator użytkownika, aby żadne inne urządzenie nie przywróciło danych. Identyfikator może być utworzony z Twojego adresu e-mail. Na innych urządzeniach odinstaluj aplikację lub wyczyść dane strony. Na prośby wysłane e-mailem odpowiadamy w ciągu miesiąca.',
    logsBody:
      'Logi i kopie zapasowe u naszych dostawców mogą pozostać przez ograniczony czas. Potwierdzenie wieku zostaje na urządzeniu, dopóki nie wyczyścisz jego pamięci. Lista testerów nie jest powiązana z Twoim kontem, więc napisz do nas, jeśli chcesz zniknąć także z niej.',
    privacyLink: 'Przeczytaj politykę prywatności',
    deletedBody:
      'Usunięcie obejmuje Twoje konto, profil, treningi, rekordy, wymiary ciała, notatki, programy, zapisane treningi, własne ćwiczenia, miejsca treningowe i raporty o błędach. Nie można go cofnąć.',
  },
} as const satisfies Translation<typeof english>
