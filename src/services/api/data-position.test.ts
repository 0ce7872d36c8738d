/*
 * Plays the mark of another tab against the position and loss that this tab keeps in module state.
 * That state lasts from one test to the next, so the second starts at '8 ada' and moves on with
 * '20 ada'.
 */
import { expect, test } from 'vitest'
import { dataPositionHeader } from '@/domain/api/shared-wire'
import { ApiError } from './api-error'
import {
  alignDataMark,
  dataLostSince,
  dataLostStatus,
  dataPositionFor,
  noteDataLoss,
  noteDataPosition,
  takeOverDataMark,
} from './data-position'

test('a tab asks for what another has stored, also when a late answer has brought it a later position', () => {
  const answer = new Response(null, { headers: { [dataPositionHeader]: '900 ada' } })
  alignDataMark({ dataPosition: '7 ada' })
  noteDataPosition('/add_exercise', '7 ada', answer)
  expect(alignDataMark({ dataPosition: '7 ada' }).dataPosition).toBe('900 ada')

  // '8 ada' was never a position of this tab, so it wins over the later '900 ada'.
  expect(alignDataMark({ dataPosition: '8 ada' }).dataPosition).toBe('8 ada')
  expect(dataPositionFor('/sync_client')).toBe('8 ada')
})

test('a loss that a tab has heard of counts until it takes over from one that was answered since', () => {
  const response = new Response(null, { status: dataLostStatus })
  alignDataMark({ dataPosition: '20 ada' })
  noteDataLoss(new ApiError(response, { code: 'data_lost', lostSince: 10 }))
  takeOverDataMark({ dataPosition: '20 ada' })
  expect(dataLostSince()).toBe(10)

  // As when it queues a change before it takes over.
  alignDataMark({ dataPosition: '30 ada' })
  // The loss was told at '20 ada', so at '30 ada' it no longer counts.
  takeOverDataMark({ dataPosition: '30 ada' })
  expect(dataLostSince()).toBeNull()
})
