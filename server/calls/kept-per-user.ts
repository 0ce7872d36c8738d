import type { Database } from '../database/database'
import type { UserScope } from './user-scope'

const keptUserCount = 8

/** A place in memory for what can be worked out again from the tables. Only the latest few users have one. */
export function keptPerUser<Value>() {
  const byDatabase = new WeakMap<Database, Map<string, Value>>()
  return {
    get: ({ db, userId }: UserScope) => byDatabase.get(db)?.get(userId),
    set({ db, userId }: UserScope, value: Value): void {
      const others = [...(byDatabase.get(db) ?? [])].filter(([id]) => id !== userId)
      byDatabase.set(db, new Map(others.slice(1 - keptUserCount)).set(userId, value))
    },
  }
}
