/** The backend keeps its reply under this id, so a change that is sent again is applied once. */
export interface ClientMutation {
  /** The API client makes one when it is absent. */
  clientMutationId?: string
  /** Earlier changes that this one takes the place of. Should one of them arrive later, it does nothing. */
  replacedMutationIds?: string[]
}

/** To a change of settings. */
export interface SettingsChangeReply {
  /** The number of the change. Earlier backends don’t tell it. */
  revision?: number
}

export interface SuccessReply {
  success: boolean
}

export interface PageRequest {
  cursor?: string | null
  pageSize?: number
}

/** With an answer, how far the user's data have come; with a request, what the device last heard of that. */
export const dataPositionHeader = 'x-tovrik-data-position'
