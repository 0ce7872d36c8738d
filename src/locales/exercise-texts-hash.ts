/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = 'dc0220aa223465d212cb3db73ffe821ffe6a5c1ce9d7f645a62666be75938d2a'
