/*
 * Checks how recommendation snapshots are sealed, verified, ranked by age and matched against a
 * published status. A small builder puts partial evidence through the real
 * `sealRecommendationSnapshot`, so both hashes fit whatever fields a case sets. One such snapshot,
 * `held`, is the sound one that the cases alter, rank against others or match with a status.
 */
import { describe, expect, test } from 'vitest'
import { canonicalHash } from '../basics/canonical-hash'
import {
  isNewerRecommendationSnapshot,
  isValidRecommendationSnapshot,
  sealRecommendationSnapshot,
  snapshotMatchesPublishedStatus,
} from './snapshot-check'
import type { DrillEvidenceEntry, RecommendationEvidence, RecommendationSnapshotManifest } from './snapshot-types'

const origin = {
  builtFromSourceMutationRevision: 9,
  repairEpoch: 1,
  catalogVersion: 'c1',
  systemCatalogVersion: 's1',
  referenceDate: '2026-03-02',
  timeZone: 'Europe/Oslo',
  generatedAt: '2026-03-02T08:00:00.000Z',
}

function snapshot(manifest: Partial<RecommendationSnapshotManifest> = {}, entry: Partial<DrillEvidenceEntry> = {}) {
  const drill = {
    drillId: 1,
    evidenceSchemaVersion: 9,
    drillEvidenceInputFingerprint: 'f',
    totalWorkSetCount: 3,
    ...entry,
  }
  const evidence: object = { recentDays: [], drillEvidence: [drill] }
  // The cast is needed because the drill carries just the fields that the validity check reads.
  // Sealing comes last, so a bad field given here has matching hashes and can be refused for its
  // shape alone.
  return sealRecommendationSnapshot({ ...origin, ...manifest }, evidence as RecommendationEvidence)
}

const held = snapshot()
/**
 * Changes the manifest without sealing again, so the old `snapshotKey` stays. The copy is a new
 * object, which matters because verdicts are remembered by object.
 */
const withManifest = (fields: object) => ({ ...held, manifest: { ...held.manifest, ...fields } })

test('the key covers the manifest except for the time of building', () => {
  // The fields stand in another order than in `keyFields`, and `generatedAt` is present as
  // undefined, so the equality needs `canonicalHash` to disregard both.
  const keyed = { ...origin, generatedAt: undefined, schemaVersion: 13, contentHash: canonicalHash(held.evidence) }
  expect(held.manifest.snapshotKey).toBe(canonicalHash(keyed))
})

describe('an intact snapshot', () => {
  const circular: Record<string, unknown> = { ...held.evidence }
  // The two lists are still there, so the shape check passes and the value gets as far as hashing.
  // The answer must then be false, not an exception.
  circular.self = circular

  test.each([
    ['after a trip as JSON', JSON.parse(JSON.stringify(held)), true],
    ['with another time of building', withManifest({ generatedAt: '2027-01-01T00:00:00.000Z' }), true],
    ['with another time zone', withManifest({ timeZone: 'UTC' }), false],
    ['with altered evidence', { ...held, evidence: snapshot({}, { totalWorkSetCount: 4 }).evidence }, false],
    ['of an older schema', withManifest({ schemaVersion: 12 }), false],
    ['with older drill evidence', snapshot({}, { evidenceSchemaVersion: 8 }), false],
    ['without a fingerprint', snapshot({}, { drillEvidenceInputFingerprint: '' }), false],
    ['with a negative set count', snapshot({}, { totalWorkSetCount: -1 }), false],
    ['that cannot be hashed', { ...held, evidence: circular }, false],
    ['that is missing', null, false],
  ])('%s', (_, value, isValid) => {
    expect(isValidRecommendationSnapshot(value)).toBe(isValid)
  })
})

// The first differing recency field decides alone: revision 8 loses to 9 although its epoch is 2
// against 1. Where just the catalogue differs, no recency field does, and the held snapshot stays.
test.each([
  ['the same key, built later', { generatedAt: '2026-03-02T09:00:00.000Z' }, false],
  ['revision 10 after 9', { builtFromSourceMutationRevision: 10 }, true],
  ['an older revision of a later epoch', { builtFromSourceMutationRevision: 8, repairEpoch: 2 }, false],
  ['a later date', { referenceDate: '2026-03-03' }, true],
  ['another catalogue, built later', { catalogVersion: 'c2', generatedAt: '2026-03-02T09:00:00.000Z' }, true],
  ['another catalogue, built at once', { catalogVersion: 'c2' }, false],
])('a received snapshot with %s', (_, manifest, isNewer) => {
  expect(isNewerRecommendationSnapshot(held, snapshot(manifest))).toBe(isNewer)
})

test.each([
  [{}, true],
  [{ refreshPending: true }, false],
  [{ requiresRefresh: true }, false],
  [{ sourceMutationRevision: 10 }, false],
  [{ currentReferenceDate: '2026-03-03' }, false],
])('the published status %o matches: %s', (fields, matches) => {
  // Agrees with `held` in all the compared fields, as the empty first case proves, so each later
  // case fails through the one field it overrides.
  const status = {
    recommendationProfileReady: true,
    requiresRefresh: false,
    refreshPending: false,
    publishedSnapshotKey: held.manifest.snapshotKey,
    sourceMutationRevision: 9,
    publishedFromSourceMutationRevision: 9,
    repairEpoch: 1,
    currentReferenceDate: '2026-03-02',
    timeZone: 'Europe/Oslo',
    schemaVersion: 13,
  }
  expect(snapshotMatchesPublishedStatus(held, { ...status, ...fields })).toBe(matches)
})
