import { expect, test } from 'vitest'
import { ApiClient } from '@/services/api/api-client'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { systemCatalogue } from '../../server/account/catalogue/system-catalogue'
import { readUserCatalogue } from '../../server/account/catalogue/user-catalogue'
import { startBackend } from '../support/backend'
import { ownDrillDraft, ownDrillId, ownDrillUpdate, ownGroupId } from './account.fixture'

test('a catalogue stays current until its user changes a drill of their own', async () => {
  const { credential } = (await startBackend()).createAccount()
  const shared = (await ApiClient.fetchCatalog())?.catalogVersion
  expect(await ApiClient.fetchCatalog(shared, credential)).toBeNull()

  await ApiClient.addDrill(credential, ownDrillDraft)
  const added = (await ApiClient.fetchCatalog(shared, credential))?.catalogVersion
  await ApiClient.setFavoriteDrills(credential, [ownDrillId])
  expect(await ApiClient.fetchCatalog(added, credential)).toBeNull()

  await ApiClient.updateDrills(credential, [ownDrillUpdate])
  expect(await ApiClient.fetchCatalog(added, credential)).not.toBeNull()
  expect((await ApiClient.fetchDrill(ownDrillId, credential)).drill).toMatchObject({
    label: 'Wide seal row',
    unitId: 1,
    fulldesc: 'Chest on the bench.',
    muscleGroups: [{ drillId: ownDrillId, muscleGroupId: 16, stimulusFactor: 0.8 }],
  })
})

test('the texts travel only to an app that was built with others', async () => {
  const backend = await startBackend()
  const { hash, translatedPayload, describedDrills } = systemCatalogue()
  const answerTo = (bundledSourceHash: string) =>
    backend.send('GET', '/fetch_catalog', null, { bundledSourceHash }).body
  expect(answerTo(hash)).not.toHaveProperty('systemDrillDetails')
  expect(answerTo('older')).toMatchObject(translatedPayload)
  expect(await ApiClient.fetchDrill(describedDrills[0]?.id ?? 0)).toMatchObject({
    catalogSourceHash: hash,
    drill: { fulldesc: expect.any(String) },
  })
})

test('another device gets an own drill with a group like it, and starts from its cache afterwards', async () => {
  const { credential } = (await startBackend()).signIn()
  const unknownEquipment = {
    equipmentKey: 'anvil',
    role: 'primary',
    equipmentCount: 1,
    usageEn: null,
    usageNo: null,
  } as const
  const reply = await ApiClient.addDrill(credential, { ...ownDrillDraft, equipmentDetails: [unknownEquipment] })
  expect(reply).toMatchObject({ success: true, id: ownDrillId, thumbnailVisualSource: 'equipment_initials' })

  const catalog = useCatalogStore()
  await catalog.fetchCatalog()
  catalog.$reset()
  expect(await catalog.hydrateFromCacheAsync()).toBe(true)
  expect(catalog.getDrillById(ownDrillId)).toMatchObject({
    label: 'Seal row',
    system: false,
    equipmentDetails: [],
    timeEstimateProfile: { restSecondsBetweenSets: 120 },
  })
  expect(catalog.getDrillGroupById(ownGroupId)).toMatchObject({
    label: 'Seal rows',
    movementPattern: 'horizontal_pull',
    defaultUnitId: 1,
    defaultBaseLabelNo: 'Selroing',
    defaultMuscleGroups: ownDrillDraft.muscleGroups,
  })
})

test('what overtakes the creation of a drill is not lost', async () => {
  const account = (await startBackend()).createAccount()
  const { credential } = account
  const variant = {
    ...ownDrillDraft,
    desc: 'Variant',
    groupTarget: { kind: 'existing_group', groupId: ownGroupId },
  } as const
  await expect(ApiClient.updateDrills(credential, [ownDrillUpdate])).rejects.toMatchObject({ status: 503 })
  await ApiClient.addDrill(credential, { ...variant, clientDrillId: ownDrillId + 1 })
  await ApiClient.addDrill(credential, ownDrillDraft)
  await ApiClient.addDrill(credential, { ...variant, clientDrillId: ownDrillId + 2 })
  const groups = readUserCatalogue(account).drillGroups.filter((group) => group.id === ownGroupId)
  expect(groups).toMatchObject([{ label: 'Seal rows' }])
})

test('a system drill can be neither replaced nor edited, and a refused batch changes nothing', async () => {
  const account = (await startBackend()).createAccount()
  const { credential } = account
  const id = systemCatalogue().describedDrills[0]?.id ?? 0
  await ApiClient.addDrill(credential, ownDrillDraft)
  await expect(ApiClient.addDrill(credential, { ...ownDrillDraft, clientDrillId: id })).rejects.toMatchObject({
    status: 409,
  })
  await expect(ApiClient.updateDrills(credential, [ownDrillUpdate, { ...ownDrillUpdate, id }])).rejects.toMatchObject({
    status: 404,
  })
  expect(readUserCatalogue(account).drillsById.get(ownDrillId)?.label).toBe('Seal row')
})
