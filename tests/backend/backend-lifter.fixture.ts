import type { AddExerciseRequest } from '@/domain/api/set-wire'
import type { SyncClientResponse } from '@/domain/sync/sync-client'
import { ApiClient } from '@/services/api/api-client'
import { startBackend } from '../support/backend'
import { onboardingPayload } from './account.fixture'
import { at, dayPayload, setPayload, syncRequestAfter } from './training.fixture'

/** An onboarded lifter in Chicago, on 20 March. */
export async function startLifter() {
  const backend = await startBackend()
  backend.setNow(at(20))
  const account = backend.createAccount()
  const { credential } = account
  await ApiClient.saveUserProfile(credential, onboardingPayload)
  const addSet = (...set: Parameters<typeof setPayload>) => ApiClient.addExercise(credential, setPayload(...set))
  return {
    backend,
    account,
    credential,
    addSet,
    /** A day with these sets, each eight repetitions of bench press at 100 kg unless it says otherwise. */
    async train(day: number, ...sets: Partial<AddExerciseRequest>[]): Promise<void> {
      await ApiClient.addDay(credential, dayPayload(day))
      for (const [index, fields] of sets.entries()) await addSet(day, index + 1, fields)
    },
    readDay: async (day: number) => (await ApiClient.fetchDay(credential, `d${day}`)).day,
    sync: (after?: SyncClientResponse) => ApiClient.syncClient(credential, syncRequestAfter(after)),
  }
}
