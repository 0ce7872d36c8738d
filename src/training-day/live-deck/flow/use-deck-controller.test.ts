/*
 * Runs the deck's flow in a small Vue app with a fake host, from opening a card through logging it
 * to its summary. openDeck makes the core and the controller, with idleStages standing in for the
 * weight, round and effort controls. A test then changes the host's props or presses a footer
 * action, lets the watchers settle, and compares the live state, the stored state and the events
 * sent. Live and stored state are checked apart because they differ on purpose while a set is
 * being saved and after an exercise is finished.
 */
import { afterEach, describe, expect, test, vi } from 'vitest'
import { type App, createApp, nextTick, ref } from 'vue'
import { buildCompletedSet, buildDeckCard, createDeckHost, testDeckKey } from '../core/deck.fixture'
import type { LiveDeckProps } from '../core/deck-props'
import type { StageControls } from '../core/stage-controls'
import { type DeckCore, useDeckCore } from '../core/use-deck-core'
import {
  defaultLiveDeckViewState,
  type LiveDeckViewState,
  readLiveDeckViewState,
  storeLiveDeckChanges,
} from '../core/view-state'
import { useDeckController } from './use-deck-controller'

/** Stages that offer 80 kg and otherwise stand still, so that only the flow moves the deck. */
function idleStages(core: DeckCore): StageControls {
  const idle = () => {}
  // One ref serves all these flags, which works as long as no test sets it: a change would turn
  // them all at once.
  const no = ref(false)
  return {
    weight: {
      focusWeightPage: ref(18),
      suggestedWeightChoice: ref(80),
      weightConfirmEnabled: ref(true),
      weightConfirmLabel: ref(''),
      // The one stub that acts, because the flow needs its effect: weightChosen lets the next
      // press go on, and the card gets its weight through the host.
      pickWeightChoice(weight) {
        core.weightChosen.value = true
        core.props.updateActiveField('weight', weight)
      },
      refreshWeightChoices: idle,
      openPlateGuidePicker: idle,
      openPlateGuideEquipmentSettings: idle,
    },
    rounds: {
      countIn: { phase: ref(null), active: no, startNow: idle },
      roundDurationValid: no,
      countdownTargetValid: no,
      canRegisterTimeOnlyRound: no,
      durationPadOpen: no,
      correctingDuration: no,
      closeDurationPad: idle,
      closeDistancePad: idle,
      startStopwatch: idle,
      startCountdown: idle,
      pauseClock: idle,
      continueClock: idle,
      stopClock: idle,
      resetClock: idle,
      continueRoundRepetitions: idle,
      registerTimeOnlyRound: idle,
    },
    effort: {
      largeRestTimerOpen: no,
      rirAnswered: no,
      registerRirLabel: ref(''),
      registerReps: idle,
      registerRir: idle,
      chooseSkippedRir: idle,
    },
  }
}

const apps: App[] = []
/**
 * setImmediate fires after the queued promise callbacks, Vue's batched updates among them, so
 * watchers that set off one another have run before a test looks.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve))
const stored = (key = testDeckKey) => readLiveDeckViewState(key)
/**
 * Lays the changes over the default state for that key, as an earlier visit would have left it.
 */
const store = (state: Partial<LiveDeckViewState>, key = testDeckKey) =>
  storeLiveDeckChanges(defaultLiveDeckViewState(key), state)

async function openDeck(overrides: Partial<LiveDeckProps> = {}) {
  const host = createDeckHost(overrides)
  const emit = vi.fn()
  const made: ({ core: DeckCore } & ReturnType<typeof useDeckController>)[] = []
  const app = createApp({
    setup() {
      // Made inside setup, so that the effects created here belong to the app and stop when it
      // unmounts.
      const core = useDeckCore(host.props, emit)
      made.push({ core, ...useDeckController(core, idleStages) })
      return () => null
    },
  })
  apps.push(app)
  app.mount(document.createElement('div'))
  await settle()
  const [deck] = made
  if (!deck) throw new Error('The deck was not set up')
  return {
    ...deck,
    ...host,
    // The payloads of one event in the order they were sent. An empty array means that it was not
    // sent at all.
    sent: (name: string) => emit.mock.calls.filter(([event]) => event === name).map(([, payload]) => payload),
    logSet: deck.registration.registerActiveWithSummary,
    // Waits for what the press sets off, so a test can check the result right after the await.
    press(id: Parameters<typeof deck.footer.performFooterAction>[0]) {
      deck.footer.performFooterAction(id)
      return settle()
    },
  }
}

/**
 * Has both values that resuming on 'rir' asks for. Without the repetitions it would open on
 * 'repetitions' instead.
 */
