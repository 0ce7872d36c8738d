import { conditioningCategoryId, strengthCategoryIds } from '@/domain/catalog/drill-categories'
import type { TrainingRouteContext } from '@/services/route-context/training-route-context'

export type CreateBucket = NonNullable<TrainingRouteContext['createBucket']>
export type WizardStep =
  'search' | 'equipment_group' | 'movement' | 'plyo_preset' | 'tracking' | 'details' | 'equipment'

/** The step "search" has two faces: the choice of a type, and the name. */
export interface WizardPlace {
  step: WizardStep
  showBucketSelection: boolean
}

export const categoryIdsByBucket: Readonly<Record<CreateBucket, readonly number[]>> = {
  strength: strengthCategoryIds,
  cardio: [conditioningCategoryId],
  plyometrics: [13],
}

const buckets: readonly CreateBucket[] = ['strength', 'cardio', 'plyometrics']
const strengthSteps: readonly WizardStep[] = ['equipment_group', 'movement', 'equipment', 'details', 'tracking']
/** The type and the name. */
const openingStepCount = 2

const footerActionIdByStep = {
  search: 'confirm-search',
  equipment_group: 'confirm-equipment-group',
  movement: 'confirm-movement',
  plyo_preset: 'confirm-plyo-preset',
  tracking: 'confirm-tracking',
  details: 'confirm-details',
  equipment: 'confirm-equipment',
} as const

export type FooterActionId = (typeof footerActionIdByStep)[WizardStep] | 'confirm-bucket-selection' | 'confirm-editor'

export function bucketOfCategory(categoryId: number | null | undefined): CreateBucket | null {
  return buckets.find((bucket) => categoryIdsByBucket[bucket].some((id) => id === categoryId)) ?? null
}

/** The steps that follow the name. */
function createWizardSteps(
  bucket: CreateBucket | null,
  usesPlyoPreset: boolean,
  requiresEquipment: boolean,
): readonly WizardStep[] {
  if (bucket === null) return []
  if (bucket === 'strength') return strengthSteps
  const steps: WizardStep[] = ['tracking', 'details']
  if (bucket === 'plyometrics' && usesPlyoPreset) steps.unshift('plyo_preset')
  if (bucket === 'plyometrics' && requiresEquipment) steps.push('equipment')
  return steps
}

export function createWizardTotalSteps(
  bucket: CreateBucket | null,
  usesPlyoPreset: boolean,
  requiresEquipment: boolean,
): number {
  return createWizardSteps(bucket ?? 'strength', usesPlyoPreset, requiresEquipment).length + openingStepCount
}

/** Counted from 1. A step that the bucket lacks counts as the last. */
export function createWizardProgressStep(
  bucket: CreateBucket | null,
  usesPlyoPreset: boolean,
  requiresEquipment: boolean,
  step: WizardStep,
  showBucketSelection: boolean,
): number {
  if (step === 'search') return showBucketSelection ? 1 : 2
  const index = createWizardSteps(bucket, usesPlyoPreset, requiresEquipment).indexOf(step)
  return index < 0 ? createWizardTotalSteps(bucket, usesPlyoPreset, requiresEquipment) : index + 1 + openingStepCount
}

/** Null when the route names a step that the draft has not earned, as after a reload. */
export function createWizardStepForRoute(
  routeStep: string | null,
  bucket: CreateBucket | null,
  isStarted: boolean,
  usesPlyoPreset: boolean,
  requiresEquipment: boolean,
): WizardPlace | null {
  if (!routeStep || routeStep === '1') return { step: 'search', showBucketSelection: true }
  if (routeStep === '2' && bucket) return { step: 'search', showBucketSelection: false }
  if (!isStarted) return null
  const step = createWizardSteps(bucket, usesPlyoPreset, requiresEquipment)[Number(routeStep) - openingStepCount - 1]
  return step ? { step, showBucketSelection: false } : null
}

export function createWizardBackRouteStep(
  _bucket: CreateBucket | null,
  step: WizardStep,
  progressStep: number,
): string {
  if (step === 'search') return '1'
  if (step === 'plyo_preset' || step === 'equipment_group') return '2'
  return String(Math.max(1, progressStep - 1))
}

export function createWizardFooterActionId(
  showEditorSurface: boolean,
  mode: 'create' | 'edit',
  step: WizardStep,
  showBucketSelection: boolean,
): FooterActionId | null {
  if (showEditorSurface) return 'confirm-editor'
  if (mode !== 'create') return null
  return step === 'search' && showBucketSelection ? 'confirm-bucket-selection' : footerActionIdByStep[step]
}
