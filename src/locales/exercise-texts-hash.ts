/**
 * Names the catalogue source that the built-in exercise texts were taken from. The catalogue script writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '4f53cda18c2baa0c0354bb5f9a3ecbe5ed12ab4d8e11ba873c2f11161202b945'
