import { isLocalHost } from './local-host'

const storageKey = 'korvu-dev-fail-api'

function failingEndpoints(): string {
  const asked = new URLSearchParams(location.search).get('dev_fail_api')?.trim()
  if (asked === undefined) return localStorage.getItem(storageKey) ?? ''
  if (asked) localStorage.setItem(storageKey, asked)
  else localStorage.removeItem(storageKey)
  return asked
}

/** On a local host, "?dev_fail_api=fetch_day,sync_client" makes those calls fail until an empty value ends it. */
export function isDevForcedFailure(path: string): boolean {
  if (!isLocalHost(location.hostname)) return false
  const name = path.replace(/^\/+/, '')
  return failingEndpoints()
    .split(',')
    .some((entry) => entry.trim() !== '' && [path, name, `/${name}`].includes(entry.trim()))
}