const filledCard = buildDeckCard({ weight: 80, repetitions: 8, confirmedFields: ['weight', 'repetitions'] })
const nextCard = buildDeckCard({ key: 'card-2' })
/**
 * Page 9 differs from the 18 that the idle stages offer, which tells a resumed card from one
 * opened afresh.
 */
const onRir = { started: true, activeCardKey: filledCard.key, stage: 'rir', weightPage: 9 } as const

/**
 * The state is stored first, so that the deck finds it when it opens.
 */
function openOnRir(overrides: Partial<LiveDeckProps> = {}) {
  store(onRir)
  return openDeck({ cards: [filledCard, nextCard], ...overrides })
}

afterEach(() => {
  // splice(0) empties the list while handing over its apps, so none is unmounted twice. They go
  // before the storage is cleared, or a deck still alive could write into the next test's storage.
  for (const app of apps.splice(0)) app.unmount()
  vi.restoreAllMocks()
  localStorage.clear()
})

describe('starting', () => {
  test('the first press picks the offered weight, the second goes on', async () => {
    const deck = await openDeck()
    // No weight is chosen yet, so this press only takes the offered 80 and the deck stays on
    // 'weight'.
    await deck.press('confirm-weight')
    expect([deck.core.stage.value, deck.props.cards[0]?.weight]).toEqual(['weight', 80])
    // Now that a weight is chosen, the same button completes the step. Page 18 is the one that the
    // idle stages offer.
    await deck.press('confirm-weight')
    expect(stored()).toMatchObject({ started: true, stage: 'repetitions', weightPage: 18 })
  })

  test('a reload resumes on RIR, also when the card arrives late', async () => {
    // The deck opens with no card at all, and its stored place has to survive the wait. When the
    // card comes, its key equals the stored one, so it resumes with page 9.
    const deck = await openOnRir({ cards: [] })
    deck.props.cards = [filledCard]
    await settle()
    expect(stored()).toMatchObject(onRir)
    expect(deck.steps.stageTabs.value.map((tab) => tab.isAvailable)).toEqual([true, true, true])
  })

  test('another exercise resumes where it was left and leaves the first alone', async () => {
    store(onRir, 'other')
    const deck = await openDeck({ cards: [nextCard] })
    // Both props change in the same tick, so batched watchers see the other exercise together with
    // its own card.
    Object.assign(deck.props, { cards: [filledCard], contextKey: 'other' })
    await settle()
    expect(stored('other')).toMatchObject(onRir)
    expect(stored()).toMatchObject({ activeCardKey: 'card-2', stage: 'weight' })
  })

  test('a machine without a range asks for it first', async () => {
    const openSettings = vi.fn()
    const deck = await openDeck({ requiresEquipmentSetupBeforeStart: true, openSettings })
    // The settings are asked for once, and the deck stays closed meanwhile. When the prop clears,
    // it starts without another press.
    expect([openSettings.mock.calls.length, deck.core.started.value]).toEqual([1, false])
    deck.props.requiresEquipmentSetupBeforeStart = false
    await settle()
    expect(deck.core.started.value).toBe(true)
  })

  test.each([
    [false, 'summary'],
    [true, 'weight'],
  ])('a deck left on its summary, entered from the partner: %s, opens on %s', async (advanceSummaryOnStart, stage) => {
    // The first deck logs a set only to leave a stored summary behind. The second finds it and
    // either shows it again or, with advanceSummaryOnStart, goes on to the next card, which opens
    // on 'weight'.
    const first = await openOnRir()
    await first.logSet()
    // pop also takes the app off the list, so the cleanup does not unmount it again.
    apps.pop()?.unmount()
    const deck = await openDeck({ cards: [nextCard], completedSets: first.props.completedSets, advanceSummaryOnStart })
    expect(deck.core.stage.value).toBe(stage)
  })

  test('a suggestion stands still while its card is open, but follows the equipment into pounds', async () => {
    const deck = await openDeck({ suggestionsActive: true, cards: [buildDeckCard({ suggestedWeight: 75 })] })
    // A new suggestion for the open card alone must not move what the lifter sees, so the snapshot
    // stays at 75.
    deck.props.cards = [buildDeckCard({ suggestedWeight: 165 })]
    await settle()
    expect(deck.core.suggestionSnapshot.value?.suggestedWeight).toBe(75)
    // A change of unit is the exception: 75 would now be read as pounds, so the snapshot is taken
    // again and becomes 165.
    deck.props.weightUnit = 'lb'
    await settle()
    expect(deck.core.suggestionSnapshot.value?.suggestedWeight).toBe(165)
  })

  // Unlike a deck that opens before its card has come, one that loses its open card gives up the
  // stored place and goes back to the closed state.
  test('a card that goes away closes the deck', async () => {
    const deck = await openOnRir()
    deck.props.cards = []
    await settle()
    expect(stored()).toMatchObject({ started: false, activeCardKey: null, stage: 'weight' })
  })

  test('when another phone logs the last set that was left, its summary is shown', async () => {
    const deck = await openOnRir({ cards: [filledCard] })
    // The card goes and a completed set comes in one change. That sets this case apart from a card
    // that merely goes away: the deck stays open and shows the summary of set '41'.
    Object.assign(deck.props, { cards: [], completedSets: [buildCompletedSet({ key: '41' })] })
    await settle()
    expect([deck.core.stage.value, deck.registration.summarySet.value?.key]).toEqual(['summary', '41'])
  })

  test('skipping the warm-ups tells the logger at once and asks to start', async () => {
    const deck = await openDeck({ startActive: false, warmupAvailable: true })
    const skipping = deck.warmup.skipWarmup()
    // Checked before the promise is awaited, so the event has to be sent during the call itself.
    // The request to start is looked for only afterwards.
    expect(deck.sent('warmupSkippedChange').at(-1)).toEqual({ contextKey: testDeckKey, skipped: true })
    await skipping
    expect(deck.sent('startRequested')).toHaveLength(1)
  })

  test('a skip that the device refuses is told of only until the lifter goes on', async () => {
    const deck = await openDeck({ warmupAvailable: true })
    // Only the next write fails; later ones reach the storage again. The skip is therefore not
    // kept, and the notice stands until the two presses have moved the deck past the weight.
    vi.spyOn(localStorage, 'setItem').mockImplementationOnce(() => {
      throw new Error('Full')
    })
    await deck.warmup.skipWarmup()
    expect([deck.warmup.warmupSkipSaveFailed.value, deck.core.viewState.value.warmupSkipped]).toEqual([true, false])
    await deck.press('confirm-weight')
    await deck.press('confirm-weight')
    expect(deck.warmup.warmupSkipSaveFailed.value).toBe(false)
  })
})

