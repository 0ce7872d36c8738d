export interface SingleFlight<Result> {
  /** Joins the running operation, or starts it. */
  run(start: () => Promise<Result>): Promise<Result>
  running(): Promise<Result> | null
  /** Lets the running operation finish on its own: the next caller starts anew. */
  forget(): void
}

export function createSingleFlight<Result>(): SingleFlight<Result> {
  let running: Promise<Result> | null = null
  return {
    run(start) {
      if (running) return running
      const flight: Promise<Result> = start().finally(() => {
        if (running === flight) running = null
      })
      running = flight
      return flight
    },
    running: () => running,
    forget() {
      running = null
    },
  }
}
