/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '4963c1c4440edd47c35b0bd27f678260d39bc85348f8837f4db3aeca07065ff3'
