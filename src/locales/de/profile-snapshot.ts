import type { profileSnapshot as english } from '../en/profile-snapshot'
import type { Translation } from '../message-types'

export const profileSnapshot = {
  title: 'Profil und Einstellungen',
  notSet: 'Nicht angegeben',
  profileTable: {
    defaultFreeTrainingMode: 'Standard für freie Trainings',
    defaultFreeTrainingModeReason:
      'Gilt für neue freie Krafttrainings. Programme und gespeicherte Trainings folgen ihrem Plan. Schon begonnene Trainings behalten ihre Einstellung.',
    bodyVariant: 'Körperfigur',
    birthYear: 'Geburtsjahr',
    experienceLevel: 'Trainingsniveau',
    preferredWeightUnit: 'Gewichtseinheit',
    weightDisplayMode: 'Gewichtseingabe',
    weightDisplayPerItem: 'Pro Stück',
    weightDisplayTotal: 'Gesamtgewicht',
    weightDisplayModeBody:
      'Wählen Sie, ob Sie bei Übungen mit mehreren Gewichten das Gewicht pro Stück oder das Gesamtgewicht eintragen.',
    prioritizedMuscleGroups: 'Bevorzugte Muskelgruppen',
    prioritizedMuscleGroupsNone: 'Keine bevorzugt',
    prioritizedMuscleGroupsBody:
      'Wählen Sie die Muskeln, auf die Sie sich konzentrieren möchten. Sie können die Auswahl auch leer lassen.\n\nGewählte Muskeln haben in neuen gespeicherten Trainings und Programmen Vorrang. Das Training des Tages schlägt dann nur Übungen vor, die mindestens einen davon trainieren, es sei denn, diese Muskeln brauchen Ruhe.',
    prioritizedMuscleGroupsReason:
      'Beeinflusst die Vorschläge für gespeicherte Trainings, Programme und das Training des Tages. In gespeicherten Trainings und Programmen können Sie weiterhin andere Muskeln wählen.',
    height: 'Körpergröße',
    languageReason: 'Legt die Sprache der Menüs und Hinweise fest.',
    drillLanguageReason: 'Legt die Sprache der Übungsnamen, Beschreibungen und Anleitungen fest.',
    themeReason: 'Legt fest, ob Tovrik hell oder dunkel ist oder sich nach Ihrem Gerät richtet.',
    bodyVariantReason: 'Legt fest, welche Körperfigur und welche Bilder Sie in der App sehen.',
    birthYearReason:
      'Fließt in die Berechnung der Erholung ein und bestimmt mit, wie schonend Programmvorschläge sind.',
    experienceLevelReason: 'Passt Übungsvorschläge an und bestimmt mit, wie viel Reiz auf Ihrem Niveau genug ist.',
    preferredWeightUnitReason:
      'Haupteinheit für Vorschläge und normale Gewichte. Ausrüstung in einer anderen Einheit zeigt beide Werte und wird in ihrer eigenen Einheit gespeichert.',
    weightDisplayModeReason:
      'Legt fest, wie Tovrik bei Übungen mit mehreren Gewichten das Gewicht anzeigt und speichert, egal an welchem Trainingsort.',
    heightReason: 'Ergibt zusammen mit dem Körpergewicht Ihren BMI.',
    editBodyVariant: 'Körperfigur ändern',
    editBirthYear: 'Geburtsjahr ändern',
    editExperienceLevel: 'Trainingsniveau ändern',
    editPreferredWeightUnit: 'Gewichtseinheit ändern',
    editWeightDisplayMode: 'Gewichtseingabe ändern',
    editPrioritizedMuscleGroups: 'Bevorzugte Muskelgruppen ändern',
    editHeight: 'Körpergröße ändern',
    editLanguage: 'App-Sprache ändern',
    editDrillLanguage: 'Sprache der Übungsnamen ändern',
    editTheme: 'Darstellung ändern',
  },
  groups: {
    training: 'Ihr Training',
    personal: 'Über Sie',
    app: 'App-Einstellungen',
    account: 'Konto',
  },
  categoryDescriptions: {
    training: 'Erfahrung, Schwerpunkte und Gewichtseingabe',
    personal: 'Körperfigur, Geburtsjahr und Größe',
    app: 'Sprache und Darstellung',
    account: 'Abmelden und Konto löschen',
  },
} as const satisfies Translation<typeof english>
