import { afterEach, expect, test, vi } from 'vitest'
import { type App, createApp, nextTick } from 'vue'
import { useCelebrationCards } from '@/services/notifications/celebration-cards'
import { useNotificationStore } from '@/services/notifications/notification-store'
import NotificationContainer from './notification-container.vue'

type Arrange = (
  store: ReturnType<typeof useNotificationStore>,
  celebrations: ReturnType<typeof useCelebrationCards>,
) => void

let app: App
afterEach(() => {
  app.unmount()
  vi.useRealTimers()
})

async function showing(arrange: Arrange) {
  vi.useFakeTimers()
  const store = useNotificationStore()
  const host = document.body
  arrange(store, useCelebrationCards())
  app = createApp(NotificationContainer)
  app.mount(document.createElement('div'))
  await vi.dynamicImportSettled()
  await nextTick()
  const lines = () =>
    [...host.querySelectorAll('p, .title')].map((line) => line.textContent.replace(/\s+/g, ' ').trim())
  return { store, host, lines }
}

const set = { weight: 82.5, unit: 'kg', reps: 10, oneRmValue: '110 kg' }
const setLines = ['Squat', '82.5 kg × 10 reps', 'Estimated 1RM 110 kg']

test.each<[string, Arrange, string[], number]>([
  ['a record', (_, celebrations) => celebrations.showRecord('Squat', set), ['New record!', ...setLines], 10],
  [
    'a set that was no record',
    (_, celebrations) => celebrations.showRecord('Squat', set, 0, { exerciseId: 'a', status: 'not_record' }),
    ['Great job!', 'An earlier set still holds your record.', ...setLines],
    0,
  ],
  [
    'a record without a whole set',
    (_, celebrations) => celebrations.showRecord('Dip', { reps: 12, oneRmValue: '90 kg' }),
    ['New record!', 'Dip', '12 reps'],
    10,
  ],
  ['a milestone', (_, celebrations) => celebrations.showMilestone('Ready', 'Title', 'Detail'), ['Ready!', 'Detail'], 0],
  ['a program', (_, celebrations) => celebrations.showProgramCompletion('Done', 'Rest'), ['Done!', 'Rest'], 10],
  ['a confirmation', (store) => store.showConfirmation('Saved'), ['Saved'], 0],
  ['an info notice', (store) => store.show('Unseen'), [], 0],
])('%s', async (_, arrange, expectedLines, sparks) => {
  const { host, lines } = await showing(arrange)
  expect(lines()).toEqual(expectedLines)
  expect(host.querySelectorAll('.spark')).toHaveLength(sparks)
})

test.each([
  ['in time', 999, [], ['New record!', ...setLines]],
  ['late', 1000, ['Possible new record', ...setLines], ['New record!', ...setLines]],
])('a possible record whose verdict comes %s', async (_, waitMs, linesBefore, linesAfter) => {
  const { lines } = await showing((_, celebrations) =>
    celebrations.showRecord('Squat', set, 0, { exerciseId: 'a', status: 'possible' }),
  )
  await vi.advanceTimersByTimeAsync(waitMs)
  expect(lines()).toEqual(linesBefore)
  useCelebrationCards().settlePossibleRecord('a', true)
  await nextTick()
  await vi.dynamicImportSettled()
  await nextTick()
  expect(lines()).toEqual(linesAfter)
})

test("a record's words are set small, with the full stop of an abbreviation", async () => {
  const { host } = await showing((_, celebrations) =>
    celebrations.showRecord('Przysiad', { value: '82,5 kg × 10 powt.' }),
  )
  expect([...host.querySelectorAll('.unit')].map((word) => word.textContent.trim())).toEqual(['kg', 'powt.'])
})

test('a repeated error is one counted toast, and a tap dismisses it', async () => {
  const { store, host, lines } = await showing((store) => {
    for (let time = 0; time < 3; time++) store.show('Failed', 'error', 0, { reportDiagnostic: false })
  })
  expect(lines()).toEqual(['Failed ×3'])
  host.querySelector('button')?.click()
  expect(store.notifications).toEqual([])
})

test('a second tap on a confirmation, which slides away by then, does nothing', async () => {
  const run = vi.fn()
  const { host } = await showing((store) => store.showConfirmation('Removed', { label: 'Undo', run }))
  const fail = vi.fn()
  app.config.errorHandler = fail
  const [close, undo] = host.querySelectorAll('button')
  for (const button of [undo, undo, close]) {
    button?.click()
    await nextTick()
  }
  expect(run).toHaveBeenCalledOnce()
  expect(fail).not.toHaveBeenCalled()
})

test('a warning that offers a way out is gone once it is taken', async () => {
  const run = vi.fn()
  const { store, host } = await showing((store) =>
    store.show('Blocked', 'warning', 0, { action: { label: 'Discard', run }, reportDiagnostic: false }),
  )
  host.querySelectorAll('button')[1]?.click()
  expect([run.mock.calls.length, store.notifications]).toEqual([1, []])
})

test.each([
  ['default', 2, 2],
  ['rir', 2, 1],
  ['set_logger', 1, 1],
] as const)(
  'on the surface %s, a record and a finished program give %i cards and %i to tap',
  async (surface, cards, buttons) => {
    const { host } = await showing((store, celebrations) => {
      celebrations.showRecord('Squat', set)
      celebrations.showProgramCompletion('Good', 'Go on')
      store.setRecordSurface(surface)
    })
    expect(host.querySelectorAll('.card')).toHaveLength(cards)
    expect(host.querySelectorAll('button')).toHaveLength(buttons)
  },
)

test('a milestone waits, then counts up from 87 to 100', async () => {
  const { host } = await showing((_, celebrations) => celebrations.showMilestone('Ready', 'Title', 'Detail', 0))
  for (const [elapsed, text] of [
    [400, '87%'],
    [470, '98%'],
    [500, '100%'],
  ] as const) {
    await vi.advanceTimersByTimeAsync(elapsed)
    expect(host.textContent).toContain(text)
  }
})
