import * as v from 'valibot'
import type { FetchDrillReply } from '@/domain/api/drill-wire'
import type { CatalogPayload } from '@/domain/catalog/catalog-payload'
import { notFound } from '../../calls/call-error'
import { defineOpenCall, notModified, type OpenCall, requireUserInStep } from '../../calls/define-call'
import { readRevisions } from '../../calls/revisions'
import { queryNumberShape } from '../../calls/shapes'
import { readOwnDrillGroups, readOwnDrills } from './own-drill-store'
import { systemCatalogue } from './system-catalogue'
import { catalogVersionOf, readUserCatalogue } from './user-catalogue'

/** A bad token is refused, not ignored: its holder would take the answer for their whole catalogue. */
const optionalUser = (call: OpenCall) => (call.bearer === null ? null : requireUserInStep(call))

const fetchCatalog = defineOpenCall(
  {
    method: 'GET',
    path: '/fetch_catalog',
    input: v.object({ v: v.optional(v.string()), bundledSourceHash: v.optional(v.string()) }),
  },
  (call, query): CatalogPayload | typeof notModified => {
    const user = optionalUser(call)
    const { payload, translatedPayload, hash } = systemCatalogue()
    const catalogVersion = user
      ? catalogVersionOf(user.userId, readRevisions(user).domainRevisions.catalog)
      : payload.catalogVersion
    if (query.v === catalogVersion) return notModified
    const system = query.bundledSourceHash === hash ? payload : translatedPayload
    // Frozen, since it goes to everyone who has no exercises of their own.
    if (catalogVersion === payload.catalogVersion) return Object.freeze(system)
    return {
      ...system,
      catalogVersion,
      ...(user && {
        drills: [...system.drills, ...readOwnDrills(user)],
        drill_groups: [...system.drill_groups, ...readOwnDrillGroups(user)],
      }),
    }
  },
)

const fetchDrill = defineOpenCall(
  { method: 'GET', path: '/fetch_drill', input: v.object({ drillId: queryNumberShape }) },
  (call, { drillId }): FetchDrillReply => {
    const user = optionalUser(call)
    const { describedDrills, payload } = systemCatalogue()
    const drill = (user ? readUserCatalogue(user).drills : describedDrills).find(({ id }) => id === drillId)
    if (!drill) throw notFound('drill')
    return { drill, catalogSourceHash: payload.catalogSourceHash }
  },
)

export const catalogueCalls = [fetchCatalog, fetchDrill]
