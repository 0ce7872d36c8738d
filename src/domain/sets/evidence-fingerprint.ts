import type { LoadModeDrill } from '../units/load-modes'

export const drillEvidenceSchemaVersion = 9

type FingerprintedDrill = { id: number } & Pick<LoadModeDrill, 'unitId' | 'calisthenics' | 'percentOwnWeight'>

/** Everything about a drill that its capacity evidence was computed from. */
export function drillEvidenceFingerprint(drill: FingerprintedDrill): string {
  const { id, unitId, calisthenics, percentOwnWeight } = drill
  return ['drill-capacity-evidence-v1', id, unitId, calisthenics ? 1 : 0, percentOwnWeight ?? 'null'].join(':')
}

/** False for evidence of an older schema, and for evidence from before the drill was changed. */
export function isDrillEvidenceCurrent(
  evidence: { evidenceSchemaVersion?: unknown; drillEvidenceInputFingerprint?: unknown } | null | undefined,
  drill: FingerprintedDrill,
): boolean {
  return (
    evidence?.evidenceSchemaVersion === drillEvidenceSchemaVersion &&
    evidence.drillEvidenceInputFingerprint === drillEvidenceFingerprint(drill)
  )
}
