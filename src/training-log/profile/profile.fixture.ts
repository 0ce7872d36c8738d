/*
 * Prepares the log that the profile tests start from: it fills the catalogue store, creates a
 * state and applies a profile with one location to it.
 */
import { buildTestDrill, buildTestDrillGroup, testEquipmentCatalog } from '@/domain/catalog/catalog.fixture'
import { normalizeEquipmentProfile } from '@/domain/equipment/equipment-profile'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { createTrainingLogState, type TrainingLogState } from '../store/training-log-state'
import { applyUserProfilePayload } from './apply-profile'

/**
 * Most payloads in the tests spread this. It carries the level that the held profile already has,
 * so a save built on it does not end a snooze by itself.
 */
export const lifter: UserProfilePayload = { bodyVariant: 'female_dark', birthYear: 1990, experienceLevel: 'beginner' }

/** A lifter whose reviewed location "home" has a band; the catalogue has a bench press (1) and a deadlift (2). */
export function logWithProfile(): TrainingLogState {
  const catalog = useCatalogStore()
  catalog.drills = [
    buildTestDrill(),
    buildTestDrill({ id: 2, label: 'Deadlift', groupId: 20, movementPattern: 'hinge' }),
  ]
  catalog.drillGroups = [buildTestDrillGroup()]
  catalog.equipmentCatalog = testEquipmentCatalog
  catalog.isLoaded = true
  const state = createTrainingLogState()
  const home = normalizeEquipmentProfile({
    id: 'home',
    selectedEquipmentKeys: ['band', 'bench'],
    reviewedAt: '2026-01-01T00:00:00.000Z',
  })
  // Applied, not saved: a save would queue an entry, and would set reviewedAt to null, because a
  // location without a stored counterpart counts as changed.
  applyUserProfilePayload(state, { ...lifter, equipmentProfiles: [home] })
  return state
}
