export const profileSnapshot = {
  title: 'Profile and settings',
  notSet: 'Not set',
  profileTable: {
    defaultFreeTrainingMode: 'Default for free workouts',
    defaultFreeTrainingModeReason:
      'Used for new free strength workouts. Programs and saved workouts follow their plan. Workouts already started keep their current choice.',
    bodyVariant: 'Body figure',
    birthYear: 'Birth year',
    experienceLevel: 'Training level',
    preferredWeightUnit: 'Preferred weight unit',
    weightDisplayMode: 'Weight logging',
    weightDisplayPerItem: 'Per item',
    weightDisplayTotal: 'Combined weight',
    weightDisplayModeBody:
      'Choose whether to log the weight of each item or the combined weight when an exercise uses multiple items.',
    prioritizedMuscleGroups: 'Prioritized muscle groups',
    prioritizedMuscleGroupsNone: 'No priority set',
    prioritizedMuscleGroupsBody:
      'Choose the muscles you want to focus on. You can leave them all unselected.\n\nSelected muscles get extra priority in new saved workouts and programs. Today’s workout will then only suggest exercises that train at least one of them, unless those muscles need rest.',
    prioritizedMuscleGroupsReason:
      'Affects suggestions in saved workouts, programs and Today’s workout. You can still choose other muscles there.',
    height: 'Height',
    languageReason: 'Sets the language used in menus and guidance.',
    drillLanguageReason: 'Sets the language used for exercise names, descriptions, and instructions.',
    themeReason: "Controls whether Tovrik uses a light or dark appearance, or follows your device's system setting.",
    bodyVariantReason: 'Controls which body figure and image variants are shown in the app.',
    birthYearReason: 'Used in recovery thresholds, and affects how recovery-friendly program suggestions should be.',
    experienceLevelReason: 'Used to adapt exercise suggestions and how much stimulus counts as enough for your level.',
    preferredWeightUnitReason:
      'Used as the primary unit for suggestions and ordinary weight values. Equipment in another unit shows both values and is saved in the equipment unit.',
    weightDisplayModeReason:
      'Controls how Tovrik displays and logs weight when an exercise uses multiple items, regardless of the training location you use.',
    heightReason: 'Used together with body weight to show your BMI.',
    editBodyVariant: 'Edit body figure',
    editBirthYear: 'Edit birth year',
    editExperienceLevel: 'Edit training level',
    editPreferredWeightUnit: 'Edit preferred weight unit',
    editWeightDisplayMode: 'Edit weight logging',
    editPrioritizedMuscleGroups: 'Edit prioritized muscle groups',
    editHeight: 'Edit height',
    editLanguage: 'Edit app language',
    editDrillLanguage: 'Edit exercise name language',
    editTheme: 'Edit appearance',
  },
  groups: {
    training: 'Your training',
    personal: 'About you',
    app: 'App settings',
    account: 'Account',
  },
  categoryDescriptions: {
    training: 'Experience, priorities and weight entry',
    personal: 'Body figure, birth year and height',
    app: 'Language and appearance',
    account: 'Sign out and account deletion',
  },
} as const
