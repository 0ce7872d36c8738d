import * as v from 'valibot'
import type { SuccessReply } from '@/domain/api/shared-wire'
import { createOwnDrill } from '../account/catalogue/own-drill-calls'
import { newDrillShape } from '../account/catalogue/own-drill-shapes'
import { readUserCatalogue } from '../account/catalogue/user-catalogue'
import { newMeasurementShape, saveMeasurement } from '../account/health/body-metric-calls'
import { readBodyMetric } from '../account/health/body-metric-store'
import { newInjuryShape, readInjury, saveNewInjury } from '../account/health/injuries'
import { storeDrillList, storeDrillNote } from '../account/preferences'
import { profileShape, saveProfile } from '../account/profile/profile-calls'
import { defineChange } from '../calls/define-call'
import { readRevisions } from '../calls/revisions'
import { catalogIdShape, idListShape, idShape, numberShape } from '../calls/shapes'
import type { Change } from '../calls/user-scope'
import { storedPrograms, storedTemplates } from '../plans/plan-store'
import { newProgramShape, saveNewProgram } from '../plans/program-calls'
import { newTemplateShape, saveNewTemplate } from '../plans/template-calls'

const settingsShape = v.object({
  profile: profileShape,
  favoriteDrillIds: idListShape(catalogIdShape),
  hiddenDrillIds: idListShape(catalogIdShape),
  neverSuggestDrillIds: idListShape(catalogIdShape),
  drillNotes: v.array(v.object({ drillId: catalogIdShape, note: v.string() })),
})

function restoreSettings(change: Change, settings: v.InferOutput<typeof settingsShape>): void {
  saveProfile(change, settings.profile)
  storeDrillList(change, 'favorite', settings.favoriteDrillIds)
  storeDrillList(change, 'hidden', settings.hiddenDrillIds)
  storeDrillList(change, 'never_suggest', settings.neverSuggestDrillIds)
  for (const { drillId, note } of settings.drillNotes) storeDrillNote(change, drillId, note)
}

const inputShape = v.object({
  lostSince: numberShape,
  settings: v.nullable(settingsShape),
  drills: v.array(v.required(newDrillShape, ['clientDrillId'])),
  bodyMetrics: v.array(v.object({ ...newMeasurementShape.entries, id: idShape })),
  injuries: v.array(v.object({ ...newInjuryShape.entries, id: idShape })),
  programs: v.array(v.object({ ...newProgramShape.entries, programId: idShape })),
  templates: v.array(v.object({ ...newTemplateShape.entries, templateId: idShape })),
})

/**
 * A device gives back what it holds beside its workouts, to a server that was set back to an older copy of its data. A
 * record that is known here stays as it is, and what was deleted stays so.
 */
export const restoreRecords = defineChange(
  { method: 'POST', path: '/restore_records', input: inputShape },
  (change, { lostSince, settings, drills, bodyMetrics, injuries, programs, templates }): SuccessReply => {
    // Also when nothing is missing here: only a later revision than those that are lost lets the device go on.
    change.revise('training')
    // Else another device has been here first, and the lifter may have gone on from there.
    if (settings && readRevisions(change).domainRevisions.core <= lostSince) restoreSettings(change, settings)
    const catalogue = readUserCatalogue(change)
    for (const drill of drills) {
      if (!catalogue.drillsById.has(Number(drill.clientDrillId))) createOwnDrill(change, drill, catalogue)
    }
    for (const entry of bodyMetrics) if (readBodyMetric(change, entry.id) === undefined) saveMeasurement(change, entry)
    for (const injury of injuries) if (readInjury(change, injury.id) === undefined) saveNewInjury(change, injury)
    for (const program of programs) {
      if (storedPrograms.read(change, program.programId) === undefined) saveNewProgram(change, program)
    }
    for (const template of templates) {
      if (storedTemplates.read(change, template.templateId) === undefined) saveNewTemplate(change, template)
    }
    return { success: true }
  },
)
