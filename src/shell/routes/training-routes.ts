import type { RouteRecordRaw } from 'vue-router'

/** Turns records with paths relative to "/training" into top-level records of the training area. */
export function wrapTrainingRoutes(records: readonly RouteRecordRaw[]): RouteRecordRaw[] {
  return records.map((record) => ({
    ...record,
    path: record.path ? `/training/${record.path}` : '/training',
    meta: { ...record.meta, training: true },
  }))
}
