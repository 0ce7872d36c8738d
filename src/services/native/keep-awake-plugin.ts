import { nativePlugin } from './plugin-registry'

interface KeepAwakePlugin {
  setEnabled(options: { enabled: boolean }): Promise<void>
}

/** Keeps the phone's screen on. Does nothing in a browser. */
export const KeepAwake: KeepAwakePlugin = {
  setEnabled: async (options) => nativePlugin<KeepAwakePlugin>('KeepAwake')?.setEnabled(options),
}
