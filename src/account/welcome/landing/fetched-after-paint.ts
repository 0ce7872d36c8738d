import type { Component } from 'vue'
import { nextPaint } from '@/services/after-paint'
import { defineOnDemandComponent } from '@/shell/routes/on-demand-pieces'

/** A part of the landing that its first paint doesn't wait for. It is there before anybody opens it. */
export function fetchedAfterPaint<Shown extends Component>(fetchPart: () => Promise<{ default: Shown }>): Shown {
  const part = nextPaint().then(fetchPart)
  part.catch(() => {}) // whoever shows it deals with the failure
  return defineOnDemandComponent(() => part, { texts: 'welcome' })
}
