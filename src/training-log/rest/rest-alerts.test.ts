import { expect, test, vi } from 'vitest'
import { createRestAlertController, type RestAlertPlatform } from './rest-alert-controller'

/** A phone that holds one alert. */
function phoneWith(overrides: Partial<RestAlertPlatform> = {}) {
  const phone = { alert: null as string | null, allowed: true, prompts: 0, errors: [] as unknown[] }
  const alerts = createRestAlertController({
    available: () => true,
    readMode: () => 'loud',
    writeMode: () => {},
    async permission(prompt) {
      phone.prompts += Number(prompt)
      return phone.allowed
    },
    configure: async () => {},
    pending: async () => null,
    async cancel() {
      phone.alert = null
    },
    async schedule(alert, mode) {
      phone.alert = `${alert.restSeconds} ${mode}`
    },
    reportClientError: (error) => phone.errors.push(error),
    ...overrides,
  })
  return { phone, alerts }
}

const rest = (restSeconds: number | null, agoMs = 0) => ({
  startedAtMs: Date.now() - agoMs,
  restSeconds,
  drillName: null,
})

test.each([
  ['a later rest', rest(900), '900 sound'],
  ['a rest that is over', rest(60, 61_000), null],
  ['a rest of no length', rest(0), null],
  ['a rest of unknown length', rest(null), null],
])('%s takes the place of the former alert', async (_, request, held) => {
  const { phone, alerts } = phoneWith()
  await alerts.schedule(rest(120))
  await alerts.schedule(request)
  expect(phone.alert).toBe(held)
})

test('a cancel beats a scheduling that waits for the permission', async () => {
  const answers: ((allowed: boolean) => void)[] = []
  const schedule = vi.fn(async () => {})
  const { alerts } = phoneWith({ permission: () => new Promise((answer) => answers.push(answer)), schedule })
  void alerts.schedule(rest(120))
  await vi.waitFor(() => expect(answers).toHaveLength(1))
  const cancelled = alerts.cancel()
  answers[0]?.(true)
  await cancelled
  expect(schedule).not.toHaveBeenCalled()
  expect(alerts.allowed).toBeNull()
})

test('a running rest follows the mode, also one from before a restart', async () => {
  const { phone, alerts } = phoneWith({ pending: async () => ({ ...rest(90), restSeconds: 90 }) })
  await alerts.setMode('vibration')
  expect(phone.alert).toBe('90 vibration')
  await alerts.setMode('off')
  await alerts.schedule(rest(120))
  expect(phone.alert).toBeNull()
  await alerts.setMode('sound')
  expect(phone.alert).toBe('120 sound')
})

test('allowing notifications in the phone settings raises the alert without a prompt', async () => {
  const { phone, alerts } = phoneWith()
  phone.allowed = false
  await alerts.schedule(rest(120))
  expect([alerts.allowed, phone.alert]).toEqual([false, null])
  phone.allowed = true
  await alerts.refreshPermission()
  expect(phone).toMatchObject({ alert: '120 sound', prompts: 1 })
})

test('a failure is shown and reported, and the next rest is tried afresh', async () => {
  const { phone, alerts } = phoneWith({ configure: vi.fn(async () => {}).mockRejectedValueOnce(new Error('Busy')) })
  await alerts.schedule(rest(120))
  expect([alerts.failed, phone.errors.length]).toEqual([true, 1])
  await alerts.schedule(rest(120))
  expect([alerts.failed, phone.alert]).toEqual([false, '120 sound'])
})

test('a browser schedules nothing and knows no permission', async () => {
  const { phone, alerts } = phoneWith({ available: () => false })
  await alerts.schedule(rest(120))
  await alerts.refreshPermission()
  expect([phone.alert, alerts.allowed]).toEqual([null, null])
})
