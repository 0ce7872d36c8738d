/** The backend keeps its reply under this id, so a change that is sent again is applied once. */
export interface ClientMutation {
  /** The API client makes one when it is absent. */
  clientMutationId?: string
}

export interface SuccessReply {
  success: boolean
}

export interface PageRequest {
  cursor?: string | null
  pageSize?: number
}
