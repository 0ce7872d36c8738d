import { describe, expect, test, vi } from 'vitest'
import { nextTick } from 'vue'
import {
  defaultLiveDeckViewState,
  readLiveDeckViewState,
  storeLiveDeckChanges,
} from '@/training-day/set-logger/core/view-state'
import { buildCompletedSet, buildDeckCard, type TestExerciseFields, testDeckKey } from './core/deck.fixture'
import { openStages, pass, typeOn } from './stages/stages.fixture'

const stored = (key = testDeckKey) => readLiveDeckViewState(key)

const filledCard = buildDeckCard({ weight: 80, repetitions: 8, confirmedFields: ['weight', 'repetitions'] })
const nextCard = buildDeckCard({ key: 'card-2' })
const onRir = { started: true, activeCardKey: filledCard.key, stage: 'rir', weightPage: 9 } as const

const openOnRir = (fields: TestExerciseFields = {}) => openStages({ cards: [filledCard, nextCard], ...fields }, onRir)

describe('starting', () => {
  test('the first press picks the offered weight, the second goes on', async () => {
    const deck = await openStages({ cards: [buildDeckCard({ suggestedWeight: 80 })] })
    await deck.press('confirm-weight')
    expect([deck.core.stage.value, deck.host.cards[0]?.weight]).toEqual(['weight', 80])
    await deck.press('confirm-weight')
    expect(stored()).toMatchObject({ started: true, stage: 'repetitions', weightPage: 18 })
  })

  test('a reload resumes on RIR, also when the card arrives late', async () => {
    const deck = await openOnRir({ cards: [] })
    deck.host.cards = [filledCard]
    await pass()
    expect(stored()).toMatchObject(onRir)
    expect(deck.steps.stageTabs.value.map((tab) => tab.isAvailable)).toEqual([true, true, true])
  })

  test('another exercise resumes where it was left and leaves the first alone', async () => {
    storeLiveDeckChanges(defaultLiveDeckViewState('other'), onRir)
    const deck = await openStages({ cards: [nextCard] })
    Object.assign(deck.host, { cards: [filledCard], contextKey: 'other' })
    await pass()
    expect(stored('other')).toMatchObject(onRir)
    expect(stored()).toMatchObject({ activeCardKey: 'card-2', stage: 'weight' })
  })

  test('a machine without a range asks for it first, and the start waits for the confirmation', async () => {
    const deck = await openStages({ requiresEquipmentSetupBeforeStart: true })
    expect([deck.calls, deck.core.started.value]).toEqual([['settings'], false])
    deck.core.menu.liveStartAwaitingEquipmentSetup.value = true
    deck.host.requiresEquipmentSetupBeforeStart = false
    await pass()
    expect(deck.core.started.value).toBe(false)
    deck.core.menu.reset()
    await pass()
    expect(deck.core.started.value).toBe(true)
  })

  test.each([
    [false, 'summary'],
    [true, 'weight'],
  ])('a deck left on its summary, entered from the partner: %s, opens on %s', async (isSupersetEntry, stage) => {
    const first = await openOnRir()
    await first.registration.registerActiveWithSummary()
    first.close()
    const deck = await openStages({ cards: [nextCard], completedSets: first.host.completedSets, isSupersetEntry })
    expect(deck.core.stage.value).toBe(stage)
  })

  test.each([
    ['the next set', {}, 'weight', 'Start work set 2'],
    ['its summary after a look at another tab', { isResumed: true }, 'summary', 'Start work set 2'],
    ["the way to a superset's partner, whose set is due", { supersetPartnerDue: true }, 'summary', 'Resume superset'],
  ])('who leaves the deck after a set comes back to %s', async (_, fields, stage, label) => {
    const deck = await openOnRir(fields)
    await deck.registration.registerActiveWithSummary()
    deck.host.startActive = false
    await pass()
    expect(deck.progress.setupStartLabel.value).toBe(label)
    deck.host.startActive = true
    await pass()
    expect(stored()).toMatchObject({ started: true, stage })
  })

  test('a suggestion stands still while its card is open, but follows the equipment into pounds', async () => {
    const deck = await openStages({ suggestionsActive: true, cards: [buildDeckCard({ suggestedWeight: 75 })] })
    deck.host.cards = [buildDeckCard({ suggestedWeight: 165 })]
    await pass()
    expect(deck.core.suggestionSnapshot.value?.suggestedWeight).toBe(75)
    deck.host.weightUnit = 'lb'
    await pass()
    expect(deck.core.suggestionSnapshot.value?.suggestedWeight).toBe(165)
  })

  test('a card that goes away closes the deck', async () => {
    const deck = await openOnRir()
    deck.host.cards = []
    await pass()
    expect(stored()).toMatchObject({ started: false, activeCardKey: null, stage: 'weight' })
  })

  test.each([
    ['', true],
    [' during a look at another tab', false],
  ])('when another phone logs the last set that was left%s, its summary is shown', async (_, startActive) => {
    const deck = await openOnRir({ cards: [filledCard], isResumed: true })
    deck.host.startActive = startActive
    await pass()
    Object.assign(deck.host, { cards: [], completedSets: [buildCompletedSet({ key: '41' })] })
    await pass()
    deck.host.startActive = true
    await pass()
    expect([deck.core.stage.value, deck.registration.summarySet.value?.key]).toEqual(['summary', '41'])
  })

  test.each([
    ["its summary leads on to a superset's partner", nextCard, 'summary'],
    ['what the lifter has begun goes on as the next one', filledCard, 'rir'],
  ])('when another phone logs the set in hand, %s', async (_, card, stage) => {
    const deck = await openOnRir({ supersetPartnerDue: true })
    Object.assign(deck.host, { cards: [card], completedSets: [buildCompletedSet()] })
    await pass()
    expect(deck.core.stage.value).toBe(stage)
  })

  test('an exercise whose set was logged on another phone opens on the way to the partner, too', async () => {
    const exercise = { startActive: false, cards: [nextCard], completedSets: [buildCompletedSet()] }
    const deck = await openStages({ ...exercise, supersetPartnerDue: true })
    expect(deck.progress.setupStartLabel.value).toBe('Resume superset')
    deck.host.startActive = true
    await pass()
    expect(deck.core.stage.value).toBe('summary')
  })

  test('who deletes the only set on its summary stands before the first set again', async () => {
    const deck = await openOnRir()
    await deck.registration.registerActiveWithSummary()
    Object.assign(deck.host, { cards: [nextCard], completedSets: [] })
    await pass()
    expect(stored()).toMatchObject({ started: true, activeCardKey: 'card-2', stage: 'weight' })
  })

  test('skipping the warm-ups holds for both partners of a superset, and asks to start', async () => {
    const deck = await openStages({ startActive: false, warmupAvailable: true })
    deck.warmup.skipWarmup()
    expect([stored().warmupSkipped, deck.calls]).toEqual([true, ['skip partner', 'start']])
  })

  test('a skip that the device refuses is told of only until the lifter goes on', async () => {
    const deck = await openStages({ warmupAvailable: true, cards: [buildDeckCard({ suggestedWeight: 80 })] })
    vi.spyOn(localStorage, 'setItem').mockImplementationOnce(() => {
      throw new Error('Full')
    })
    deck.warmup.skipWarmup()
    expect([deck.warmup.warmupSkipSaveFailed.value, deck.core.viewState.value.warmupSkipped]).toEqual([true, false])
    await deck.press('confirm-weight')
    await deck.press('confirm-weight')
    expect(deck.warmup.warmupSkipSaveFailed.value).toBe(false)
  })
})

