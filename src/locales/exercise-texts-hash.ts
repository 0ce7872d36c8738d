/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = 'f00bd8d7e663084010a6a26420386f6212520ada11941d295c41720133a0f8b7'
