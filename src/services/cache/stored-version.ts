const datePattern = /^\d{4}-\d\d-\d\d/

/**
 * Whether a stored record's version, which begins with its date, is one that only a later release knows. A page may come from
 * the network and store its records before the worker has that release's files. The next start offline then runs this one.
 * It shows what it can read of such a record, and writes nothing in its place before the backend has given all of it anew.
 */
export function isLaterVersion(version: unknown, ownVersion: string, formerVersions: readonly string[]): boolean {
  const isKnown = version === ownVersion || formerVersions.some((former) => former === version)
  const date = datePattern.exec(String(version))?.[0]
  return date !== undefined && !isKnown && date >= ownVersion.slice(0, date.length)
}