describe('logging a set', () => {
  test('a double press logs one set, and the next card opens afresh', async () => {
    const deck = await openOnRir()
    // Both calls begin before either save has ended. The second has to give up with false instead
    // of logging the card again.
    expect(await Promise.all([deck.logSet(), deck.logSet()])).toEqual([true, false])
    expect(deck.props.completedSets).toHaveLength(1)
    // The stored summary names no card, so the next one matches nothing and opens afresh with its
    // weight step undone.
    expect(stored()).toMatchObject({ stage: 'summary', activeCardKey: null })
    await deck.press('continue-next')
    expect(stored()).toMatchObject({ stage: 'weight', activeCardKey: 'card-2' })
    expect(deck.core.weightStepDone.value).toBe(false)
  })

  test('the summary shown while saving is never stored and cannot be left', async () => {
    // The promise never settles, which holds the deck in the middle of its save for the whole
    // test. That is also why logSet is not awaited below.
    const deck = await openOnRir({ registerActive: () => new Promise(() => {}) })
    void deck.logSet()
    await deck.press('finish')
    // An unrelated patch during the save must not carry the temporary summary into the storage.
    // The lifter sees 'summary' while the stored stage is still 'rir', and the blocked 'finish'
    // sends nothing.
    deck.core.patchViewState({ weightPage: 0 })
    expect([deck.core.stage.value, stored().stage, deck.sent('finishExercise')]).toEqual(['summary', 'rir', []])
  })

  test('a finished exercise is stored as closed, and its summary stands until the host takes the deck away', async () => {
    const deck = await openOnRir()
    await deck.logSet()
    await deck.press('finish')
    // Stored and live state part here: the storage already says closed, so a reload would not
    // reopen the exercise, while the summary stays on screen. Only when startActive turns false
    // does the live state close as well.
    expect([stored().started, deck.core.started.value, deck.core.stage.value]).toEqual([false, true, 'summary'])
    deck.props.startActive = false
    await settle()
    expect(deck.core.viewState.value).toMatchObject({ started: false, stage: 'weight' })
  })

  // The host can turn a save down by answering false or by rejecting. Both have to come out of
  // logSet as false, without an error for the caller, and leave the card on 'rir' with its
  // repetitions still done and the deck no longer busy.
  test.each([
    ['refused', () => Promise.resolve(false)],
    ['thrown', () => Promise.reject(new Error('journal'))],
  ])('a save that is %s returns to the card', async (_, registerActive) => {
    const deck = await openOnRir({ registerActive })
    expect(await deck.logSet()).toBe(false)
    await settle()
    expect(deck.core.viewState.value).toMatchObject(onRir)
    expect([deck.core.deckBusy.value, deck.core.repetitionsStepDone.value]).toEqual([false, true])
  })

  test('a save that ends in another exercise changes nothing there', async () => {
    // Replaced when the save begins, so that the test itself decides when it ends.
    let finishSave = () => {}
    const deck = await openOnRir({
      registerActive: () =>
        new Promise((resolve) => {
          finishSave = () => resolve(true)
        }),
    })
    const logging = deck.logSet()
    await settle()
    // The exercise changes while the save is still open. When the save ends, it must not put its
    // summary on the new exercise, yet the busy state has to be released, or the new deck would
    // stay blocked.
    Object.assign(deck.props, { contextKey: 'other', cards: [nextCard] })
    await settle()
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
    // During the save the older set trades its key 'ex_old' for '41', and then the host logs the
    // card as usual. Afterwards two keys are new, so an unknown key alone does not prove which set
    // was just logged.
    deck.props.registerActive = () => {
      deck.props.completedSets = [buildCompletedSet({ key: '41' })]
      return deck.registerActive()
    }
    await deck.logSet()
    expect(deck.summaryOverview.value.latestRegisteredSetKey).toBe('logged-card-1')
  })

  test('the feedback counts up when the new row has landed', async () => {
    const deck = await openOnRir()
    const { setAnimationKey, completeLatestSetAnimation } = deck.registration.landing
    await deck.logSet()
    // Another animation may end on the same row, so the name has to match before the row counts as
    // landed.
    completeLatestSetAnimation('set-1', { animationName: 'fade' })
    expect(setAnimationKey.value).toBe('')
    completeLatestSetAnimation('set-1', { animationName: 'live-latest-set-land' })
    expect(setAnimationKey.value).toBe('set-1')
  })

  test('the rest after "One more set here" follows the set to its server id', async () => {
    // With a single card nothing is left after logging, so "One more set here" has to bring a new
    // one, 'extra-1'.
    const deck = await openOnRir({ cards: [filledCard], supersetActive: true, supersetNextLabel: 'To rows' })
    await deck.logSet()
    await deck.press('superset-same')
    expect(deck.sent('restAfterSet')).toEqual(['logged-card-1'])
    // The logged set comes back under the key '42'. The stored restAfterExerciseId has to move
    // along, or the rest would point to a key that is no longer in the list.
    deck.props.completedSets = [buildCompletedSet({ key: '42' })]
    await nextTick()
    expect(stored()).toMatchObject({ activeCardKey: 'extra-1', stage: 'weight', restAfterExerciseId: '42' })
  })

  test('an unchanged footer is not sent again', async () => {
    const deck = await openOnRir()
    // Counts what opening the deck has sent already, so that only later events matter.
    const sentBefore = deck.sent('footerActionsChange').length
    // Both changes reach the deck but alter no button: on 'rir' the footer does not show this
    // label, and a note is not part of it at all.
    deck.props.supersetNextLabel = 'To rows'
    deck.props.updateActiveField('note', 'Belt')
    await settle()
    expect(deck.sent('footerActionsChange')).toHaveLength(sentBefore)
  })
})

