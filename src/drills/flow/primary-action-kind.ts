import type { TrainingRouteContext } from '@/services/route-context/training-route-context'

export type PrimaryActionKind = 'favorite' | 'select' | 'replace'

type Intent = { mode: 'add' | 'replace' } | null

/** Who is waiting for a drill, beyond what the route says. */
export interface WaitingForDrill {
  programIntent: Intent
  templateIntent: Intent
  isSwitchingDayDrill: boolean
}

const kindByIntentMode = { add: 'select', replace: 'replace' } as const

export function primaryActionKindOf(context: TrainingRouteContext, waiting: WaitingForDrill): PrimaryActionKind {
  if (context.programWizard && waiting.programIntent) return kindByIntentMode[waiting.programIntent.mode]
  if (context.templateEditor && waiting.templateIntent) return kindByIntentMode[waiting.templateIntent.mode]
  if (context.templateEditor && (context.templateReplace || context.contextDrillId !== null)) return 'replace'
  if (context.dayId) return context.variantsPicker || waiting.isSwitchingDayDrill ? 'replace' : 'select'
  return context.freeSession ? 'select' : 'favorite'
}
