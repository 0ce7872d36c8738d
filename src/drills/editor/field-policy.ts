/**
 * Decides which fields of the drill editor are editable, locked or hidden, from the context in
 * which the editor was opened. `buildDrillFieldPolicy` joins the rules of that context with the
 * flags for the wizard or the editing surface, and `completeDrillFieldPolicy` then adds a
 * `canChange` flag for each field. Whether a drill is a system drill matters only in an edit.
 */
export type DrillEditorContext =
  { kind: 'new_group' } | { kind: 'existing_group'; groupId: number } | { kind: 'edit'; drillId: number | null }

/**
 * Only `mode` bears on the `canChange` flags; a hidden field is as unchangeable as a locked one.
 */
interface DrillFieldRule {
  mode: 'editable' | 'locked' | 'hidden'
  source: 'draft' | 'group' | 'existing'
}

const editable: DrillFieldRule = { mode: 'editable', source: 'draft' }
const hidden: DrillFieldRule = { mode: 'hidden', source: 'draft' }
const ofGroup: DrillFieldRule = { mode: 'locked', source: 'group' }
const asStored: DrillFieldRule = { mode: 'locked', source: 'existing' }

/**
 * Each context starts from one rule for all fields and overrides some. A field added here gets a
 * rule everywhere, but its `canChange` flag has to be added by hand below.
 */
const everyField = (rule: DrillFieldRule) => ({
  group: rule,
  category: rule,
  trackingUnit: rule,
  movementPattern: rule,
  exerciseBaseLabel: rule,
  qualifier: rule,
  primaryEquipment: rule,
  supportEquipment: rule,
  customEquipment: rule,
  percentOwnWeight: rule,
  muscleDistribution: rule,
})

const faceFlags = (isWizard: boolean) => ({
  showFullCreateWizard: isWizard,
  showEditorPreview: !isWizard,
  showExerciseBaseLabelField: !isWizard,
  showQualifierField: !isWizard,
})

type FieldRules = ReturnType<typeof everyField>
export type DrillFieldPolicy = ReturnType<typeof completeDrillFieldPolicy>

/**
 * The flags are worked out from the joined rules, so the two can't disagree.
 */
function completeDrillFieldPolicy(rules: FieldRules & ReturnType<typeof faceFlags>) {
  const canChange = (field: keyof FieldRules) => rules[field].mode === 'editable'
  return {
    ...rules,
    showEditorSurface: !rules.showFullCreateWizard,
    canChangeGroup: canChange('group'),
    canChangeCategory: canChange('category'),
    canChangeTrackingUnit: canChange('trackingUnit'),
    canChangeMovementPattern: canChange('movementPattern'),
    canChangeExerciseBaseLabel: canChange('exerciseBaseLabel'),
    canChangeQualifier: canChange('qualifier'),
    canChangePrimaryEquipment: canChange('primaryEquipment'),
    canChangeSupportEquipment: canChange('supportEquipment'),
    canChangeCustomEquipment: canChange('customEquipment'),
    canChangePercentOwnWeight: canChange('percentOwnWeight'),
    canChangeMuscleDistribution: canChange('muscleDistribution'),
  }
}

/**
 * Later keys win in these spreads: in an existing group `category` is first editable and then
 * locked by `ofGroup`.
 */
function fieldRulesOf({ kind }: DrillEditorContext, isSystemDrill: boolean): FieldRules {
  if (kind === 'new_group') return { ...everyField(editable), qualifier: hidden }
  if (kind === 'existing_group') {
    return {
      ...everyField(editable),
      group: ofGroup,
      category: ofGroup,
      exerciseBaseLabel: ofGroup,
      customEquipment: ofGroup,
    }
  }
  // Logged sets depend on what a drill is, so an edit reaches only what it is called and what it needs.
  return isSystemDrill
    ? everyField(asStored)
    : { ...everyField(asStored), qualifier: editable, supportEquipment: editable }
}

/**
 * Only a new group gets the full wizard; a variant in an existing group is made on the same
 * surface as an edit.
 */
export function buildDrillFieldPolicy(context: DrillEditorContext, isSystemDrill: boolean): DrillFieldPolicy {
  return completeDrillFieldPolicy({
    ...faceFlags(context.kind === 'new_group'),
    ...fieldRulesOf(context, isSystemDrill),
  })
}
