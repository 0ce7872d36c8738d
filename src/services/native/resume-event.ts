/** Fired on the window when the native app has become active again. */
export const nativeResumeEvent = 'korvu:native-resume'
