/** How far this device's clock is known to run ahead of the server's. */
let aheadMs = 0

export function noteServerTime(serverNow: string): void {
  aheadMs = Date.now() - Date.parse(serverNow)
}

/** The time for what depends on other devices' clocks too. */
export function serverNowMs(): number {
  return Date.now() - aheadMs
}
