import { nativePlugin } from './plugin-registry'

interface ScreenOrientationPlugin {
  setRotationAllowed(options: { allowed: boolean }): Promise<void>
}

/** Lets the phone rotate, or holds it in portrait. Does nothing in a browser. */
export const ScreenOrientation: ScreenOrientationPlugin = {
  setRotationAllowed: async (options) =>
    nativePlugin<ScreenOrientationPlugin>('ScreenOrientation')?.setRotationAllowed(options),
}
