import type { Router } from 'vue-router'
import type { TrainingNavigation } from '@/shell/navigation/use-training-navigation'
import type { DeviceReplica } from '@/training-log/sync/device-replica'

/** What the parts of the training root work with. */
export interface RootContext {
  replica: DeviceReplica
  router: Router
  navigation: TrainingNavigation
}
