import * as v from 'valibot'
import type { ReportClientErrorsReply } from '@/domain/api/client-error-report'
import { defineChange } from '../calls/define-call'
import { idShape } from '../calls/shapes'

export const keptErrorsPerUser = 200
const maxReportLength = 32_000

export const reportClientErrors = defineChange(
  {
    method: 'POST',
    path: '/report_client_errors',
    input: v.object({ events: v.array(v.looseObject({ errorId: idShape })) }),
  },
  ({ db, userId }, { events }): ReportClientErrorsReply => {
    for (const event of events.slice(-keptErrorsPerUser)) {
      const record = JSON.stringify(event)
      // Accepted all the same: a refused batch would block the device's later reports.
      if (record.length > maxReportLength) continue
      // A report comes again under its id when the error has recurred.
      db.run(
        `insert into client_errors (user_id, error_id, record) values (?, ?, ?)
         on conflict do update set record = excluded.record where record <> excluded.record`,
        userId,
        event.errorId,
        record,
      )
    }
    db.run(
      `delete from client_errors where position in
         (select position from client_errors where user_id = ? order by position desc limit -1 offset ?)`,
      userId,
      keptErrorsPerUser,
    )
    return { success: true, accepted: events.length }
  },
)
