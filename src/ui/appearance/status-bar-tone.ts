export type StatusBarTone = 'light' | 'dark'

/** Fired on the window when the tone was set; the native shell then restyles the status bar. */
export const nativeStatusBarToneEvent = 'tovrik:native-status-bar-tone'

const toneAttribute = 'data-native-status-bar-tone'

/** Says whether the ground under the status bar is light or dark. */
export function setNativeStatusBarTone(tone: StatusBarTone): void {
  document.documentElement.setAttribute(toneAttribute, tone)
  window.dispatchEvent(new Event(nativeStatusBarToneEvent))
}

export function readNativeStatusBarTone(): StatusBarTone {
  return document.documentElement.getAttribute(toneAttribute) === 'light' ? 'light' : 'dark'
}
