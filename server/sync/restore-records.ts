import * as v from 'valibot'
import type { SuccessReply } from '@/domain/api/shared-wire'
import { createOwnDrill, editOwnDrill } from '../account/catalogue/own-drill-calls'
import { newDrillShape } from '../account/catalogue/own-drill-shapes'
import { readUserCatalogue } from '../account/catalogue/user-catalogue'
import { readBodyMetric } from '../account/health/body-metric-store'
import { newInjuryShape, readInjury, saveNewInjury } from '../account/health/injuries'
import { requireRevision } from '../calls/data-position'
import { defineChange } from '../calls/define-call'
import { retireMutations } from '../calls/replay'
import { catalogIdShape, idListShape, idShape, instantShape, numberShape } from '../calls/shapes'
import type { Change } from '../calls/user-scope'
import { storedPrograms, storedTemplates } from '../plans/plan-store'
import { editProgram, newProgramShape, saveNewProgram } from '../plans/program-calls'
import { deleteDayWithProgress } from '../plans/program-completion'
import { newTemplateShape, saveNewTemplate } from '../plans/template-calls'
import { deleteSet } from '../training/sets/set-calls'
import { newMeasurementShape, saveMeasurement } from '../training/weighings/body-metric-calls'
import { changeBodyMetric } from '../training/weighings/former-weighings'
import { heldSettingsShape, restoreSettings } from './restore-settings'

/** When the lifter last edited the record, by the device or by this server. */
const editedEntries = { updatedAt: v.nullish(instantShape) }
const unsentEntries = { editIds: v.optional(idListShape(idShape)) }

/** For good, and again where that is done already. */
const bury = {
  day: deleteDayWithProgress,
  set: deleteSet,
  program: (change: Change, id: string) => storedPrograms.write(change, id, null),
  template: (change: Change, id: string) => storedTemplates.write(change, id, null),
  bodyMetric: (change: Change, id: string) => changeBodyMetric(change, id, null),
}

const inputShape = v.object({
  lostSince: numberShape,
  deletions: v.optional(
    v.array(v.object({ kind: v.picklist(['day', 'set', 'program', 'template', 'bodyMetric']), id: idShape })),
    [],
  ),
  settings: v.nullable(heldSettingsShape),
  drills: v.array(
    v.object({ ...newDrillShape.entries, ...editedEntries, ...unsentEntries, clientDrillId: catalogIdShape }),
  ),
  bodyMetrics: v.array(v.object({ ...newMeasurementShape.entries, ...editedEntries, ...unsentEntries, id: idShape })),
  injuries: v.array(v.object({ ...newInjuryShape.entries, ...editedEntries, id: idShape })),
  programs: v.array(v.object({ ...newProgramShape.entries, ...editedEntries, ...unsentEntries, programId: idShape })),
  templates: v.array(
    v.object({
      ...newTemplateShape.entries,
      ...editedEntries,
      ...unsentEntries,
      templateId: idShape,
      archivedAt: v.nullish(instantShape),
    }),
  ),
})

interface Edited {
  updatedAt?: string | null
  editIds?: string[]
}

/**
 * Saves a record that is missing here, or was edited on the device later than here: as at that edit, so that it can be told
 * from those of other devices. What was deleted here stays so. `save` gives what its edits are answered.
 */
function restoreRecord(
  change: Change,
  held: Edited,
  known: Edited | null | undefined,
  save: (change: Change) => unknown,
): void {
  const { nowIso } = change
  // A device's clock may be fast.
  const editedAt = held.updatedAt && held.updatedAt < nowIso ? held.updatedAt : nowIso
  const isLater = Boolean(held.updatedAt) && editedAt > (known?.updatedAt ?? '')
  if (known === null || (known && !isLater)) return
  const reply = save({ ...change, nowIso: editedAt })
  // Made again later, they would undo what another device has made of the record since.
  if (!known && held.editIds) retireMutations(change, held.editIds, reply)
}

/**
 * A device gives back what it holds beside its workouts, to a server that was set back to an older copy of its data. Of
 * two states the later counts, and what was deleted here stays so.
 */
export const restoreRecords = defineChange(
  { method: 'POST', path: '/restore_records', input: inputShape },
  (change, { lostSince, deletions, settings, drills, bodyMetrics, injuries, programs, templates }): SuccessReply => {
    // Set back once more, it lacks workouts that the device would not give back.
    requireRevision(change, lostSince)
    // Also when nothing is missing here: only a later revision than those that are lost lets the device go on.
    change.revise('training')
    for (const { kind, id } of deletions) bury[kind](change, id)
    if (settings) restoreSettings(change, settings)
    const catalogue = readUserCatalogue(change)
    for (const drill of drills) {
      const { clientDrillId: id, label: desc } = drill
      const known = catalogue.drillsById.get(id)
      restoreRecord(change, drill, known, (then) =>
        known
          ? editOwnDrill(then, { ...drill, id, desc }, catalogue)
          : { success: true, ...createOwnDrill(then, drill, catalogue) },
      )
    }
    for (const entry of bodyMetrics)
      restoreRecord(change, entry, readBodyMetric(change, entry.id), (then) => ({
        entry: saveMeasurement(then, entry),
      }))
    for (const injury of injuries)
      restoreRecord(change, injury, readInjury(change, injury.id), (then) => saveNewInjury(then, injury))
    for (const plan of programs) {
      const { programId, program, sessions } = plan
      const known = storedPrograms.read(change, programId)
      // How far a known one has come follows from its workouts.
      const edit = { ...program, status: undefined, programId, sessions }
      restoreRecord(change, plan, known ? known.program : known, (then) =>
        known ? editProgram(then, edit) : saveNewProgram(then, plan),
      )
    }
    for (const template of templates) {
      const known = storedTemplates.read(change, template.templateId)
      restoreRecord(change, template, known, (then) => saveNewTemplate(then, template))
    }
    return { success: true }
  },
)
