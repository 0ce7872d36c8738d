import type { CustomDrillDraft } from '../api/drill-wire'
import type { DrillGroupRecord } from './drill-group-record'
import type { DrillRecord } from './drill-record'

/** The draft that would make an own drill again, with the name of its group in case that is lost too. */
export function draftOfDrill(drill: DrillRecord, group: DrillGroupRecord | null): CustomDrillDraft {
  return {
    ...drill,
    groupTarget: { kind: 'new_group', label: group?.label ?? drill.label },
    clientDrillId: drill.id,
    clientGroupId: drill.groupId,
  }
}
