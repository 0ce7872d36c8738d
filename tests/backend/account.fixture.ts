import type { CustomDrillDraft, DrillUpdate } from '@/domain/api/drill-wire'
import type { UserProfilePayload } from '@/domain/profile/user-profile'

export const onboardingPayload: UserProfilePayload = {
  bodyVariant: 'female',
  birthYear: 1990,
  ownWeight: { value: 70, unit: 'kg' },
  experienceLevel: 'beginner',
  timeZone: 'America/Chicago',
}

export const ownDrillId = 1_800_000_000_000_123
export const ownGroupId = 1_800_000_000_000_456

export const ownDrillDraft: CustomDrillDraft = {
  desc: ' Seal row ',
  categoryId: 1,
  unitId: 1,
  movementPattern: 'horizontal_pull',
  baseLabelEn: 'Seal row',
  baseLabelNo: 'Selroing',
  muscleGroups: [{ muscleGroupId: 2, percentage: 100, stimulusFactor: 1 }],
  groupTarget: { kind: 'new_group', label: 'Seal rows' },
  clientDrillId: ownDrillId,
  clientGroupId: ownGroupId,
}

export const ownDrillUpdate: DrillUpdate = {
  id: ownDrillId,
  desc: 'Wide seal row',
  groupId: ownGroupId,
  groupedDisplayNameEn: null,
  groupedDisplayNameNo: null,
  baseLabelEn: 'Seal row',
  baseLabelNo: 'Selroing',
  titleBadges: [],
  nameModifiers: [],
  machine: false,
  calisthenics: false,
  percentOwnWeight: null,
  movementPattern: 'horizontal_pull',
  thumbnailVisualSource: 'equipment_initials',
  equipmentDetails: [],
  customEquipment: null,
  loadModifier: null,
  fulldesc: 'Chest on the bench.',
  muscleGroups: [{ id: 1, muscleGroupId: 16, percentage: 100, stimulusFactor: 0.8 }],
}

/** One valid request for every change of the account, in an order in which all succeed. */
export const accountChanges: [method: string, path: string, body: object][] = [
  ['POST', '/save_user_profile', { ...onboardingPayload, equipmentProfiles: [{ id: 'gym', name: 'Gym' }] }],
  ['POST', '/set_favorite_drills', { drillIds: [5, 3] }],
  ['POST', '/set_hidden_drills', { drillIds: [4] }],
  ['POST', '/set_never_suggest_drills', { drillIds: [6] }],
  ['POST', '/set_drill_note', { drillId: 5, note: 'Seat 4' }],
  ['POST', '/add_drill', { ...ownDrillDraft, label: 'Seal row' }],
  ['PUT', '/update_drills', { drills: [ownDrillUpdate] }],
  ['POST', '/save_body_metric', { id: 'waist-1', metricKey: 'waist', value: 80, measuredAt: '2026-03-01T08:00:00Z' }],
  ['POST', '/update_body_metric', { id: 'waist-1', metricKey: 'waist', value: 79 }],
  ['POST', '/save_injury_from_pain', { id: 'knee', muscleGroupIds: [8] }],
  ['POST', '/update_injury', { id: 'knee', status: 'resolved' }],
  ['POST', '/report_client_errors', { events: [{ errorId: 'TVK-1', message: 'Boom' }] }],
  ['DELETE', '/delete_body_metric', { id: 'waist-1' }],
  ['DELETE', '/delete_injury', { id: 'knee' }],
  ['POST', '/reset_user_profile', { clearPlanning: true }],
]
