/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = 'cfdeb0b1ee2d39ab9c0b22357ef664bcb72ea31dc410ab485276ea27fb91b4c9'
