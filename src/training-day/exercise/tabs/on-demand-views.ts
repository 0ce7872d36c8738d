import { defineAsyncComponent, h } from 'vue'
import { translate } from '@/services/i18n/translate'
import UiInlineLoading from '@/ui/status/ui-inline-loading.vue'

// Charts and history are large, and most visits to an exercise never leave the logger.
const whileLoading = {
  delay: 80,
  loadingComponent: () => h(UiInlineLoading, { compact: true, message: translate('common.loading') }),
}

export const OnDemandCardStack = defineAsyncComponent({
  ...whileLoading,
  loader: () => import('@/drills/detail/drill-insight-card-stack.vue'),
})

export const OnDemandHistory = defineAsyncComponent({
  ...whileLoading,
  loader: () => import('@/drills/detail/statistics/drill-history.vue'),
})
