/*
 * Builds the profile menu as a list of sections, whose rows carry a translated label, an icon, the
 * function that opens their page and, for some, a figure. The list is computed, so it is rebuilt
 * when the menu figures change. Since the route is injected, this has to be called during a
 * component's setup.
 */
import { computed } from 'vue'
import { useRoute } from 'vue-router'
import type { MessageKey } from '@/locales/message-types'
import { authUserIdentity } from '@/services/auth/auth-user-identity'
import { isOwnerAccount } from '@/services/auth/owner-account'
import { translate } from '@/services/i18n/translate'
import type { FeatureIconKind } from '@/ui/icons/feature-icon-kinds'
import type { BottomSheetMenuItem } from '@/ui/sheets/bottom-sheet-menu-items'
import { useTrainingNavigation } from '../navigation/use-training-navigation'
import { useMenuFigures } from './use-menu-figures'

interface ProfileMenuItem extends BottomSheetMenuItem {
  open: () => Promise<unknown>
}

type Figure = Pick<BottomSheetMenuItem, 'count' | 'meta'>

function item(
  id: string,
  label: MessageKey,
  featureIcon: FeatureIconKind,
  open: ProfileMenuItem['open'],
  figure?: Figure,
) {
  // The figure adds its fields to the row: { count: 3 } becomes count: 3 beside the id and label.
  // Without a figure, spreading undefined adds nothing.
  return { id, label: translate(label), featureIcon, open, ...figure }
}

function section(id: string, label: MessageKey, items: ProfileMenuItem[]) {
  return { id, label: translate(label), items }
}

/** What the profile menu offers, and where each row leads. */
export function useProfileMenuSections() {
  const route = useRoute()
  const go = useTrainingNavigation()
  const figures = useMenuFigures()
  // Wrapped because it needs an argument. The other navigation functions are handed over detached
  // from their object, so they must not rely on "this".
  const openPastWorkout = () => go.pushRouteToNewSession({ history: true })
  // The route object is reactive, so the function passes on the route as it stands when the row is
  // tapped, not when the menu was built.
  const openFavorites = () => go.pushRouteToDrillSelect(route)

  // A function, so that these rows are built only when the account check in the list below passes.
  const ownerSection = () =>
    section('admin', 'session.homeMenuSectionAdmin', [
      item('muscle-map-lab', 'session.homeActionMuscleMapLab', 'muscle-map-lab', go.pushRouteToMuscleMapLab),
      item(
        'muscle-mask-editor',
        'session.homeActionMuscleMaskEditor',
        'muscle-mask-editor',
        go.pushRouteToMuscleMaskEditor,
      ),
    ])

  // The id "exercises" names both a section and a row within it, so sections and rows can't share
  // one lookup by id. The order here is the order of the list, with the owner's section at the
  // end.
  return computed(() => {
    const { programs, templates, favorites, hidden, locations, bodyweight } = figures.value
    return [
      section('training', 'session.homeMenuSectionTraining', [
        item('programs', 'session.homeActionPrograms', 'program', go.pushRouteToProgramList, programs),
        item('templates', 'session.homeActionTemplates', 'saved-workout', go.pushRouteToTemplateList, templates),
        item('old-session', 'session.oldSessionTitle', 'previous-workout', openPastWorkout),
      ]),
      section('exercises', 'session.homeMenuSectionExercises', [
        item('exercise-guide', 'session.homeActionExerciseGuide', 'exercise-guide', go.pushRouteToExerciseGuide),
        item('exercises', 'session.homeActionExplore', 'favorite-exercises', openFavorites, favorites),
        item(
          'hidden-exercises',
          'drill.hiddenExercisesTitle',
          'archived-exercises',
          go.pushRouteToHiddenDrills,
          hidden,
        ),
      ]),
      section('body-health', 'session.homeMenuSectionBodyHealth', [
        item('equipment', 'session.homeActionEquipment', 'equipment', go.pushRouteToTrainingEquipment, locations),
        item(
          'bodyweight',
          'bodyMetrics.bodyweightGraph.title',
          'bodyweight',
          go.pushRouteToBodyweightGraph,
          bodyweight,
        ),
        item('measurements', 'session.homeActionMeasurements', 'measurements', go.pushRouteToTrainingBody),
      ]),
      section('help', 'session.homeMenuSectionHelp', [
        item('explanations', 'session.homeActionHelp', 'help', go.pushRouteToTrainingExplanations),
        item('privacy', 'legal.privacy.menuLabel', 'privacy', go.pushRouteToPrivacy),
      ]),
      ...(isOwnerAccount({ email: authUserIdentity.email }) ? [ownerSection()] : []),
    ]
  })
}
