const celebrationTypes = ['record', 'milestone', 'program', 'workout'] as const

export type NotificationType =
  'info' | 'success' | 'error' | 'warning' | 'confirmation' | (typeof celebrationTypes)[number]

/** "possible" waits for the backend's verdict. */
export type RecordStatus = 'possible' | 'confirmed' | 'not_record'

/** Where record cards go: centred, at the top and deaf to touches ("rir"), or nowhere ("set_logger"). */
export type RecordSurface = 'default' | 'rir' | 'set_logger'

export interface RecordDetails {
  weight?: number | null
  reps?: number | null
  unit?: string | null
  value?: string | null
  /** A ready-made text of the set; it holds over `value`, and that over weight and repetitions. */
  setValue?: string | null
  oneRmValue?: string | null
}

/** What a celebration card shows besides its message. */
export interface NotificationContent {
  drillName?: string
  recordDetails?: RecordDetails
  recordExerciseId?: string
  recordStatus?: RecordStatus
  milestoneBadge?: string
  milestoneTitle?: string
  milestoneDetail?: string
  programBadge?: string
  programDetail?: string
  workoutDetail?: string
  /** A way out of an error or a warning, or back from what is confirmed. */
  action?: { label: string; run: () => unknown }
}

export interface AppNotification extends NotificationContent {
  id: number
  type: NotificationType
  message: string
  /** Milliseconds until it dismisses itself; with 0 or less it stays. */
  duration: number
  occurrenceCount: number
  /** Only the latest scheduled dismissal may dismiss it. */
  dismissGeneration?: number
  celebrationPlayed?: boolean
  /** It is not drawn yet. */
  isHeldBack?: boolean
}

export function isCelebration({ type }: Pick<AppNotification, 'type'>): boolean {
  return celebrationTypes.some((celebrationType) => celebrationType === type)
}
