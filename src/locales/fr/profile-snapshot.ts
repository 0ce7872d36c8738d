/*
 * Supplies the French wording for a profile and settings overview: field labels, an explanation of
 * what a setting affects, edit-action labels, and section headings with one-line summaries. The
 * object is plain constant data with no logic, so a caller reads a string by its key path. The
 * English catalogue comes in through `import type`, which is erased at compile time; it serves
 * purely as the shape to check against and adds no English text at runtime. The sections in
 * `groups` and `categoryDescriptions` share the keys training, personal, app and account, so one
 * section key finds both its heading and its summary.
 */
import type { profileSnapshot as english } from '../en/profile-snapshot'
import type { Translation } from '../message-types'

/**
 * `as const` keeps the literal string types, while `satisfies` checks the object against the
 * English-derived type without widening it. Several explanations state behaviour, such as
 * equipment marked in another unit showing both values and saving in its own, so a change to that
 * behaviour needs a change here too. For the weight entry choice, two 20 kg dumbbells read as 20
 * per item or 40 combined. The `\n\n` in `prioritizedMuscleGroupsBody` is a paragraph break, which
 * ordinary HTML rendering would collapse to a space. Typographic apostrophes (’) matter: a
 * straight one would end the single-quoted string.
 */
export const profileSnapshot = {
  title: 'Profil et réglages',
  notSet: 'Non indiqué',
  profileTable: {
    defaultFreeTrainingMode: 'Réglage par défaut des séances libres',
    defaultFreeTrainingModeReason:
      'S’applique aux nouvelles séances libres de musculation. Les programmes et les séances types suivent leur plan. Les séances déjà commencées gardent leur réglage.',
    bodyVariant: 'Silhouette',
    birthYear: 'Année de naissance',
    experienceLevel: 'Niveau d’entraînement',
    preferredWeightUnit: 'Unité de poids préférée',
    weightDisplayMode: 'Saisie du poids',
    weightDisplayPerItem: 'Par élément',
    weightDisplayTotal: 'Poids combiné',
    weightDisplayModeBody:
      'Choisissez d’enregistrer le poids de chaque élément ou le poids combiné quand un exercice en utilise plusieurs.',
    prioritizedMuscleGroups: 'Groupes musculaires prioritaires',
    prioritizedMuscleGroupsNone: 'Aucune priorité',
    prioritizedMuscleGroupsBody:
      'Choisissez les muscles sur lesquels vous voulez vous concentrer. Vous pouvez aussi n’en choisir aucun.\n\nLes muscles choisis sont prioritaires dans les nouveaux programmes et les nouvelles séances types. La séance du jour ne suggère alors que des exercices qui en travaillent au moins un, sauf si ces muscles ont besoin de repos.',
    prioritizedMuscleGroupsReason:
      'Influence les suggestions des programmes, des séances types et de la séance du jour. Vous pouvez toujours choisir d’autres muscles dans les programmes et les séances types.',
    height: 'Taille',
    languageReason: 'Définit la langue des menus et des conseils.',
    drillLanguageReason: 'Définit la langue des noms, des descriptions et des instructions des exercices.',
    themeReason: 'Définit si l’application est claire, sombre ou suit le réglage de votre appareil.',
    bodyVariantReason: 'Définit la silhouette et les images affichées dans l’application.',
    birthYearReason:
      'Sert à calculer la récupération et à décider si les programmes suggérés doivent lui laisser plus de place.',
    experienceLevelReason:
      'Sert à adapter les exercices suggérés et la quantité de stimulation qui suffit à votre niveau.',
    preferredWeightUnitReason:
      'Unité principale des suggestions et des poids ordinaires. L’équipement gradué dans une autre unité affiche les deux valeurs et s’enregistre dans la sienne.',
    weightDisplayModeReason:
      'Définit comment Tovrik affiche et enregistre le poids quand un exercice utilise plusieurs éléments, quel que soit le lieu d’entraînement.',
    heightReason: 'Sert, avec le poids corporel, à afficher votre IMC.',
    editBodyVariant: 'Modifier la silhouette',
    editBirthYear: 'Modifier l’année de naissance',
    editExperienceLevel: 'Modifier le niveau d’entraînement',
    editPreferredWeightUnit: 'Modifier l’unité de poids préférée',
    editWeightDisplayMode: 'Modifier la saisie du poids',
    editPrioritizedMuscleGroups: 'Modifier les groupes musculaires prioritaires',
    editHeight: 'Modifier la taille',
    editLanguage: 'Modifier la langue de l’application',
    editDrillLanguage: 'Modifier la langue des noms d’exercices',
    editTheme: 'Modifier l’apparence',
  },
  groups: {
    training: 'Votre entraînement',
    personal: 'À propos de vous',
    app: 'Réglages de l’application',
    account: 'Compte',
  },
  categoryDescriptions: {
    training: 'Expérience, priorités et saisie du poids',
    personal: 'Silhouette, année de naissance et taille',
    app: 'Langue et apparence',
    account: 'Déconnexion et suppression du compte',
  },
} as const satisfies Translation<typeof english>
