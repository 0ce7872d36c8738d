/*
 * Turns drill operations into requests: reading the catalogue, a drill or its history, adding and
 * updating drills, and storing lists and notes. Changes pass through `withMutationId`, which keeps
 * the caller's id or makes one. A new drill first goes through `addDrillRequestOf`, while the
 * other changes send their arguments as they are.
 */
import type {
  AddDrillReply,
  AddDrillRequest,
  CustomDrillDraft,
  DrillIdsReply,
  DrillNoteReply,
  DrillUpdate,
  FetchDrillReply,
  UpdateDrillsReply,
} from '@/domain/api/drill-wire'
import type { PageRequest } from '@/domain/api/shared-wire'
import { finiteOrNull } from '@/domain/basics/unknown-values'
import type { CatalogPayload } from '@/domain/catalog/catalog-payload'
import type { DrillHistoryPage } from '@/domain/drill-insights/drill-insights-types'
import { builtInCatalogSourceHash } from '@/locales/exercise-texts-hash'
import type { SessionCredential } from '@/services/auth/credentials'
import { apiGet, apiGetIfChanged, apiPost, apiPut, type OptionalCredential } from '../transport'
import { pageQuery, withMutationId, withPlainFailure } from './request-parts'

/**
 * Brings a draft from a form into the shape of the wire. Flags become 1 or 0, with a missing one
 * as 0, and most other gaps become null or an empty list. For example, ' Dip ' with a share of '0'
 * gives the label 'Dip' and the number 0, while a share of '' gives null. `groupTarget` and
 * `clientMutationId` may stay undefined, and JSON then leaves them out.
 */
export function addDrillRequestOf(draft: CustomDrillDraft): AddDrillRequest {
  return {
    label: draft.desc.trim(),
    categoryId: Number(draft.categoryId),
    unitId: finiteOrNull(draft.unitId),
    calisthenics: draft.calisthenics ? 1 : 0,
    machine: draft.machine ? 1 : 0,
    percentOwnWeight: finiteOrNull(draft.percentOwnWeight),
    image: draft.image ?? null,
    equipmentDetails: draft.equipmentDetails ?? [],
    defaultEquipmentCount: draft.defaultEquipmentCount ?? null,
    equipmentVisualKey: draft.equipmentVisualKey ?? null,
    customEquipment: draft.customEquipment ?? null,
    loadModifier: draft.loadModifier ?? null,
    movementPattern: draft.movementPattern ?? null,
    centers: draft.centers ?? [],
    fulldesc: draft.fulldesc ?? null,
    groupTarget: draft.groupTarget,
    groupedDisplayNameEn: draft.groupedDisplayNameEn ?? null,
    groupedDisplayNameNo: draft.groupedDisplayNameNo ?? null,
    baseLabelEn: draft.baseLabelEn ?? null,
    baseLabelNo: draft.baseLabelNo ?? null,
    nameModifiers: draft.nameModifiers ?? [],
    titleBadges: draft.titleBadges ?? [],
    muscleGroups: Array.isArray(draft.muscleGroups) ? draft.muscleGroups : [],
    seedDrillId: draft.seedDrillId ?? null,
    clientDrillId: draft.clientDrillId ?? null,
    clientGroupId: draft.clientGroupId ?? null,
    clientMutationId: draft.clientMutationId,
  }
}

/**
 * Builds the call for one list of drill ids, so the three lists differ just in their path.
 * `basedOn` comes last: a caller that has it but no mutation id passes undefined in between.
 */
function drillListEndpoint(path: string) {
  return (
    credential: SessionCredential,
    drillIds: readonly number[],
    clientMutationId?: string,
    basedOn?: readonly number[],
  ) => apiPost<DrillIdsReply>(path, ['drillIds'], credential, withMutationId({ drillIds, basedOn, clientMutationId }))
}

/**
 * `ApiClient` spreads this object among the other groups, so a name used again in a later group
 * would silently replace the one here.
 */
export const drillEndpoints = {
  /** Null when `version` is still the current one. */
  fetchCatalog: (version?: string | null, credential?: OptionalCredential) =>
    withPlainFailure(
      'fetch_catalog',
      apiGetIfChanged<CatalogPayload>('/fetch_catalog', ['drills', 'catalogVersion'], credential, {
        bundledSourceHash: builtInCatalogSourceHash,
        v: version || null,
      }),
    ),

  // Query values are text, hence the `String`.
  fetchDrill: (drillId: number, credential?: OptionalCredential) =>
    apiGet<FetchDrillReply>('/fetch_drill', ['drill'], credential, { drillId: String(drillId) }),

  fetchDrillHistory: (credential: SessionCredential, drillId: number, page: PageRequest = {}) =>
    apiGet<DrillHistoryPage>('/fetch_drill_history', ['historyGroups'], credential, {
      drillId: String(drillId),
      ...pageQuery(page),
    }),

  // The id in the reply is required as well as `success`.
  addDrill: (credential: SessionCredential, draft: CustomDrillDraft) =>
    apiPost<AddDrillReply>('/add_drill', ['success', 'id'], credential, withMutationId(addDrillRequestOf(draft))),

  // The one PUT here; several drills share a single mutation id.
  updateDrills: (credential: SessionCredential, drills: readonly DrillUpdate[], clientMutationId?: string) =>
    apiPut<UpdateDrillsReply>('/update_drills', ['success'], credential, withMutationId({ drills, clientMutationId })),

  setFavoriteDrills: drillListEndpoint('/set_favorite_drills'),
  setHiddenDrills: drillListEndpoint('/set_hidden_drills'),
  setNeverSuggestDrills: drillListEndpoint('/set_never_suggest_drills'),

  // The note is sent untrimmed, and an empty one is sent too.
  setDrillNote: (credential: SessionCredential, drillId: number, note: string, clientMutationId?: string) =>
    apiPost<DrillNoteReply>(
      '/set_drill_note',
      ['note'],
      credential,
      withMutationId({ drillId, note, clientMutationId }),
    ),
}
