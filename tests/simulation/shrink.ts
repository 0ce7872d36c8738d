import type { StartApp } from './app/app-bundle'
import { live, type Outcome } from './life'
import { type Life, type LifePlan, planLife, type Step } from './life-plan'
import type { Trace } from './world/world'

/** A failure that hangs on exact timing hardly shrinks. So all tries together may cost as much as thirty lives. */
const affordableSteps = 7500
/** What the start and the verdict of a life cost. */
const overheadSteps = 15

/** "On the server: set s12 is gone, and…" is of the kind "On the server: set". */
const kindOf = ({ failure }: Outcome) =>
  failure?.replace(/^(phone|tablet|spare)/, '').match(/^[^:]*(: \W*[a-z]+)?/i)?.[0]

const upToFailure = (plan: LifePlan, { stepsTaken }: Outcome) => ({ ...plan, steps: plan.steps.slice(0, stepsTaken) })

/** Leaves out ever smaller runs of steps while the life still fails in the same way, until no single one can go. */
async function shrink(startApp: StartApp, plan: LifePlan, outcome: Outcome) {
  let shortest = { plan: upToFailure(plan, outcome), outcome }
  let stepsLeft = affordableSteps

  async function tryInstead(steps: Step[]): Promise<boolean> {
    stepsLeft -= steps.length + overheadSteps
    const tried = { ...plan, steps }
    const triedOutcome = await live(startApp, tried)
    const failsAlike = kindOf(triedOutcome) === kindOf(outcome)
    if (failsAlike) shortest = { plan: upToFailure(tried, triedOutcome), outcome: triedOutcome }
    return failsAlike
  }

  async function leaveOutRuns(length: number): Promise<boolean> {
    const countBefore = shortest.plan.steps.length
    for (let end = countBefore; end > 0 && stepsLeft > 0; end -= length) {
      await tryInstead(shortest.plan.steps.filter((_, index) => index < end - length || index >= end))
    }
    return shortest.plan.steps.length < countBefore
  }

  for (let length = Math.ceil(shortest.plan.steps.length / 2); length > 1; length = Math.ceil(length / 2)) {
    await leaveOutRuns(length)
  }
  while (await leaveOutRuns(1));
  return shortest
}

/** Null when the life holds, else the shortest history that fails, with all that goes on in it for the trace. */
export async function reportOnLife(startApp: StartApp, life: Life, trace?: Trace): Promise<string | null> {
  const plan = planLife(life)
  const outcome = await live(startApp, plan)
  const shortest = outcome.failure ? await shrink(startApp, plan, outcome) : { plan, outcome }
  if (trace) await live(startApp, shortest.plan, trace)
  const { failure, story } = shortest.outcome
  const { seed, theme, hasSingleTabs } = life
  const options = `--seed ${seed}${theme ? ` --theme ${theme}` : ''}${hasSingleTabs ? ' --single-tab' : ''} --trace`
  const again = `Again, with every request and write: npm run simulate -- ${options}`
  return failure && [`Seed ${seed} fails. ${failure}`, ...story, again].join('\n')
}
