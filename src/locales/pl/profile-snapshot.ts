import type { profileSnapshot as english } from '../en/profile-snapshot'
import type { Translation } from '../message-types'

export const profileSnapshot = {
  title: 'Profil i ustawienia',
  notSet: 'Nie ustawiono',
  profileTable: {
    defaultFreeTrainingMode: 'Domyślny tryb treningów swobodnych',
    defaultFreeTrainingModeReason:
      'Dotyczy nowych swobodnych treningów siłowych. Programy i zapisane treningi trzymają się swojego planu. Rozpoczęte treningi zachowują obecny wybór.',
    bodyVariant: 'Sylwetka',
    birthYear: 'Rok urodzenia',
    experienceLevel: 'Poziom treningowy',
    preferredWeightUnit: 'Preferowana jednostka masy',
    weightDisplayMode: 'Zapisywanie ciężaru',
    weightDisplayPerItem: 'Na sztukę',
    weightDisplayTotal: 'Łączny ciężar',
    weightDisplayModeBody:
      'Wybierz, czy przy ćwiczeniach z kilkoma ciężarami chcesz zapisywać ciężar jednej sztuki, czy łączny.',
    prioritizedMuscleGroups: 'Priorytetowe grupy mięśni',
    prioritizedMuscleGroupsNone: 'Brak priorytetów',
    prioritizedMuscleGroupsBody:
      'Wybierz mięśnie, na których chcesz się skupić. Możesz też nie wybierać żadnych.\n\nWybrane mięśnie dostają dodatkowy priorytet, gdy układasz nowy trening lub program. W dzisiejszym treningu zaproponujemy wtedy tylko ćwiczenia, które angażują co najmniej jeden z nich, chyba że te mięśnie potrzebują odpoczynku.',
    prioritizedMuscleGroupsReason:
      'Wpływają na sugestie w zapisanych treningach, programach i dzisiejszym treningu. W zapisanych treningach i programach nadal możesz wybierać inne mięśnie.',
    height: 'Wzrost',
    languageReason: 'Ustawia język menu i wskazówek.',
    drillLanguageReason: 'Ustawia język nazw, opisów i instrukcji ćwiczeń.',
    themeReason:
      'Decyduje, czy Tovrik ma jasny, czy ciemny wygląd, czy też dopasowuje się do ustawień systemowych urządzenia.',
    bodyVariantReason: 'Decyduje, którą sylwetkę i które wersje obrazów widzisz w aplikacji.',
    birthYearReason:
      'Uwzględniamy go w progach regeneracji. Wpływa też na to, jak łagodne dla organizmu są propozycje programów.',
    experienceLevelReason: 'Dopasowujemy do niego sugestie ćwiczeń i to, jaki bodziec jest dla Ciebie wystarczający.',
    preferredWeightUnitReason:
      'Główna jednostka sugestii i zwykłych ciężarów. Przy sprzęcie w innej jednostce widzisz obie wartości, a zapis odbywa się w jednostce sprzętu.',
    weightDisplayModeReason:
      'Decyduje, jak Tovrik pokazuje i zapisuje ciężar przy ćwiczeniach z kilkoma ciężarami, niezależnie od miejsca treningowego.',
    heightReason: 'Razem z masą ciała służy do pokazania Twojego BMI.',
    editBodyVariant: 'Zmień sylwetkę',
    editBirthYear: 'Zmień rok urodzenia',
    editExperienceLevel: 'Zmień poziom treningowy',
    editPreferredWeightUnit: 'Zmień preferowaną jednostkę masy',
    editWeightDisplayMode: 'Zmień zapisywanie ciężaru',
    editPrioritizedMuscleGroups: 'Zmień priorytetowe grupy mięśni',
    editHeight: 'Zmień wzrost',
    editLanguage: 'Zmień język aplikacji',
    editDrillLanguage: 'Zmień język nazw ćwiczeń',
    editTheme: 'Zmień wygląd',
  },
  groups: {
    training: 'Twój trening',
    personal: 'O Tobie',
    app: 'Ustawienia aplikacji',
    account: 'Konto',
  },
  categoryDescriptions: {
    training: 'Poziom treningowy, priorytety i zapisywanie ciężaru',
    personal: 'Sylwetka, rok urodzenia i wzrost',
    app: 'Język i wygląd',
    account: 'Wylogowanie i usunięcie konta',
  },
} as const satisfies Translation<typeof english>
