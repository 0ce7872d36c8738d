import type { profileSnapshot as english } from '../en/profile-snapshot'
import type { Translation } from '../message-types'

export const profileSnapshot = {
  title: 'Profil og innstillinger',
  notSet: 'Ikke angitt',
  profileTable: {
    defaultFreeTrainingMode: 'Standard for frie økter',
    defaultFreeTrainingModeReason:
      'Gjelder nye, frie styrkeøkter. Programmer og lagrede økter følger sin egen plan. Økter du allerede har startet, beholder valget sitt.',
    bodyVariant: 'Kroppsfigur',
    birthYear: 'Fødselsår',
    experienceLevel: 'Treningsnivå',
    preferredWeightUnit: 'Foretrukket vektenhet',
    weightDisplayMode: 'Logging av vekt',
    weightDisplayPerItem: 'Per stykk',
    weightDisplayTotal: 'Samlet vekt',
    weightDisplayModeBody: 'Velg om du vil logge vekten per stykk eller samlet når du bruker flere vekter i en øvelse.',
    prioritizedMuscleGroups: 'Prioriterte muskelgrupper',
    prioritizedMuscleGroupsNone: 'Ingen prioritering',
    prioritizedMuscleGroupsBody:
      'Velg musklene du vil fokusere på. Du trenger ikke velge noen.\n\nMusklene du velger, prioriteres ekstra når du lager nye økter og programmer. Dagens økt foreslår da bare øvelser som trener minst én av dem, med mindre disse musklene trenger hvile.',
    prioritizedMuscleGroupsReason:
      'Påvirker forslagene i lagrede økter, programmer og Dagens økt. Du kan fortsatt velge andre muskler i lagrede økter og programmer.',
    height: 'Høyde',
    languageReason: 'Bestemmer språket i menyer og veiledning.',
    drillLanguageReason: 'Bestemmer språket i navn, beskrivelser og instruksjoner for øvelser.',
    themeReason: 'Bestemmer om Tovrik skal ha lyst eller mørkt utseende, eller følge innstillingen på enheten.',
    bodyVariantReason: 'Bestemmer hvilken kroppsfigur og hvilke bilder du ser i appen.',
    birthYearReason: 'Brukes til å beregne restitusjon, og påvirker hvor skånsomme programforslagene blir.',
    experienceLevelReason: 'Brukes til å tilpasse øvelsesforslag og hvor mye stimulus som er nok på ditt nivå.',
    preferredWeightUnitReason:
      'Hovedenheten for forslag og vanlige vekter. Utstyr med en annen enhet viser begge verdiene og lagres i utstyrets enhet.',
    weightDisplayModeReason:
      'Bestemmer hvordan Tovrik viser og logger vekt når du bruker flere vekter i en øvelse, uansett treningssted.',
    heightReason: 'Brukes sammen med kroppsvekten til å vise BMI.',
    editBodyVariant: 'Endre kroppsfigur',
    editBirthYear: 'Endre fødselsår',
    editExperienceLevel: 'Endre treningsnivå',
    editPreferredWeightUnit: 'Endre foretrukket vektenhet',
    editWeightDisplayMode: 'Endre logging av vekt',
    editPrioritizedMuscleGroups: 'Endre prioriterte muskelgrupper',
    editHeight: 'Endre høyde',
    editLanguage: 'Endre språk i appen',
    editDrillLanguage: 'Endre språk for øvelsesnavn',
    editTheme: 'Endre utseende',
  },
  groups: {
    training: 'Treningen din',
    personal: 'Om deg',
    app: 'Appinnstillinger',
    account: 'Konto',
  },
  categoryDescriptions: {
    training: 'Erfaring, prioriteringer og logging av vekt',
    personal: 'Kroppsfigur, fødselsår og høyde',
    app: 'Språk og utseende',
    account: 'Utlogging og sletting av konto',
  },
} as const satisfies Translation<typeof english>
