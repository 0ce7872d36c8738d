/*
 * Checks the weight stage mostly through a whole deck opened by openStages, and the page
 * arithmetic directly on its functions. Props set the starting card and host, then presses, typing
 * or host changes follow. Results that depend on watchers are read after pass has let them run.
 * The groups cover paging, what is proposed before a choice, and typing on the pad.
 */
import { describe, expect, test, vi } from 'vitest'
import type { LiveDeckCard } from '@/training-day/set-logger/suggestions/card-types'
import { buildDeckCard, type TestExerciseFields } from '../../core/deck.fixture'
import { openStages, pass, typeOn } from '../stages.fixture'
import { usePageSwipe } from './use-page-swipe'
import { weightChoicePage, weightPageForValue, weightsMissingFromOptions } from './weight-choices'

const withCard = (card: Partial<LiveDeckCard>) => ({ cards: [buildDeckCard(card)] })
/**
 * One more than the nine that fit on a page of three unmeasured columns, so 100 stands alone on
 * the second page.
 */
const tenWeights = [10, 20, 30, 40, 50, 60, 70, 80, 90, 100]

describe('paging', () => {
  // With nine to a page, index 5 falls on the page from 0 and index 9 on the page from 9. Index 40
  // is past the end and is clamped to 9, the last weight.
  test.each([
    [5, 10],
    [9, 100],
    [40, 100],
  ])('a stored page of %i starts with %i', (stored, first) => {
    // The duplicate, the negative, NaN and the reversed order must all be gone before the page is
    // cut.
    expect(weightChoicePage([...tenWeights, 10, -5, Number.NaN].reverse(), stored, 9)[0]).toBe(first)
  })

  test('a weight between two pages opens the lighter', () => {
    // 95 is 5 away from both 90 and 100, and the first match wins: index 8, on page 0. 96 is
    // nearer to 100, at index 9. Without a value the first page opens.
    expect([95, 96, null].map((weight) => weightPageForValue(tenWeights, weight, 9))).toEqual([0, 9, 0])
  })

  test('four columns keep the chosen weight in view', async () => {
    // The first measuring of the columns turns a page of nine into one of twelve. As the weight is
    // confirmed, it is the anchor even if the page that was up did not hold it.
    const { weight } = await openStages(withCard({ weight: 90, confirmedFields: ['weight'] }))
    weight.setGridColumns(4)
    expect(weight.visibleChoices.value).toHaveLength(12)
    expect(weight.visibleChoices.value).toContain(90)
  })

  test('the page stays when the same weights come again, and follows new ones', async () => {
    const { weight, host } = await openStages(withCard({ suggestedWeight: 80 }))
    weight.stepWeightPage(-1)
    // Sorted again, the reversed list equals the former one, so the computed hands back the same
    // array and the watcher leaves the page alone.
    host.weightQuickChoices = host.weightQuickChoices.toReversed()
    await pass()
    expect(weight.visibleChoices.value[0]).toBe(47.5)
    // Here the weights differ, so the page moves to the one with the suggested 80.
    host.weightQuickChoices = tenWeights
    await pass()
    expect(weight.visibleChoices.value).toContain(80)
  })

  // A drag of 43 is one short of the least distance, and 60 across against 61 down counts as
  // vertical. Leftwards gives 1, the next page, and rightwards -1.
  test.each([
    [-43, 0, []],
    [-60, 61, []],
    [-44, 0, [[1]]],
    [50, 10, [[-1]]],
  ])('a drag of %i, %i', (clientX, clientY, turns) => {
    const turnPage = vi.fn()
    const swipe = usePageSwipe(turnPage)
    // Without coordinates the press starts at 0, 0, so the release point is the drag itself.
    swipe.onPointerdown(new PointerEvent('pointerdown', { isPrimary: true }))
    swipe.onPointerup(new PointerEvent('pointerup', { clientX, clientY }))
    const click = new MouseEvent('click', { detail: 1 })
    const stop = vi.spyOn(click, 'stopPropagation')
    swipe.onClickCapture(click)
    // The click after a drag is held back only if a page was turned; otherwise it must reach the
    // weight button.
    expect([turnPage.mock.calls, stop.mock.calls.length]).toEqual([turns, turns.length])
  })
})

