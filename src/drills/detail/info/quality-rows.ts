/*
 * Describes how far a drill's suggested loads can be relied on: the estimated one-rep max, how
 * reliable such an estimate is, the history behind it and the confidence in the result. The caller
 * supplies the estimate as finished text and the evidence as counts. For drills that aren't logged
 * by reps and weight the list is empty.
 */
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { DrillEvidenceEntry } from '@/domain/plans/snapshot-types'
import type { LoadConfidence } from '@/domain/plans/suggestion-types'
import { weightReps } from '@/domain/units/unit-ids'
import { translate } from '@/services/i18n/translate'
import { type DrillMetadataRow, presentRows } from '../metadata-row'

export interface QualitySubject {
  drill: Pick<DrillRecord, 'unitId' | 'oneRmReliabilityTier'>
  oneRepMaxText: string | null
  /**
   * Null when there is no usable evidence, and then isUntrained decides how its absence is
   * explained.
   */
  evidence: Pick<DrillEvidenceEntry, 'totalHistoryDayCount' | 'totalWorkSetCount'> | null
  /** The lifter has never done the drill. */
  isUntrained: boolean
  confidence: LoadConfidence
}

const reliabilityKeys = {
  low: 'drill.metadataOneRmReliabilityLow',
  default: 'drill.metadataOneRmReliabilityDefault',
} as const

const confidenceKeys = {
  high: 'drill.suggestionBasisQualityHigh',
  medium: 'drill.suggestionBasisQualityMedium',
  low: 'drill.suggestionBasisQualityLow',
  none: 'drill.suggestionBasisQualityNone',
} as const

/**
 * Keeps two kinds of nothing apart: a drill that was never done, and one whose history isn't there
 * yet. With evidence, the days and work sets are joined into one text.
 */
function evidenceText({ evidence, isUntrained }: Pick<QualitySubject, 'evidence' | 'isUntrained'>): string {
  if (!evidence)
    return translate(isUntrained ? 'drill.noPreviousSessionForDrill' : 'drill.suggestionBasisEvidenceMissing')
  const { totalHistoryDayCount: days, totalWorkSetCount: sets } = evidence
  return [
    translate('drill.suggestionBasisEvidenceDays', { count: days }, days),
    translate('drill.suggestionBasisEvidenceSets', { count: sets }, sets),
  ].join(' · ')
}

/** How sure the suggested loads are, and what they rest on. None are suggested for a run or a plank. */
export function buildQualityRows({ drill, oneRepMaxText, confidence, ...basis }: QualitySubject): DrillMetadataRow[] {
  if (drill.unitId !== weightReps) return []
  const { oneRmReliabilityTier: reliability } = drill
  // A missing estimate is said in words, so its row stays.
  const estimate = oneRepMaxText ?? translate('drill.suggestionBasisOneRmUnavailable')
  // The reliability row goes when the drill has no tier. Evidence and quality have a text in every
  // case, "none" included.
  return presentRows([
    ['one-rm-estimate', translate('drill.suggestionBasisOneRmEstimate'), estimate],
    [
      'one-rm-reliability',
      translate('drill.metadataOneRmReliability'),
      reliability && translate(reliabilityKeys[reliability]),
    ],
    ['evidence', translate('drill.suggestionBasisEvidence'), evidenceText(basis)],
    ['quality', translate('drill.suggestionBasisQuality'), translate(confidenceKeys[confidence])],
  ])
}
