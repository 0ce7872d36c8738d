import type { MessageCatalogue } from '../message-types'
import { authActions } from './auth-actions'
import { bodyMetrics } from './body-metrics'
import { common } from './common'
import { complete } from './complete'
import { dates } from './dates'
import { dayOverview } from './day/overview'
import { daySummary } from './day/summary'
import { drillDetail } from './drill/detail'
import { drillEditor } from './drill/editor'
import { drillGuidance } from './drill/guidance'
import { drillGuide } from './drill/guide'
import { drillLiveDeck } from './drill/live-deck'
import { drillLoadSetup } from './drill/load-setup'
import { drillLocations } from './drill/locations'
import { drillPage } from './drill/page'
import { drillSelection } from './drill/selection'
import { drillSetLogger } from './drill/set-logger'
import { earlyAccess } from './early-access'
import { errors } from './errors'
import { exercise } from './exercise'
import { explanations } from './explanations'
import { feedback } from './feedback'
import { graphs } from './graphs'
import { hypertrophy } from './hypertrophy'
import { injuries } from './injuries'
import { legal } from './legal'
import { login } from './login'
import { media } from './media'
import { movementPatterns } from './movement-patterns'
import { muscleGroups } from './muscle-groups'
import { notifications } from './notifications'
import { onboarding } from './onboarding'
import { profileSnapshot } from './profile-snapshot'
import { programs } from './programs'
import { records } from './records'
import { restNotifications } from './rest-notifications'
import { rirGuidance } from './rir-guidance'
import { sessionPlans } from './session/plans'
import { sessionStart } from './session/start'
import { settings } from './settings'
import { stats } from './stats'
import { status } from './status'
import { superset } from './superset'
import { sync } from './sync'
import { tabs } from './tabs'
import { timer } from './timer'
import { touchNumeric } from './touch-numeric'

export const ptMessages: MessageCatalogue = {
  common,
  legal,
  injuries,
  notifications,
  media,
  feedback,
  restNotifications,
  errors,
  tabs,
  stats,
  status,
  profileSnapshot,
  bodyMetrics,
  login,
  authActions,
  programs,
  sync,
  exercise,
  touchNumeric,
  session: { ...sessionStart, ...sessionPlans },
  day: { ...dayOverview, ...daySummary },
  timer,
  complete,
  drill: {
    ...drillPage,
    ...drillSetLogger,
    ...drillGuidance,
    ...drillLiveDeck,
    ...drillLoadSetup,
    ...drillLocations,
    ...drillSelection,
    ...drillDetail,
    ...drillGuide,
    ...drillEditor,
  },
  records,
  graphs,
  settings,
  explanations,
  muscleGroups,
  hypertrophy,
  dates,
  movementPatterns,
  onboarding,
  superset,
  rirGuidance,
  earlyAccess,
}
