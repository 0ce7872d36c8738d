// The built app in Chromium, with the reference history. Times are throttled fourfold unless their row says otherwise.
import { measureApp } from './app/measure-app'
import { withServedApp } from './app/served-app'
import type { Figure } from './figures'

export function measure(): Promise<Figure[]> {
  return withServedApp(['reference', 'tenWorkouts'], measureApp)
}
