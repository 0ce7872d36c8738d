/**
 * Names the catalogue source that the built-in exercise texts were taken from. `npm run catalogue` writes both;
 * the hash stands apart so that asking the backend with it doesn't load the texts.
 */
export const builtInCatalogSourceHash = 'd822f7f061d0c5f794eed1f9d357f5b2db973080d7bd58d008a8510de8a20417'
