/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = 'a792a5a7c8cbedc416953c56e1bc2ade987c8178ea3cad7f1175ec88314d5b1d'
