import type { profileSnapshot as english } from '../en/profile-snapshot'
import type { Translation } from '../message-types'

export const profileSnapshot = {
  title: 'Profil og indstillinger',
  notSet: 'Ikke angivet',
  profileTable: {
    defaultFreeTrainingMode: 'Standard for fri træning',
    defaultFreeTrainingModeReason:
      'Gælder nye frie styrketræninger. Programmer og gemte træninger følger deres egen plan. Træninger, der allerede er startet, beholder deres nuværende valg.',
    bodyVariant: 'Kropsfigur',
    birthYear: 'Fødselsår',
    experienceLevel: 'Træningsniveau',
    preferredWeightUnit: 'Foretrukken vægtenhed',
    weightDisplayMode: 'Logning af vægt',
    weightDisplayPerItem: 'Pr. stk.',
    weightDisplayTotal: 'Samlet vægt',
    weightDisplayModeBody:
      'Vælg, om du vil logge vægten pr. stk. eller den samlede vægt, når en øvelse bruger flere vægte.',
    prioritizedMuscleGroups: 'Prioriterede muskelgrupper',
    prioritizedMuscleGroupsNone: 'Ingen prioritering',
    prioritizedMuscleGroupsBody:
      'Vælg de muskler, du vil fokusere på. Du behøver ikke vælge nogen.\n\nDe muskler, du vælger, får ekstra prioritet i nye gemte træninger og programmer. Dagens træning foreslår så kun øvelser, der træner mindst én af dem, medmindre de muskler trænger til hvile.',
    prioritizedMuscleGroupsReason:
      'Påvirker forslag i gemte træninger, programmer og Dagens træning. Du kan stadig vælge andre muskler i gemte træninger og programmer.',
    height: 'Højde',
    languageReason: 'Bestemmer sproget i menuer og vejledning.',
    drillLanguageReason: 'Bestemmer sproget i øvelsernes navne, beskrivelser og instruktioner.',
    themeReason: 'Bestemmer, om Tovrik skal have et lyst eller mørkt udseende eller følge enhedens indstilling.',
    bodyVariantReason: 'Bestemmer, hvilken kropsfigur og hvilke billeder du ser i appen.',
    birthYearReason: 'Bruges til at beregne restitution og påvirker, hvor skånsomme programforslagene er.',
    experienceLevelReason: 'Bruges til at tilpasse øvelsesforslag og afgøre, hvor meget der er nok på dit niveau.',
    preferredWeightUnitReason:
      'Bruges som hovedenhed til forslag og almindelige vægte. Udstyr i en anden enhed viser begge værdier og gemmes i udstyrets enhed.',
    weightDisplayModeReason:
      'Bestemmer, hvordan Tovrik viser og logger vægt, når en øvelse bruger flere vægte, uanset hvilket træningssted du bruger.',
    heightReason: 'Bruges sammen med kropsvægten til at vise dit BMI.',
    editBodyVariant: 'Rediger kropsfigur',
    editBirthYear: 'Rediger fødselsår',
    editExperienceLevel: 'Rediger træningsniveau',
    editPreferredWeightUnit: 'Rediger foretrukken vægtenhed',
    editWeightDisplayMode: 'Rediger logning af vægt',
    editPrioritizedMuscleGroups: 'Rediger prioriterede muskelgrupper',
    editHeight: 'Rediger højde',
    editLanguage: 'Rediger appens sprog',
    editDrillLanguage: 'Rediger sprog for øvelsesnavne',
    editTheme: 'Rediger udseende',
  },
  groups: {
    training: 'Din træning',
    personal: 'Om dig',
    app: 'Appindstillinger',
    account: 'Konto',
  },
  categoryDescriptions: {
    training: 'Erfaring, prioriteter og logning af vægt',
    personal: 'Kropsfigur, fødselsår og højde',
    app: 'Sprog og udseende',
    account: 'Log ud, eller slet kontoen',
  },
} as const satisfies Translation<typeof english>
