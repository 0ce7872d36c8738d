import { describe, expect, test, vi } from 'vitest'
import { type GuidedRoundProtocol, guidedRoundDirections } from '@/domain/catalog/drill-record'
import { buildDeckCard } from '../../core/deck.fixture'
import { openStages, pass, typeOn } from '../stages.fixture'
import * as alerts from './round-end-alert'
import { guidedRoundTiming, roundTimeText } from './round-rules'

const plank = { supportsLoad: false, trackingMode: 'time_only' } as const
const countdown = { roundLoggingMode: 'countdown', countdownMinutes: 1, countdownSeconds: 30 } as const
const neckHold: GuidedRoundProtocol = {
  kind: 'four_way_isometric',
  minimumHoldSeconds: 5,
  maximumHoldSeconds: 10,
  defaultHoldSeconds: 7,
  directions: [...guidedRoundDirections],
}

const watchAlerts = () => vi.spyOn(alerts, 'playRoundEndAlert').mockImplementation(() => {})

describe('the count-in', () => {
  test('counts 3, 2, 1, starts once, and is not restarted by a second press', async () => {
    const deck = await openStages(plank)
    const phases = []
    for (let second = 0; second < 5; second += 1) {
      deck.rounds.startStopwatch()
      phases.push(deck.rounds.countIn.phase.value)
      await pass(1000)
    }
    expect([phases, deck.rounds.clockSeconds.value]).toEqual([[3, 2, 1, 'start', null], 2])
  })

  test.each<[string, (deck: Awaited<ReturnType<typeof openStages>>) => unknown]>([
    ['another time', ({ session }) => session.deckRecord.patch({ countdownSeconds: 5 })],
    ['another card', ({ host }) => Object.assign(host, { cards: [buildDeckCard({ key: 'other' })] })],
    ['a refusal', ({ host }) => Object.assign(host, { startDurationTimer: () => false })],
    [
      'a hidden page',
      () => {
        vi.spyOn(document, 'hidden', 'get').mockReturnValueOnce(true)
        document.dispatchEvent(new Event('visibilitychange'))
      },
    ],
  ])('%s ends it without a clock', async (_, interrupt) => {
    const deck = await openStages(plank, countdown)
    await deck.press('start-countdown')
    interrupt(deck)
    await pass(3000)
    expect(deck.rounds.isClockUp.value).toBe(false)
  })
})

describe('the clock', () => {
  test.each([
    ['watched', 0, 1],
    ['asleep', 300_000, 0],
  ])('a countdown of 1:30, %s', async (_, sleptMs, alertCount) => {
    const alert = watchAlerts()
    const deck = await openStages(plank, countdown)
    await deck.press('start-countdown')
    await pass(3000)
    vi.setSystemTime(Date.now() + sleptMs)
    await pass(95_000)
    expect(deck.card()).toMatchObject({ minute: 1, second: 30, durationTimerStartedAtMs: null })
    expect(alert).toHaveBeenCalledTimes(alertCount)
  })

  test('a pause keeps fractions and a stop drops them', async () => {
    const deck = await openStages(plank)
    await deck.press('start-stopwatch')
    await pass(3000 + 12_600)
    await deck.press('pause-clock')
    await pass(60_000)
    expect([deck.card()?.durationTimerElapsedSeconds, deck.rounds.clockSeconds.value]).toEqual([12.6, 12])
    await deck.press('continue-clock')
    await pass(3000 + 35_200)
    await deck.press('stop-stopwatch')
    expect(deck.rounds.actualTime.value).toBe('00:47')
    await deck.press('reset-clock')
    expect(deck.core.durationConfirmed.value).toBe(false)
  })

  test('a stopwatch forgotten for days is found stopped at 24 hours', async () => {
    const deck = await openStages({ ...plank, cards: [buildDeckCard({ durationTimerStartedAtMs: 1 })] })
    expect(deck.rounds.actualTime.value).toBe('24:00:00')
  })

  test('a guided hold of 7 s stores 28 s after 31 s', async () => {
    watchAlerts()
    const deck = await openStages({ ...plank, guidedRoundProtocol: neckHold }, { guidedHoldSeconds: 12 })
    await deck.press('start-countdown')
    await pass(3000 + 30_750)
    expect(deck.core.clockRunning.value).toBe(true)
    await pass(250)
    expect([deck.card()?.second, deck.rounds.canRegisterTimeOnlyRound.value]).toEqual([28, true])
  })

  test.each([
    [6999, { direction: 0, inGap: false, secondsLeft: 1 }],
    [7000, { direction: 1, inGap: true, secondsLeft: 0 }],
    [8000, { direction: 1, inGap: false, secondsLeft: 7 }],
    [40_000, { direction: 3, inGap: false, secondsLeft: 0 }],
  ])('a guided round at %i ms', (elapsedMs, timing) => {
    expect(guidedRoundTiming({ guidedRoundProtocol: neckHold, elapsedMs })).toEqual({ ...timing, durationMs: 31_000 })
  })

  test('hours are written from the first on', () => {
    expect([3599, 3600].map(roundTimeText)).toEqual(['59:59', '01:00:00'])
  })
})

describe('entering a round', () => {
  test('a typed time is kept within a day', async () => {
    const { rounds, card } = await openStages(plank, { roundLoggingMode: 'manual' })
    rounds.openDurationPad('minute')
    await pass()
    await typeOn(rounds.durationPad, '2000')
    rounds.advanceDurationPad()
    await typeOn(rounds.durationPad, '59')
    expect(card()).toMatchObject({ minute: 1440, second: 59 })
    await typeOn(rounds.durationPad, '<')
    rounds.advanceDurationPad()
    expect([card()?.second, rounds.durationPadOpen.value]).toEqual([5, false])
  })

  test('editing the countdown takes seconds beyond a minute, and leaves the card alone', async () => {
    const { rounds, card } = await openStages(plank, countdown)
    rounds.editCountdownTarget('second')
    await pass()
    await typeOn(rounds.durationPad, '75')
    expect([rounds.targetSeconds.value, card()?.second]).toEqual([75, null])
  })

  test.each([
    ['countdown', 20, false],
    ['none', 20, true],
    ['none', 0, false],
  ] as const)('weighted repetitions without a time, in mode %s with %i kg', async (mode, weight, isValid) => {
    const cards = [buildDeckCard({ weight, repetitions: 8, confirmedFields: ['weight', 'repetitions'] })]
    const { rounds } = await openStages({ trackingMode: 'reps_time', cards }, { roundLoggingMode: mode })
    expect(rounds.canRegisterTimedRound.value).toBe(isValid)
  })

  test('an empty sled is pushed a distance above 0, and a double press logs it once', async () => {
    const { rounds, host } = await openStages(
      { cards: [buildDeckCard({ weight: 0, confirmedFields: ['weight'] })], trackingMode: 'weight_distance_time' },
      { roundLoggingMode: 'none' },
    )
    await typeOn(rounds.distancePad, '0')
    expect(rounds.canRegisterTimedRound.value).toBe(false)
    await typeOn(rounds.distancePad, '1,5')
    rounds.registerTimedRound()
    rounds.registerTimedRound()
    await pass()
    expect(host.completedSets).toHaveLength(1)
  })
})
