/*
 * Checks that a source's content key decides whether it is rendered again, by writing the same
 * path three times through one cache.
 */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import { writeMediaFiles } from './media-cache.ts'

test('a file is rendered again only when its content changes', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'media-'))
  onTestFinished(() => rmSync(folder, { recursive: true }))
  async function build(contentKey: string, bytes: string) {
    const source = { path: '/sounds/bell.wav', contentKey, render: () => Buffer.from(bytes) }
    await writeMediaFiles(join(folder, 'cache'), [source], folder)
    return readFileSync(join(folder, source.path), 'utf8')
  }

  // The second build finds the file of 'low' in the cache, so its own bytes are never rendered;
  // 'high' leads to another file name.
  expect(await build('low', 'first')).toBe('first')
  expect(await build('low', 'second')).toBe('first')
  expect(await build('high', 'third')).toBe('third')
})