describe('logging a set', () => {
  test('a double press logs one set, and the next card opens afresh', async () => {
    const deck = await openOnRir()
    const { registerActiveWithSummary: logSet } = deck.registration
    expect(await Promise.all([logSet(), logSet()])).toEqual([true, false])
    expect(deck.host.completedSets).toHaveLength(1)
    expect(stored()).toMatchObject({ stage: 'summary', activeCardKey: null })
    await deck.press('continue-next')
    expect(stored()).toMatchObject({ stage: 'weight', activeCardKey: 'card-2' })
    expect(deck.core.isStageOpen('repetitions')).toBe(false)
  })

  test('after a warm-up, a work set of unknown weight opens on the same weights', async () => {
    const deck = await openOnRir()
    await deck.registration.registerActiveWithSummary()
    await deck.press('continue-next')
    expect(stored()).toMatchObject({ stage: 'weight', activeCardKey: 'card-2', weightPage: 9 })
  })

  test('the summary shown while saving is never stored and cannot be left', async () => {
    const deck = await openOnRir({ registerActive: () => new Promise(() => {}) })
    void deck.registration.registerActiveWithSummary()
    await deck.press('finish')
    deck.session.deckRecord.patch({ weightPage: 0 })
    expect([deck.core.stage.value, stored().stage, deck.calls]).toEqual(['summary', 'rir', []])
  })

  test('a finished exercise is stored as closed, and its summary stands until the host takes the deck away', async () => {
    const deck = await openOnRir()
    await deck.registration.registerActiveWithSummary()
    await deck.press('finish')
    expect([stored().started, deck.core.started.value, deck.core.stage.value]).toEqual([false, true, 'summary'])
    deck.host.startActive = false
    await pass()
    expect(deck.core.viewState.value).toMatchObject({ started: false, stage: 'weight' })
  })

  test.each([
    ['refused', () => Promise.resolve(false)],
    ['thrown', () => Promise.reject(new Error('journal'))],
  ])('a save that is %s returns to the card', async (_, registerActive) => {
    const deck = await openOnRir({ registerActive })
    expect(await deck.registration.registerActiveWithSummary()).toBe(false)
    await pass()
    expect(deck.core.viewState.value).toMatchObject(onRir)
    expect([deck.core.deckBusy.value, deck.core.isStageOpen('rir')]).toEqual([false, true])
  })

  test('a save that ends in another exercise changes nothing there', async () => {
    let finishSave = () => {}
    const deck = await openOnRir({
      registerActive: () =>
        new Promise((resolve) => {
          finishSave = () => resolve(true)
        }),
    })
    const logging = deck.registration.registerActiveWithSummary()
    await pass()
    Object.assign(deck.host, { contextKey: 'other', cards: [nextCard] })
    await pass()
    finishSave()
    await logging
    expect([deck.core.stage.value, stored('other').stage, deck.core.deckBusy.value]).toEqual([
      'weight',
      'weight',
      false,
    ])
  })

  test('an older set confirmed during the save is not taken for the new one', async () => {
    const deck = await openOnRir({ completedSets: [buildCompletedSet({ key: 'ex_old' })] })
    deck.host.registerActive = () => {
      deck.host.completedSets = [buildCompletedSet({ key: '41' })]
      return deck.logFirstCard()
    }
    await deck.registration.registerActiveWithSummary()
    expect(deck.registration.latestRegisteredSetKey.value).toBe('logged-card-1')
  })

  test('the feedback counts up when the new row has landed', async () => {
    const deck = await openOnRir()
    const { setAnimationKey, completeLatestSetAnimation } = deck.registration.landing
    await deck.registration.registerActiveWithSummary()
    completeLatestSetAnimation('set-1', { animationName: 'fade' })
    expect(setAnimationKey.value).toBe('')
    completeLatestSetAnimation('set-1', { animationName: 'live-latest-set-land' })
    expect(setAnimationKey.value).toBe('set-1')
  })

  test('the rest after "One more set here" follows the set to its server id', async () => {
    const deck = await openOnRir({ cards: [filledCard], supersetActive: true, supersetNextLabel: 'To rows' })
    await deck.registration.registerActiveWithSummary()
    await deck.press('superset-same')
    expect(stored().restAfterExerciseId).toBe('logged-card-1')
    deck.host.completedSets = [buildCompletedSet({ key: '42' })]
    await nextTick()
    expect(stored()).toMatchObject({ activeCardKey: 'extra-1', stage: 'weight', restAfterExerciseId: '42' })
  })

  test.each([
    ['rests at once, since more sets follow and the partner has none', [filledCard, nextCard], 'logged-card-1'],
    ['ends the superset', [filledCard], null],
  ])('a set after the partner is done %s', async (_, cards, restAfterExerciseId) => {
    const deck = await openOnRir({ cards, supersetActive: true, supersetPartnerComplete: true })
    await deck.registration.registerActiveWithSummary()
    expect(stored()).toMatchObject({ stage: 'summary', restAfterExerciseId })
  })

  test.each([
    ['the partner', { supersetPartnerDue: true }, null, 'superset-next'],
    ['the next set here, once another phone has logged the partner’s', {}, null, 'add-extra'],
    ['the partner all the same, where no set is left here', {}, 1, 'superset-next'],
  ])('after a set of a superset comes %s', async (_, fields, workSetTarget, next) => {
    const superset = { supersetActive: true, supersetNextLabel: 'To rows', guidanceMode: 'free', ...fields } as const
    const deck = await openStages({ cards: [filledCard], ...superset }, { ...onRir, workSetTarget })
    await deck.registration.registerActiveWithSummary()
    expect(deck.footer.footerActions.value[0]?.id).toBe(next)
  })

  test('an unchanged footer is not drawn again', async () => {
    const deck = await openOnRir()
    const before = deck.footer.footerActions.value
    deck.host.supersetNextLabel = 'To rows'
    deck.session.cardEntry.updateActiveField('note', 'Belt')
    expect(deck.footer.footerActions.value).toBe(before)
  })
})

