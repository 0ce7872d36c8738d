import { expect, test } from 'vitest'
import {
  installRevisionReactivity,
  readContentRevision,
  readGlobalRevision,
  readHistoryRevision,
  touchRecordRevision,
} from './record-revisions'

test('only a change of history moves the history and global counters', () => {
  const day = {}
  const before = readGlobalRevision()
  const counters = () => [readContentRevision(day), readHistoryRevision(day), readGlobalRevision() - before]
  touchRecordRevision(day)
  expect(counters()).toEqual([0, 0, 1])
  touchRecordRevision(day)
  expect(counters()).toEqual([1, 1, 2])
  touchRecordRevision(day, false)
  expect(counters()).toEqual([2, 1, 2])
})

test('who read a record before its first touch, even through a wrapper, sees that touch', () => {
  const day = {}
  const wrapper = new Proxy(day, {})
  installRevisionReactivity({
    createCounter: (value) => ({ value }),
    unwrap: (value) => (value === wrapper ? day : value),
  })
  expect([readHistoryRevision(wrapper), readContentRevision(day)]).toEqual([0, undefined])
  touchRecordRevision(day)
  expect([readHistoryRevision(wrapper), readContentRevision(wrapper)]).toEqual([1, 1])
})
