import { untilNothingIsHeld } from '@/services/after-paint'
import { defineOnDemandComponent } from '@/shell/routes/on-demand-pieces'

/** On a phone the first paint has no room for it, and whoever taps at once is on the way to another page. */
async function loadHomeRest() {
  const rest = await import('./home-rest.vue')
  await untilNothingIsHeld()
  return rest
}

/** Few starts show it. */
export const ExperienceLevelReviewCard = defineOnDemandComponent(
  () => import('../status/experience-level-review-card.vue'),
)

/** One for all visits: it waits only at the first, so a home that comes back scrolled is long enough for that at once. */
export const HomeRest = defineOnDemandComponent(loadHomeRest, { texts: 'home' })
