import { h } from 'vue'
import { translate } from '@/services/i18n/translate'
import { defineOnDemandComponent } from '@/shell/routes/on-demand-pieces'
import UiInlineLoading from '@/ui/status/ui-inline-loading.vue'

// Charts and history are large, and most visits to an exercise never leave the logger.
const whileLoading = {
  delay: 80,
  loadingComponent: () => h(UiInlineLoading, { compact: true, message: translate('common.loading') }),
}

export const OnDemandCardStack = defineOnDemandComponent(
  () => import('@/drills/detail/drill-insight-card-stack.vue'),
  whileLoading,
)

export const OnDemandHistory = defineOnDemandComponent(
  () => import('@/drills/detail/statistics/drill-history.vue'),
  whileLoading,
)
