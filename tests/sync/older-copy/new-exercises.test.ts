/*
 * Sets the server back to a copy taken before a phone made its own exercise, and checks what the
 * catalog says once phones have synced again. Both tests take the copy first, make and sync their
 * changes, move the server's clock on with setNow, and then call the function that backUp
 * returned. The first reads the result through a third, new phone, so the name it finds must have
 * come from the server. The second reads the stores of the same phone that made the exercises.
 */
import { expect, test } from 'vitest'
import { ownDrillDraft, ownDrillId, ownGroupId } from '../../backend/account.fixture'
import { at, bench } from '../../backend/training.fixture'
import { newPhone, startGymWithFile, syncInTurn, syncUntilSettled } from '../device.fixture'

test.each([
  ['the phone that renamed it', false, ['there', 'here']],
  ['the phone that made it', false, ['here', 'there']],
  ['the phone that made it, and knows of the loss', true, ['here', 'there']],
] as const)(
  'an exercise that was made without an answer keeps its later name when %s comes first',
  async (_, hasHeardMore, order) => {
    const gym = await startGymWithFile()
    const phones = { here: newPhone(), there: newPhone() }
    const making = await gym.openSynced(phones.here)
    // Taken before the exercise exists, so setBack removes the exercise together with its later
    // name.
    const setBack = gym.backend.backUp()
    await making.log.addNewDrill(ownDrillDraft)
    if (hasHeardMore) await making.log.togglePinnedFavorite(bench)
    gym.backend.loseNextAnswer('/add_drill')
    await making.flushReplicaMutations()
    await making.kill()
    gym.backend.setNow(at(20, 1))
    const naming = await gym.openSynced(phones.there)
    const made = naming.stores.catalogStore.getDrillById(ownDrillId)
    // The edit writes desc, while the check at the end reads label. If the exercise never reached
    // this phone, nothing is renamed and that check fails.
    if (made) await naming.log.apiUpdateDrills(null, [{ ...made, desc: 'Later' }])
    await syncUntilSettled(naming)
    await naming.kill()

    gym.backend.setNow(at(21))
    setBack()
    const inTurn = order.map((place) => phones[place])
    await syncInTurn(gym, inTurn)
    const { stores } = await gym.openSynced(newPhone())
    expect(stores.catalogStore.getDrillById(ownDrillId)?.label).toBe('Later')
  },
)

test('a group stays as its first exercise made it when that and a variant come back', async () => {
  const gym = await startGymWithFile()
  const { log, stores, sync } = await gym.openSynced()
  const setBack = gym.backend.backUp()
  const groupTarget = { kind: 'existing_group', groupId: ownGroupId } as const
  await log.addNewDrill(ownDrillDraft)
  // This joins the group of the first exercise under its own id and with another base label. The
  // group must keep 'Selroing' and not take 'Bred' when both are given back.
  await log.addNewDrill({ ...ownDrillDraft, baseLabelNo: 'Bred', groupTarget, clientDrillId: ownDrillId + 1 })
  await syncUntilSettled({ sync })
  gym.backend.setNow(at(21))
  setBack()
  await syncUntilSettled({ sync })
  expect(stores.catalogStore.drills.filter(({ groupId }) => groupId === ownGroupId)).toHaveLength(2)
  expect(stores.catalogStore.getDrillGroupById(ownGroupId)?.defaultBaseLabelNo).toBe('Selroing')
})