describe('the proposal', () => {
  const free = { suggestionsActive: false, guidanceMode: 'free' } as const
  const pair = { inputItemCount: 2, physicalEquipmentCount: 2, loadVisualKind: 'dumbbell' }

  // In the fourth case the last 55 is ignored because the card is a warm-up, which leaves nothing
  // to go by. In the last one a suggested 0 still counts as a suggestion and reads as bodyweight.
  test.each<[TestExerciseFields, string, string]>([
    [withCard({ suggestedWeight: 70, suggestedWeightMin: 60, suggestedWeightMax: 65 }), 'Suggested', 'Choose 62.5 kg'],
    [{ ...free, previousWorkSetWeight: 55 }, 'Last logged weight', 'Choose 55 kg'],
    [{ ...withCard({ suggestedWeightMin: 40 }), previousWorkSetWeight: 55 }, 'Suggested', 'Choose 40 kg'],
    [{ ...withCard({ warmup: true }), previousWorkSetWeight: 55, hasHistory: false }, 'No history', 'Choose weight'],
    [
      { ...free, capacityRepLoadOptions: [{ repetitions: 5, loadLabel: '90 kg' }] },
      'Estimated capacity',
      'Choose weight',
    ],
    [{ ...withCard({ suggestedWeight: 20 }), ...pair }, 'Suggested', 'Choose 2 × 20 kg'],
    [
      { ...withCard({ suggestedWeight: 0 }), loadField: 'addonWeight', loadMode: 'bodyweight' },
      'Suggested',
      'Choose BW',
    ],
  ])('case %#', async (props, heading, action) => {
    const { weight } = await openStages(props)
    expect([weight.heading.value, weight.weightConfirmLabel.value]).toEqual([heading, action])
  })

  test.each([
    ['weight', 'Choose a light starting weight'],
    ['assisted', 'Choose a starting weight you can lift with control.'],
  ] as const)('before the first warm-up ever, with the load mode %s', async (loadMode, advice) => {
    const { weight } = await openStages({ ...withCard({ warmup: true }), hasHistory: false, loadMode })
    expect(weight.firstWeightAdvice.value).toBe(advice)
  })

  test('the weight that stands there is kept by a first press and by a double tap, and a later press clears it', async () => {
    // The three presses go to one deck, each after its own wait. Only the one after 400 ms clears
    // 85, and the label then falls back to the suggested 80.
    const deck = await openStages(withCard({ suggestedWeight: 80, weight: 85, confirmedFields: ['weight'] }))
    for (const [waitMs, label] of [
      [0, 'Equipment ready'],
      [200, 'Equipment ready'],
      [400, 'Choose 80 kg'],
    ] as const) {
      await pass(waitMs)
      deck.weight.pickWeightChoice(85)
      await pass()
      expect(deck.weight.weightConfirmLabel.value).toBe(label)
    }
    expect(deck.card()?.weight).toBeNull()
  })

  test('a weight that cannot be loaded has no picture', () => {
    // 20.0000001 is within the tolerance of 1e-6 around 20 and counts as loadable, while null is
    // dropped. An empty list of options means unknown, so nothing is reported as missing.
    expect(weightsMissingFromOptions([20.0000001, 21, null], tenWeights)).toEqual([21])
    expect(weightsMissingFromOptions([21], [])).toEqual([])
  })
})

