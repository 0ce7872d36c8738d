import { canonicalHash, canonicalHashInSteps } from '../basics/canonical-hash'
import { isFiniteNumber, isNonEmptyText, isRecord, recordOrEmpty } from '../basics/unknown-values'
import type { RecommendationStartupManifest } from '../profile/recommendation-startup-manifest'
import { drillEvidenceSchemaVersion } from '../sets/evidence-fingerprint'
import {
  type RecommendationEvidence,
  type RecommendationSnapshot,
  type RecommendationSnapshotManifest,
  recommendationSchemaVersion,
} from './snapshot-types'

const keyFields = [
  'builtFromSourceMutationRevision',
  'repairEpoch',
  'schemaVersion',
  'catalogVersion',
  'systemCatalogVersion',
  'referenceDate',
  'timeZone',
  'contentHash',
] as const

/** The first of these in which two manifests differ tells which is the newer. */
const recencyFields = ['builtFromSourceMutationRevision', 'repairEpoch', 'referenceDate', 'generatedAt'] as const

/** Hashing a megabyte of evidence is slow, and a snapshot is replaced, never changed. */
const verdicts = new WeakMap<object, boolean>()

/** Leaves `generatedAt` out, so that the same evidence built twice has the same key. */
function recommendationSnapshotKey(manifest: Partial<Record<(typeof keyFields)[number], unknown>>): string {
  return canonicalHash(Object.fromEntries(keyFields.map((field) => [field, manifest[field]])))
}

/** Gives evidence the manifest, with both hashes, that `isValidRecommendationSnapshot` asks for. */
export function sealRecommendationSnapshot(
  origin: Omit<RecommendationSnapshotManifest, 'schemaVersion' | 'contentHash' | 'snapshotKey'>,
  evidence: RecommendationEvidence,
): RecommendationSnapshot {
  const manifest = { ...origin, schemaVersion: recommendationSchemaVersion, contentHash: canonicalHash(evidence) }
  return { manifest: { ...manifest, snapshotKey: recommendationSnapshotKey(manifest) }, evidence }
}

/** Whether a stored or received snapshot is intact. One that local days were laid over no longer is. */
export function isValidRecommendationSnapshot(value: unknown): value is RecommendationSnapshot {
  if (!isRecord(value)) return false
  const verdict = verdicts.get(value) ?? isIntact(value)
  verdicts.set(value, verdict)
  return verdict
}

/** For a copy of a snapshot that was found intact. */
export function trustRecommendationSnapshot(value: unknown): void {
  if (isReadableRecommendationSnapshot(value)) verdicts.set(value, true)
}

/** Does the slow part of `isValidRecommendationSnapshot` beforehand, with pauses. For a value parsed from JSON. */
export async function checkRecommendationSnapshotInSteps(value: unknown, pause: () => Promise<void>): Promise<void> {
  if (!isReadableRecommendationSnapshot(value) || verdicts.has(value)) return
  verdicts.set(value, fitsContentHash(value.manifest, await canonicalHashInSteps(value.evidence, pause)))
}

/** The cheap part of `isValidRecommendationSnapshot`: the shape alone, without the hashes. */
export function isReadableRecommendationSnapshot(value: unknown): value is RecommendationSnapshot {
  const { manifest, evidence } = recordOrEmpty(value)
  if (!isRecord(manifest) || !isRecord(evidence) || manifest.schemaVersion !== recommendationSchemaVersion) return false
  if (!Array.isArray(evidence.recentDays) || !Array.isArray(evidence.drillEvidence)) return false
  return evidence.drillEvidence.every(isReadableDrillEvidence)
}

function fitsContentHash(manifest: RecommendationSnapshotManifest, contentHash: string): boolean {
  return recommendationSnapshotKey(manifest) === manifest.snapshotKey && contentHash === manifest.contentHash
}

function isIntact(value: unknown): boolean {
  if (!isReadableRecommendationSnapshot(value)) return false
  try {
    return fitsContentHash(value.manifest, canonicalHash(value.evidence))
  } catch {
    return false
  }
}

function isReadableDrillEvidence(entry: unknown): boolean {
  return (
    isRecord(entry) &&
    entry.evidenceSchemaVersion === drillEvidenceSchemaVersion &&
    isNonEmptyText(entry.drillEvidenceInputFingerprint) &&
    isFiniteNumber(entry.totalWorkSetCount) &&
    entry.totalWorkSetCount >= 0
  )
}

/** Whether a received snapshot replaces the one that is held. */
export function isNewerRecommendationSnapshot(
  held: RecommendationSnapshot | null | undefined,
  received: RecommendationSnapshot,
): boolean {
  if (!held) return true
  if (held.manifest.snapshotKey === received.manifest.snapshotKey) return false
  const field = recencyFields.find((name) => held.manifest[name] !== received.manifest[name])
  return field !== undefined && received.manifest[field] > held.manifest[field]
}

/** Whether this is the snapshot that the server last published, with no newer one due. */
export function snapshotMatchesPublishedStatus(
  snapshot: RecommendationSnapshot | null | undefined,
  status: RecommendationStartupManifest | null | undefined,
): boolean {
  if (!snapshot || !status?.recommendationProfileReady || status.requiresRefresh || status.refreshPending) return false
  const { manifest } = snapshot
  return (
    status.publishedSnapshotKey === manifest.snapshotKey &&
    status.sourceMutationRevision === manifest.builtFromSourceMutationRevision &&
    status.publishedFromSourceMutationRevision === manifest.builtFromSourceMutationRevision &&
    status.repairEpoch === manifest.repairEpoch &&
    status.timeZone === manifest.timeZone &&
    status.schemaVersion === manifest.schemaVersion &&
    status.currentReferenceDate === manifest.referenceDate
  )
}
