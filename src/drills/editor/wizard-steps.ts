import { conditioningCategoryId, plyometricsCategoryId, strengthCategoryIds } from '@/domain/catalog/drill-categories'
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
  plyometrics: [plyometricsCategoryId],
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

/** What a new exercise is, as far as it decides which questions the wizard asks. */
export interface WizardSubject {
  bucket: CreateBucket | null
  usesPlyoPreset: boolean
  requiresEquipment: boolean
}

/** The steps that follow the name. */
function createWizardSteps({ bucket, usesPlyoPreset, requiresEquipment }: WizardSubject): readonly WizardStep[] {
  if (bucket === null) return []
  if (bucket === 'strength') return strengthSteps
  const steps: WizardStep[] = ['tracking', 'details']
  if (bucket === 'plyometrics' && usesPlyoPreset) steps.unshift('plyo_preset')
  if (bucket === 'plyometrics' && requiresEquipment) steps.push('equipment')
  return steps
}

export function createWizardTotalSteps(subject: WizardSubject): number {
  const bucket = subject.bucket ?? 'strength'
  return createWizardSteps({ ...subject, bucket }).length + openingStepCount
}

/** Counted from 1. A step that the bucket lacks counts as the last. */
export function createWizardProgressStep(subject: WizardSubject, { step, showBucketSelection }: WizardPlace): number {
  if (step === 'search') return showBucketSelection ? 1 : 2
  const index = createWizardSteps(subject).indexOf(step)
  return index < 0 ? createWizardTotalSteps(subject) : index + 1 + openingStepCount
}

/** Null when the route names a step that the draft has not earned, as after a reload. */
export function createWizardStepForRoute(
  routeStep: string | null | undefined,
  subject: WizardSubject,
  isStarted: boolean,
): WizardPlace | null {
  if (!routeStep || routeStep === '1') return { step: 'search', showBucketSelection: true }
  if (routeStep === '2' && subject.bucket) return { step: 'search', showBucketSelection: false }
  if (!isStarted) return null
  const step = createWizardSteps(subject)[Number(routeStep) - openingStepCount - 1]
  return step ? { step, showBucketSelection: false } : null
}

export function createWizardBackRouteStep(step: WizardStep, progressStep: number): string {
  if (step === 'search') return '1'
  if (step === 'plyo_preset' || step === 'equipment_group') return '2'
  return String(Math.max(1, progressStep - 1))
}

/** Of the wizard; the editor's other faces have one button. */
export function createWizardFooterActionId({ step, showBucketSelection }: WizardPlace): FooterActionId {
  return step === 'search' && showBucketSelection ? 'confirm-bucket-selection' : footerActionIdByStep[step]
}