describe('typing', () => {
  test('only a weight that is seen as it is stored can be confirmed', async () => {
    const deck = await openStages({ manualOptionalLoad: true, ...withCard({ weight: 30 }) })
    const { pad, weightConfirmEnabled } = deck.weight
    // The 30 on the card was never confirmed, so the pad stays empty and there is nothing to
    // confirm.
    expect([pad.textOf('weight'), weightConfirmEnabled.value]).toEqual(['', false])
    await typeOn(pad, '12,5')
    expect([deck.card()?.weight, weightConfirmEnabled.value]).toEqual([12.5, true])
    await typeOn(pad, '55')
    expect(weightConfirmEnabled.value).toBe(false)
  })

  test('a typed weight comes up among the choices, and the suggestion once that is cleared', async () => {
    const { weight } = await openStages({ weightQuickChoices: tenWeights, ...withCard({ suggestedWeight: 20 }) })
    weight.openCustomWeightPad()
    await pass()
    await typeOn(weight.pad, '100')
    // The page does not follow while the pad is open; it moves to 100 when the pad closes.
    expect(weight.visibleChoices.value).not.toContain(100)
    weight.closeCustomWeightPad()
    await pass()
    expect(weight.visibleChoices.value).toContain(100)
    weight.openCustomWeightPad()
    await pass()
    // Emptying the pad clears the card's weight, so on closing the page goes to the suggested 20.
    await typeOn(weight.pad, '<<<')
    weight.closeCustomWeightPad()
    await pass()
    expect(weight.visibleChoices.value).toContain(20)
  })

  test('a typed weight is shown in the new unit when the profile changes it', async () => {
    const deck = await openStages({ manualOptionalLoad: true })
    const { pad, weightConfirmEnabled } = deck.weight
    await typeOn(pad, '10')
    deck.host.weightUnit = 'lb'
    // Unit and card change before the same pass, and the pad must end up with the new number. The
    // field has to be confirmed, or manual entry would read it as null.
    deck.host.cards = [buildDeckCard({ weight: 22.05, confirmedFields: ['weight'] })]
    await pass()
    expect([pad.textOf('weight'), weightConfirmEnabled.value]).toEqual(['22.05', true])
  })

  test('what the rack has to ask about a weight is answered before the repetitions', async () => {
    const deck = await openStages(withCard({ weight: 22.5, confirmedFields: ['weight'] }))
    // The mock keeps the callback without calling it, as if the question were still open, so the
    // stage must not move until the test runs it.
    const leaveLoadField = vi.spyOn(deck.session.presetOffer, 'leaveLoadField').mockImplementation(() => {})
    await deck.press('confirm-weight')
    expect(deck.core.stage.value).toBe('weight')
    leaveLoadField.mock.lastCall?.[0]()
    expect(deck.core.stage.value).toBe('repetitions')
  })

  test('the last weight, perhaps of another gym, is taken without a word to the rack', async () => {
    const deck = await openStages({ ...withCard({}), previousWorkSetWeight: 48.5 })
    const leaveLoadField = vi.spyOn(deck.session.presetOffer, 'leaveLoadField')
    // The first press only picks the offered 48.5, the second confirms it. As it equals the last
    // weight, the stage moves on without leaveLoadField.
    await deck.press('confirm-weight')
    await deck.press('confirm-weight')
    expect([deck.card()?.weight, deck.core.stage.value]).toEqual([48.5, 'repetitions'])
    expect(leaveLoadField).not.toHaveBeenCalled()
  })

  // isLast compares the numbers, not where they came from: a suggested 10 equal to the last 10 is
  // marked as the last.
  test.each([
    [null, 10, { weight: 10, isLast: true }],
    [0, 10, { weight: 0, isLast: false }],
    [10, 10, { weight: 10, isLast: true }],
    [5, 10, { weight: 5, isLast: false }],
    [null, null, null],
  ])('beside the pad, with %s suggested and %s lifted the last time', async (suggestedWeight, lastWeight, offer) => {
    const props = { ...withCard({ suggestedWeight }), manualOptionalLoad: true, previousWorkSetWeight: lastWeight }
    const { weight } = await openStages(props)
    expect(weight.typedWeightOffer.value).toEqual(offer)
  })

  test('the last weight and the plate guide’s weight show on the pad', async () => {
    const { weight } = await openStages({ manualOptionalLoad: true, previousWorkSetWeight: 7.5 })
    weight.takeTypedWeightOffer()
    await pass()
    expect([weight.pad.textOf('weight'), weight.weightConfirmEnabled.value]).toEqual(['7.5', true])
    weight.applyPlateGuideWeight(60)
    await pass()
    // The repeated 60 returns early, and the pad's text stays as it was.
    weight.applyPlateGuideWeight(60)
    await pass()
    expect(weight.pad.textOf('weight')).toBe('60')
  })
})
