import { expect, test } from 'vitest'
import { dataPositionHeader } from '@/domain/api/shared-wire'
import { alignDataPosition, dataPositionFor, noteDataPosition } from './data-position'

test('a tab asks for what another has stored, also when a late answer has brought it a later position', () => {
  const answer = new Response(null, { headers: { [dataPositionHeader]: '900 ada' } })
  alignDataPosition('7 ada')
  noteDataPosition('/add_exercise', '7 ada', answer)
  expect(alignDataPosition('7 ada')).toBe('900 ada')

  expect(alignDataPosition('8 ada')).toBe('8 ada')
  expect(dataPositionFor('/sync_client')).toBe('8 ada')
})
