/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = '9d301ee557eaf167777ed60388bf92652a42ac653384a161eb9648a8bd06fac9'
