import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { programSteps } from '@/services/route-context/plan-wizard-steps'
import {
  type DrillFlowMode,
  drillFlowModeOfRoute,
  parseTrainingRouteContext,
  type RouteSnapshot,
  type TrainingRouteContext,
} from '@/services/route-context/training-route-context'
import type { TrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { namedRoute } from '@/shell/routes/route-names'
import { isBareVariantsPicker } from './selector-entry'
import type { DrillInfoOverlay } from './use-drill-info-overlay'

export interface BackMeans {
  route: RouteSnapshot
  nav: TrainingNavigation
  overlay: Pick<DrillInfoOverlay, 'openInfoOverlayOnArrival' | 'closeInfoOverlay'>
}

type Place = TrainingRouteContext & { mode: DrillFlowMode | null }

interface BackRule {
  applies(place: Place): unknown
  goBack(place: Place, means: BackMeans): Promise<unknown>
}

const home = namedRoute('training-home')

function backToSelectorShowing(
  drillId: number | null,
  { contextDrillId, variantsPicker }: Pick<Place, 'contextDrillId' | 'variantsPicker'>,
  { route, nav, overlay }: BackMeans,
) {
  overlay.openInfoOverlayOnArrival(drillId)
  return nav.goBackToDrillSelect(route, { contextDrillIdOverride: contextDrillId, variantsPicker })
}

function backToProgramWizard({ programId, programWizardReturnStep, programWizardOrigin }: Place, { nav }: BackMeans) {
  if (programId) return nav.goBackToProgramEdit(programId)
  const step = useProgramWizardStore().selectorIntent?.returnStep ?? programWizardReturnStep ?? programSteps.workouts
  return nav.goBackOneStep(
    namedRoute('training-program-new-step', { step }, programWizardOrigin === 'list' ? { origin: 'list' } : {}),
  )
}

/** The first rule that applies acts. Most step back in the history; their targets serve when there is none. */
const backRules: readonly BackRule[] = [
  {
    applies: (place) => place.exerciseGuideReturn,
    goBack: (_, { nav }) => nav.goBackOneStep(namedRoute('training-exercise-guide')),
  },
  {
    applies: (place) => place.mode === 'select' && isBareVariantsPicker(place),
    goBack({ contextDrillId: drillId }, { nav, overlay }) {
      overlay.closeInfoOverlay()
      return nav.goBackOneStep(drillId === null ? home : namedRoute('training-drill-info', { drillId }))
    },
  },
  {
    applies: (place) => place.mode === 'new' && place.drillFlowInternal,
    goBack(place, means) {
      const cameFromDrill = place.contextDrillId !== null || place.variantsPicker
      return backToSelectorShowing(cameFromDrill ? place.seedDrillId : null, place, means)
    },
  },
  {
    applies: (place) => place.mode === 'edit' && place.drillFlowInternal && place.drillId !== null,
    goBack: (place, means) => backToSelectorShowing(place.drillId, place, means),
  },
  {
    applies: (place) => place.mode === 'select' && place.drillFlowInternal && place.variantsPicker,
    goBack: (place, means) =>
      backToSelectorShowing(place.contextDrillId, { contextDrillId: null, variantsPicker: false }, means),
  },
  {
    applies: (place) => place.templateEditor,
    goBack: (_, { nav }) => nav.goBackOneStep(namedRoute('training-templates')),
  },
  { applies: (place) => place.programWizard, goBack: backToProgramWizard },
  {
    applies: (place) => place.mode === 'new' && place.createGroupId !== null,
    goBack: (_, { route, nav }) => nav.goBackToDrillSelect(route),
  },
  {
    applies: (place) => place.variantsPicker || place.mode === 'new' || place.mode === 'edit',
    goBack: (_, { nav }) => nav.goBackOneStep(home),
  },
  {
    applies: (place) => place.mode === 'select' && place.freeSession && !place.dayId,
    goBack: ({ historicalEntry, sessionDate, sessionWeight }, { nav }) =>
      nav.replaceRouteToNewSession({ history: historicalEntry, sessionDate, sessionWeight }),
  },
  {
    applies: (place) => place.mode === 'select' && place.dayId,
    goBack: ({ dayId }, { nav }) => nav.goBackOneStep(dayId ? namedRoute('training-day', { dayId }) : home),
  },
]

export async function goBackFromDrillFlow(means: BackMeans): Promise<void> {
  const place = { ...parseTrainingRouteContext(means.route), mode: drillFlowModeOfRoute(means.route.name) }
  const rule = backRules.find(({ applies }) => applies(place))
  await (rule ? rule.goBack(place, means) : means.nav.goBackToTrainingHome())
}
