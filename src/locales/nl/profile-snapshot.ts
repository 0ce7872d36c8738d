import type { profileSnapshot as english } from '../en/profile-snapshot'
import type { Translation } from '../message-types'

export const profileSnapshot = {
  title: 'Profiel en instellingen',
  notSet: 'Niet ingesteld',
  profileTable: {
    defaultFreeTrainingMode: 'Standaard voor vrije trainingen',
    defaultFreeTrainingModeReason:
      "Geldt voor nieuwe vrije krachttrainingen. Programma's en opgeslagen trainingen volgen hun eigen plan. Trainingen die al zijn gestart, houden hun huidige keuze.",
    bodyVariant: 'Lichaamsfiguur',
    birthYear: 'Geboortejaar',
    experienceLevel: 'Trainingsniveau',
    preferredWeightUnit: 'Voorkeurseenheid voor gewicht',
    weightDisplayMode: 'Gewichtsregistratie',
    weightDisplayPerItem: 'Per item',
    weightDisplayTotal: 'Gecombineerd gewicht',
    weightDisplayModeBody:
      'Kies of je het gewicht per item of het gecombineerde gewicht registreert als een oefening meerdere items gebruikt, zoals twee halters.',
    prioritizedMuscleGroups: 'Spiergroepen met prioriteit',
    prioritizedMuscleGroupsNone: 'Geen prioriteit ingesteld',
    prioritizedMuscleGroupsBody:
      "Kies de spieren waar je de nadruk op wilt leggen. Je hoeft er geen te kiezen.\n\nGekozen spieren krijgen extra prioriteit in nieuwe programma's en opgeslagen trainingen. De training van vandaag stelt dan alleen oefeningen voor die minstens één van deze spieren trainen, tenzij die rust nodig hebben.",
    prioritizedMuscleGroupsReason:
      "Heeft invloed op suggesties in opgeslagen trainingen, programma's en de training van vandaag. In opgeslagen trainingen en programma's kun je nog steeds andere spieren kiezen.",
    height: 'Lengte',
    languageReason: "Bepaalt de taal van menu's en uitleg.",
    drillLanguageReason: 'Bepaalt de taal van oefennamen, beschrijvingen en instructies.',
    themeReason: 'Bepaalt of Tovrik licht of donker is, of de instelling van je apparaat volgt.',
    bodyVariantReason: 'Bepaalt welke lichaamsfiguur en afbeeldingen je in de app ziet.',
    birthYearReason: 'Telt mee voor je herstel en bepaalt hoeveel ruimte voor herstel er in programmasuggesties zit.',
    experienceLevelReason: 'Stemt oefensuggesties op je niveau af, en hoeveel prikkel voor jou genoeg is.',
    preferredWeightUnitReason:
      'De hoofdeenheid voor suggesties en gewone gewichten. Bij apparatuur met een andere eenheid zie je beide waarden en wordt het gewicht in de eenheid van de apparatuur opgeslagen.',
    weightDisplayModeReason:
      'Bepaalt hoe Tovrik gewicht toont en registreert als een oefening meerdere items gebruikt, op welke trainingslocatie je ook traint.',
    heightReason: 'Wordt samen met je lichaamsgewicht gebruikt om je BMI te tonen.',
    editBodyVariant: 'Lichaamsfiguur bewerken',
    editBirthYear: 'Geboortejaar bewerken',
    editExperienceLevel: 'Trainingsniveau bewerken',
    editPreferredWeightUnit: 'Voorkeurseenheid voor gewicht bewerken',
    editWeightDisplayMode: 'Gewichtsregistratie bewerken',
    editPrioritizedMuscleGroups: 'Spiergroepen met prioriteit bewerken',
    editHeight: 'Lengte bewerken',
    editLanguage: 'App-taal bewerken',
    editDrillLanguage: 'Taal van oefennamen bewerken',
    editTheme: 'Weergave bewerken',
  },
  groups: {
    training: 'Jouw training',
    personal: 'Over jou',
    app: 'App-instellingen',
    account: 'Account',
  },
  categoryDescriptions: {
    training: 'Ervaring, prioriteiten en gewichtsregistratie',
    personal: 'Lichaamsfiguur, geboortejaar en lengte',
    app: 'Taal en weergave',
    account: 'Afmelden en account verwijderen',
  },
} as const satisfies Translation<typeof english>
