import type { Ref } from 'vue'
import type { LoggerRows } from '../../core/use-logger-rows'
import type { DraftField, DraftLoadField } from '../../drafts/draft-types'
import type { LoadSetups, LoadSetupsDeps } from '../use-load-setups'

/** As much of the active entry as the equipment has to do with. */
export interface EquipmentKeypad {
  focusedField: Readonly<Ref<DraftField | null>>
  closeKeypad(): void
  refreshFieldText(field: DraftLoadField): void
}

export interface SetupMenuDeps extends LoadSetupsDeps {
  loadSetups: LoadSetups
  loggerRows: Pick<LoggerRows, 'rows'>
  activeEntry: EquipmentKeypad
  onReviewConfirmed(): void
  onOptionalLoadChange(choice: 'manual' | null): void
  onLiveStartCancelled(): void
  /** The quick-create dialog's pad is gone: its height and drag offset are 0. */
  onPadClosed(): void
}
