/** True where the local identity service stands in for the provider. A deployment build holds nothing behind it. */
declare const __LOCAL_SIGN_IN__: boolean

/** Read it through `buildSettings`. */
declare const __BUILD_SETTINGS__: import('./services/build-settings').BuildSettings
