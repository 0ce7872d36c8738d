/** The side of the body from which each muscle of the catalogue is seen best. */
export const muscleKeysByFilterSide: Readonly<Record<'front' | 'back', readonly string[]>> = {
  front: [
    'bryst',
    'biceps',
    'underarmer',
    'mage',
    'fremreLar',
    'skulder',
    'adduktorer',
    'abduktorer',
    'skraMage',
    'tibialis',
  ],
  back: ['ovreRygg', 'triceps', 'nedreRygg', 'bakreLar', 'rompe', 'legger', 'nakke', 'lats'],
}
