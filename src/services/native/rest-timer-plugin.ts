import { nativePlugin } from './plugin-registry'

export type RestAlertMode = 'sound' | 'vibration' | 'off'

export interface RestAlert {
  startedAtMs: number
  restSeconds: number
  drillName: string | null
}

/** The templates keep "{time}" and "{drill}": the plugin fills them while it counts down. */
export interface RestTimerTexts {
  progressTitle: string
  nextSetInTemplate: string
  drillReadyInTemplate: string
  finishedTitle: string
  finishedBody: string
  finishedBodyWithDrillTemplate: string
  channelName: string
  channelDescription: string
}

interface RestTimerPlugin {
  start(options: RestAlert & RestTimerTexts & { mode: RestAlertMode }): Promise<{ started: boolean }>
  cancel(): Promise<void>
  getTimer(): Promise<{ timer?: RestAlert | null }>
  configure(options: { mode: RestAlertMode }): Promise<void>
  notificationsEnabled(options: { mode: RestAlertMode }): Promise<{ enabled: boolean }>
  openSettings(options: { mode: RestAlertMode }): Promise<void>
}

const plugin = () => nativePlugin<RestTimerPlugin>('RestTimer')

/** The native rest countdown with its notifications. In a browser nothing starts and nothing runs. */
export const RestTimer: RestTimerPlugin = {
  start: async (options) => plugin()?.start(options) ?? { started: false },
  cancel: async () => plugin()?.cancel(),
  getTimer: async () => plugin()?.getTimer() ?? { timer: null },
  configure: async (options) => plugin()?.configure(options),
  notificationsEnabled: async (options) => plugin()?.notificationsEnabled(options) ?? { enabled: false },
  openSettings: async (options) => plugin()?.openSettings(options),
}
