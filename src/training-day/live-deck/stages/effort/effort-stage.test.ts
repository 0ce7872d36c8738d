import { describe, expect, test } from 'vitest'
import { buildDeckCard } from '../../core/deck.fixture'
import { openStages, pass, typeOn } from '../stages.fixture'
import { noteWithComments, noteWithoutComment } from './set-comments'

const bodyweight = { supportsLoad: false }

function openOnRir(note = '') {
  const cards = [buildDeckCard({ repetitions: 8, note, confirmedFields: ['repetitions'] })]
  return openStages({ ...bodyweight, cards }, { started: true, activeCardKey: 'card-1', stage: 'rir' })
}

describe('repetitions', () => {
  test.each([
    ['12', 'rir'],
    ['0', 'repetitions'],
    ['10000', 'repetitions'],
    ['8<', 'repetitions'],
  ])('"%s" and Next lead to %s', async (keys, stage) => {
    const { effort, core } = await openStages(bodyweight)
    await typeOn(effort.repetitionsPad, keys)
    effort.advanceRepetitions()
    expect(core.stage.value).toBe(stage)
  })

  test('the rest timer has the keypad’s place until the lifter asks for it', async () => {
    const { effort, press } = await openStages({ cards: [buildDeckCard({ suggestedWeight: 80 })] })
    effort.applyRestStatus('counting')
    await press('confirm-weight')
    await press('confirm-weight')
    effort.applyRestStatus('elapsed')
    expect([effort.showsLargeRestTimer.value, effort.repetitionsPad.isOpen.value]).toEqual([true, false])
    await press('register-reps')
    expect([effort.showsLargeRestTimer.value, effort.repetitionsPad.isOpen.value]).toEqual([false, true])
  })

  test('the comment sheet puts the keypad away and brings it back', async () => {
    const { effort, comments } = await openStages({ ...bodyweight, supportsRir: false })
    comments.openCommentSheet()
    expect(effort.repetitionsPad.isOpen.value).toBe(false)
    comments.closeCommentSheet(true)
    expect(effort.repetitionsPad.isOpen.value).toBe(true)
  })
})

describe('RIR', () => {
  test('a value after a skip takes the skip back, and 0 is a value', async () => {
    const { effort, card, press, host } = await openOnRir()
    effort.chooseSkippedRir()
    await pass()
    expect([card()?.stopReason, effort.registerRirLabel.value]).toEqual(['skip_rir', 'Log set without RIR'])
    effort.pickRir(0)
    await pass()
    expect(card()).toMatchObject({ rir: 0, stopReason: null })
    await press('register-rir')
    expect(host.completedSets).toMatchObject([{ rir: 0 }])
  })

  test('pressed again it is cleared, and the set cannot be logged', async () => {
    const { effort, press, host } = await openOnRir()
    effort.pickRir(2)
    await pass(400)
    effort.pickRir(2)
    await pass()
    await press('register-rir')
    expect(host.completedSets).toEqual([])
  })

  test.each([
    [{ targetRir: 2 }, 'Stop with 2 good reps left'],
    [{ targetRir: 3, suggestedRirMin: 0, suggestedRirMax: 2 }, 'Stop with 1 good rep left'],
  ])('the tip of the goal %o', async (goal, title) => {
    const { tips } = await openStages({ cards: [buildDeckCard(goal)] })
    tips.toggleTip('stage')
    expect(tips.openTip.value?.title).toBe(title)
  })
})

describe('comments', () => {
  test('parts compare exactly', () => {
    expect(noteWithComments('Drop set · Belt', ['Drop set', ' Belt ', '', 'belt', 'belt'])).toBe(
      'Drop set · Belt · belt',
    )
    expect(noteWithoutComment('Drop set · Belt', 'Drop set')).toBe('Belt')
  })

  test('a nearly full note takes only what it has room for', async () => {
    const { comments, card } = await openOnRir('x'.repeat(484))
    comments.openCommentSheet()
    comments.toggleQuickComment('Spotter helped')
    comments.toggleQuickComment('Drop set')
    comments.typeComment('okay')
    comments.addComments()
    expect(card()?.note).toBe(`${'x'.repeat(484)} · Drop set · ok`)
  })

  test('what is typed outlives the app with its set, unless it is cancelled', async () => {
    const typed = async (text: string) => {
      const { comments, close } = await openOnRir()
      comments.openCommentSheet()
      comments.typeComment(text)
      return { comments, close }
    }
    const cancelled = await typed('Straps')
    cancelled.comments.closeCommentSheet(true)
    cancelled.close()
    const killed = await typed('Belt')
    killed.close()
    expect((await openOnRir()).card()?.note).toBe('Belt')
    expect((await openOnRir()).card()?.note).toBe('')
  })
})
