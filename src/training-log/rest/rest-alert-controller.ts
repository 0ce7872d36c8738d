import { shallowReactive } from 'vue'
import { isOneOf, isPositiveNumber } from '@/domain/basics/unknown-values'
import type { RestAlert, RestAlertMode } from '@/services/native/rest-timer-plugin'

/** A rest without a known length takes the place of the former alert, and raises none itself. */
export interface RestAlertRequest extends Omit<RestAlert, 'restSeconds'> {
  restSeconds: number | null
}

/** What the controller needs of the phone. */
export interface RestAlertPlatform {
  available(): boolean
  readMode(): string | null
  writeMode(mode: RestAlertMode): void
  /** Null while the user has not decided. */
  permission(prompt: boolean, mode: RestAlertMode): Promise<boolean | null>
  configure(mode: RestAlertMode): Promise<void>
  /** The alert that the phone still holds, perhaps from before a restart. */
  pending(): Promise<RestAlert | null>
  cancel(): Promise<void>
  schedule(alert: RestAlert, mode: RestAlertMode): Promise<void>
  reportClientError(error: unknown): void
}

interface RestAlertStatus {
  mode: RestAlertMode
  /** The notification permission; null while it is not known. */
  allowed: boolean | null
  /** The last permission check ended in an error. */
  permissionFailed: boolean
  /** The last scheduling work ended in an error. */
  failed: boolean
}

/** Its status is observable. Only `setMode` ever rejects. */
export interface RestAlertController extends Readonly<RestAlertStatus> {
  schedule(request: RestAlertRequest): Promise<void>
  cancel(): Promise<void>
  /** Rejects, with nothing changed, when the mode can't be stored. */
  setMode(mode: RestAlertMode): Promise<void>
  /** Reads the permission again, and raises the running rest's alert if that has become possible. */
  refreshPermission(): Promise<void>
}

const modes: readonly RestAlertMode[] = ['sound', 'vibration', 'off']

function storedMode(platform: RestAlertPlatform): RestAlertMode {
  try {
    const mode = platform.readMode()
    if (isOneOf(modes, mode)) return mode
  } catch (error) {
    platform.reportClientError(error)
  }
  return 'sound'
}

function isStillToCome(request: RestAlertRequest | null): request is RestAlert {
  if (!request || !isPositiveNumber(request.restSeconds) || !isPositiveNumber(request.startedAtMs)) return false
  return request.startedAtMs + request.restSeconds * 1000 > Date.now()
}

/** Keeps the one pending alert. Calls to the phone run one after the other, and the latest request wins. */
export function createRestAlertController(platform: RestAlertPlatform): RestAlertController {
  const status = shallowReactive<RestAlertStatus>({
    mode: storedMode(platform),
    allowed: null,
    permissionFailed: false,
    failed: false,
  })
  let remembered: RestAlertRequest | null = null
  let schedulingGeneration = 0
  let permissionGeneration = 0
  let chain = Promise.resolve()

  function onChain(task: () => Promise<void>): Promise<void> {
    if (!platform.available()) return chain
    chain = chain.then(task).catch((error: unknown) => {
      status.failed = true
      platform.reportClientError(error)
    })
    return chain
  }

  async function checkPermission(prompt: boolean, isCurrent: () => boolean): Promise<boolean> {
    try {
      const allowed = await platform.permission(prompt, status.mode)
      if (!isCurrent()) return false
      Object.assign(status, { allowed, permissionFailed: false })
      return allowed === true
    } catch (error) {
      if (!isCurrent()) return false
      Object.assign(status, { allowed: null, permissionFailed: true })
      platform.reportClientError(error)
      return false
    }
  }

  function applyMode({ prompt, restore }: { prompt: boolean; restore: boolean }): Promise<void> {
    const generation = ++schedulingGeneration
    const isCurrent = () => generation === schedulingGeneration
    Object.assign(status, { failed: false, permissionFailed: false })
    return onChain(async () => {
      if (isCurrent() && restore && !remembered && status.mode !== 'off') {
        const pending = await platform.pending()
        if (isCurrent()) remembered = pending
      }
      if (isCurrent()) await platform.cancel()
      if (isCurrent()) await platform.configure(status.mode)
      if (!isCurrent() || status.mode === 'off' || !(await checkPermission(prompt, isCurrent))) return
      if (isCurrent() && isStillToCome(remembered)) await platform.schedule(remembered, status.mode)
    })
  }

  function schedule(request: RestAlertRequest) {
    remembered = { ...request }
    return applyMode({ prompt: true, restore: false })
  }

  function cancel() {
    remembered = null
    schedulingGeneration += 1
    return onChain(() => platform.cancel())
  }

  async function setMode(mode: RestAlertMode) {
    platform.writeMode(mode)
    Object.assign(status, { mode, allowed: null })
    await applyMode({ prompt: true, restore: true })
  }

  async function refreshPermission() {
    const scheduling = schedulingGeneration
    const permission = ++permissionGeneration
    const isCurrent = () => scheduling === schedulingGeneration && permission === permissionGeneration
    let isUnblocked = false
    await onChain(async () => {
      const wasBlocked = status.allowed === false || status.permissionFailed
      isUnblocked = isCurrent() && (await checkPermission(false, isCurrent)) && wasBlocked
    })
    // Outside the task above: work on the chain can't wait for work behind it.
    if (isUnblocked && isCurrent() && status.mode !== 'off') await applyMode({ prompt: false, restore: true })
  }

  return Object.assign(status, { schedule, cancel, setMode, refreshPermission })
}
