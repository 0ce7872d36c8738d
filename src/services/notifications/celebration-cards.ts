import { defineStore } from 'pinia'
import { onAccountBoundary } from '../account/account-generation'
import type { AppNotification, RecordDetails, RecordStatus } from './app-notification'
import { useNotificationStore } from './notification-store'
import { recordMessage } from './record-notice-text'

const repeatWindowMs = 30_000
const recordDurationMs = 5000
/** Most verdicts come sooner, and the lifter then reads only the one card. */
const verdictWaitMs = 1000
const suppressedId = -1

/** The logged set that a record card is about. */
export interface RecordContext {
  exerciseId: string
  status?: RecordStatus
}

/** Lets the same celebration through only once in 30 seconds. */
function createRepeatGuard() {
  let signature: string | null = null
  let shownAt = 0
  return {
    admit(candidate: string): boolean {
      if (candidate === signature && Date.now() - shownAt < repeatWindowMs) return false
      signature = candidate
      shownAt = Date.now()
      return true
    },
    reset() {
      signature = null
    },
  }
}

function recordSignature(drillName: string | undefined, details: RecordDetails, context?: RecordContext): string {
  const { weight, reps, unit, value, setValue, oneRmValue } = details
  const status = context?.status ?? 'confirmed'
  return [context?.exerciseId, status, drillName, weight, reps, unit, value, setValue, oneRmValue].join('::')
}

/** Records, milestones and finished programs. Showing gives the id, or -1 for a repeat. */
export const useCelebrationCards = defineStore('celebrationCards', () => {
  const notices = useNotificationStore()
  const lastRecord = createRepeatGuard()
  /** A set that gets a comment or another RIR is the same record still. */
  const celebratedSets = new Set<string>()
  const lastProgram = createRepeatGuard()

  const findRecord = (exerciseId: string) =>
    notices.notifications.find((notice) => notice.type === 'record' && notice.recordExerciseId === exerciseId)

  function findPossibleRecord(exerciseId: string) {
    const notice = findRecord(exerciseId)
    return notice?.recordStatus === 'possible' ? notice : undefined
  }

  function restateRecord(notice: AppNotification, status: RecordStatus, duration: number) {
    notice.recordStatus = status
    notice.isHeldBack = false
    notice.message = recordMessage(status, notice.drillName, notice.recordDetails)
    notices.scheduleDismiss(notice.id, duration)
    notices.playCelebrationFeedback(notice)
  }

  function showRecord(drillName: string, details: RecordDetails, duration = recordDurationMs, context?: RecordContext) {
    const status = context?.status ?? 'confirmed'
    const signature = recordSignature(drillName, details, context)
    const isRepeat = celebratedSets.has(signature)
    if (context) celebratedSets.add(signature)
    const shown = context && findRecord(context.exerciseId)
    if (shown) {
      shown.drillName = drillName
      shown.recordDetails = details
      restateRecord(shown, status, duration)
      return shown.id
    }
    if (isRepeat || !lastRecord.admit(signature)) return suppressedId
    const id = notices.show(recordMessage(status, drillName, details), 'record', duration, {
      drillName,
      recordDetails: details,
      recordExerciseId: context?.exerciseId,
      recordStatus: status,
    })
    if (status === 'possible') holdBack(id)
    return id
  }

  function holdBack(id: number) {
    const notice = notices.notifications.find((candidate) => candidate.id === id)
    if (!notice) return
    notice.isHeldBack = true
    setTimeout(() => {
      notice.isHeldBack = false
    }, verdictWaitMs)
  }

  function settlePossibleRecord(exerciseId: string, isRecord: boolean) {
    const notice = findPossibleRecord(exerciseId)
    if (notice) restateRecord(notice, isRecord ? 'confirmed' : 'not_record', recordDurationMs)
  }

  function dismissPossibleRecord(exerciseId: string) {
    const notice = findPossibleRecord(exerciseId)
    if (notice) notices.dismiss(notice.id)
  }

  /** For who has gone on to the next set. A verdict that comes later must not cover that. */
  function leaveRecord({ id, drillName, recordDetails, recordExerciseId: exerciseId }: AppNotification) {
    if (exerciseId && recordDetails) celebratedSets.add(recordSignature(drillName, recordDetails, { exerciseId }))
    notices.dismiss(id)
  }

  function showMilestone(badge: string, title: string, detail: string, duration = 5000) {
    notices.setRecordSurface('default')
    const content = { milestoneBadge: badge, milestoneTitle: title, milestoneDetail: detail }
    return notices.show(title, 'milestone', duration, content)
  }

  function showProgramCompletion(badge: string, detail: string, duration = 6500) {
    if (!lastProgram.admit(`${badge}::${detail}`)) return suppressedId
    notices.setRecordSurface('default')
    return notices.show(badge, 'program', duration, { programBadge: badge, programDetail: detail })
  }

  onAccountBoundary(() => {
    lastRecord.reset()
    celebratedSets.clear()
    lastProgram.reset()
  })

  return {
    showRecord,
    settlePossibleRecord,
    dismissPossibleRecord,
    leaveRecord,
    showMilestone,
    showProgramCompletion,
  }
})
