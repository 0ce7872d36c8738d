/*
 * Creates and edits workout templates. Both calls end in `storeTemplate`, which merges the input
 * into the known record, if there is one, and writes the result; they differ in how they look that
 * record up.
 */
import { randomUUID } from 'node:crypto'
import * as v from 'valibot'
import type { SessionTemplateReply } from '@/domain/api/plan-wire'
import type { TemplateUpdatePayload } from '@/domain/plans/plan-request-types'
import type { SessionTemplateExercise, SessionTemplateRecord } from '@/domain/plans/template-types'
import { buildUpdatedTemplate } from '@/planning/records/template-records'
import { notFound } from '../calls/call-error'
import { defineChange } from '../calls/define-call'
import { catalogIdShape, idShape } from '../calls/shapes'
import type { Change } from '../calls/user-scope'
import { carriedShape, measureShape, momentShape } from '../training/value-shapes'
import { storedTemplates } from './plan-store'

/**
 * An exercise whose `sets` is missing or null gets 1.
 */
const contentShape = v.object({
  name: v.string(),
  exercises: v.array(
    carriedShape<SessionTemplateExercise>({ drillId: catalogIdShape, sets: v.nullish(measureShape, 1) }),
  ),
  equipmentProfileIds: v.array(v.string()),
})

export const newTemplateShape = v.object({ ...contentShape.entries, templateId: v.optional(idShape) })
/**
 * Content fields may be left out, but an exercise list that is sent still gets the default for
 * `sets`.
 */
const updateShape = v.object({
  ...v.partial(contentShape).entries,
  templateId: idShape,
  archivedAt: v.nullish(momentShape),
})

/** An edit from another device doesn't bring an archived workout back. */
function storeTemplate(
  change: Change,
  known: SessionTemplateRecord | null | undefined,
  update: TemplateUpdatePayload,
): SessionTemplateReply {
  const updated = buildUpdatedTemplate(known, update, change.nowIso)
  // The stored archive time goes first, so a template archived on Monday keeps Monday's time even
  // if an update carries null or Tuesday's.
  const template = { ...updated, archivedAt: known?.archivedAt ?? updated.archivedAt }
  storedTemplates.write(change, template.id, template)
  return { success: true, template }
}

export function saveNewTemplate(change: Change, input: v.InferOutput<typeof newTemplateShape>): SessionTemplateReply {
  const templateId = input.templateId ?? randomUUID()
  const known = storedTemplates.read(change, templateId)
  // Null marks a deleted template, whose id can't be used again; undefined means the id is new. A
  // record that exists under the id is updated.
  if (known === null) throw notFound('template')
  return storeTemplate(change, known, { ...input, templateId })
}

const createTemplate = defineChange(
  { method: 'POST', path: '/create_session_template', input: newTemplateShape },
  saveNewTemplate,
)

const updateTemplate = defineChange(
  { method: 'PUT', path: '/update_session_template', input: updateShape },
  (change, update) => {
    // Archiving accepts a lookup that finds no record, while other edits require one.
    const read = update.archivedAt ? storedTemplates.read : storedTemplates.require
    return storeTemplate(change, read(change, update.templateId), update)
  },
)

export const templateCalls = [createTemplate, updateTemplate]