describe('the round logging mode', () => {
  const plank = { supportsLoad: false, trackingMode: 'time_only', previousRoundDurationSeconds: 75 } as const

  test('the last round’s time is offered, and is on the card only once the round is logged with it', async () => {
    const deck = await openStages(plank)
    deck.roundModeChoice.selectRoundLoggingMode('manual')
    await pass()
    expect([deck.rounds.actualTime.value, deck.host.cards[0]?.confirmedFields]).toEqual(['01:15', []])
    const [card] = deck.host.cards
    deck.host.registerActive = () => {
      expect(deck.host.cards[0]).toMatchObject({ key: card?.key, minute: 1, second: 15 })
      return deck.logFirstCard()
    }
    await deck.press('register-time')
    expect(deck.host.completedSets).toHaveLength(1)
  })

  test('a change of mode keeps the time of a round that is done', async () => {
    const deck = await openStages(plank, { roundLoggingMode: 'manual' })
    deck.rounds.openDurationPad('second')
    await pass()
    await typeOn(deck.rounds.durationPad, '20')
    expect(deck.host.cards[0]).toMatchObject({ minute: 1, second: 20 })
    deck.roundModeChoice.selectRoundLoggingMode('countdown')
    deck.roundModeChoice.selectRoundLoggingMode('none')
    await pass()
    expect(deck.rounds.actualTime.value).toBe('01:20')
    expect(stored()).toMatchObject({ roundLoggingMode: 'countdown', countdownMinutes: 1, countdownSeconds: 15 })
  })

  test('chosen on the summary, it opens no stage', async () => {
    const deck = await openStages(plank)
    await deck.registration.registerActiveWithSummary()
    deck.roundModeChoice.selectRoundLoggingMode('manual')
    expect(stored()).toMatchObject({ roundLoggingMode: 'manual', stage: 'summary' })
  })
})
