import { captureAccountGeneration } from './account-generation'

export interface SharedRequests<Result, Key = void> {
  /** Joins the running request of this key, or starts it. `isCurrent` turns false at an account boundary. */
  share(key: Key, start: (isCurrent: () => boolean) => Promise<Result>): Promise<Result>
  running(key: Key): Promise<Result> | null
}

/** One request at a time for each key. A request of a former account is never shared with the next. */
export function createSharedRequests<Result, Key = void>(): SharedRequests<Result, Key> {
  const requests = new Map<Key, { result: Promise<Result>; isCurrent: () => boolean }>()

  function running(key: Key) {
    const request = requests.get(key)
    return request?.isCurrent() ? request.result : null
  }

  return {
    running,
    share(key, start) {
      const shared = running(key)
      if (shared !== null) return shared
      const isCurrent = captureAccountGeneration()
      const result: Promise<Result> = start(isCurrent).finally(() => {
        if (requests.get(key)?.result === result) requests.delete(key)
      })
      requests.set(key, { result, isCurrent })
      return result
    },
  }
}
