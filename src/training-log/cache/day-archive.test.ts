import { expect, test } from 'vitest'
import { touchRecordRevision } from '@/domain/days/record-revisions'
import { detailedDay } from '@/domain/training-days/training-day.fixture'
import { createDayArchive } from './day-archive'

const day = (dayId: string) => detailedDay({ dayId })

test('writes only the days that differ, also one changed in place, and deletes those neither held nor kept', () => {
  const archive = createDayArchive()
  const [same, touched] = [day('same'), day('touched')]
  archive.planWrite([same, touched, day('equal'), day('edited'), day('kept'), day('gone')], []).onStored()
  touched.note = 'Heavy'
  touchRecordRevision(touched)
  const { puts, deletes } = archive.planWrite(
    [same, touched, day('equal'), { ...day('edited'), note: 'Light' }],
    ['kept'],
  )
  expect([...puts.keys()]).toEqual(['training-day-detail:touched', 'training-day-detail:edited'])
  expect(deletes).toEqual(['training-day-detail:gone'])
})
