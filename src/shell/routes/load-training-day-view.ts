import { loadRouteLocation, type Router } from 'vue-router'
import { namedRoute } from './route-names'

/** Fetches the workout screen's code ahead of time, through the route table, which shares the one fetch. */
export async function loadTrainingDayView(router: Router): Promise<void> {
  await loadRouteLocation(router.resolve(namedRoute('training-day', { dayId: 'any' })))
}