describe('the round logging mode', () => {
  // Measured by time alone, so 'duration' is its only stage. Its last round took 75 seconds, and
  // allowNoTime rules out the mode 'none'.
  const plank = {
    supportsLoad: false,
    requiresDuration: true,
    timeOnlyBased: true,
    allowNoTime: false,
    previousRoundDurationSeconds: 75,
  }

  test('a typed time starts as the last round’s, and a change of mode clears it', async () => {
    const deck = await openDeck(plank)
    deck.roundModeChoice.value.selectRoundLoggingMode('manual')
    await settle()
    // The 75 seconds of the last round are split into 1 minute and 15 seconds.
    expect(deck.props.cards[0]).toMatchObject({ minute: 1, second: 15 })
    deck.roundModeChoice.value.selectRoundLoggingMode('countdown')
    // This choice has to be turned down, as the drill needs a time: the stored mode remains
    // 'countdown', with its target at 1:15.
    deck.roundModeChoice.value.selectRoundLoggingMode('none')
    await settle()
    expect(deck.core.durationConfirmed.value).toBe(false)
    expect(stored()).toMatchObject({ roundLoggingMode: 'countdown', countdownMinutes: 1, countdownSeconds: 15 })
  })

  // The mode is kept for later, but the stage must not move, or the lifter would lose the summary
  // of the set just logged.
  test('chosen on the summary, it opens no stage', async () => {
    const deck = await openDeck(plank)
    await deck.logSet()
    deck.roundModeChoice.value.selectRoundLoggingMode('manual')
    expect(stored()).toMatchObject({ roundLoggingMode: 'manual', stage: 'summary' })
  })
})
