/*
 * Mounts a set row and checks that the sync error is shown only for a set with status "failed";
 * for a pending one the error element is missing, so the optional chain gives undefined.
 */
import { expect, onTestFinished, test } from 'vitest'
import { createApp } from 'vue'
import { loggedSetFixture } from '@/domain/sets/logged-set.fixture'
import ExerciseSetRow from './exercise-set-row.vue'

test.each([
  ['refused for good', { optimisticSyncStatus: 'failed', optimisticError: 'Not today' }, 'Not today'],
  ['still to be sent', { optimisticSyncStatus: 'pending', optimisticError: 'Retrying in 6s' }, undefined],
] as const)('what a set tells that is %s', (_, sync, message) => {
  const app = createApp(ExerciseSetRow, { exercise: loggedSetFixture(sync) })
  const host = document.createElement('div')
  app.mount(host)
  onTestFinished(() => app.unmount())
  expect(host.querySelector('.ui-field-error')?.textContent.trim()).toBe(message)
})
