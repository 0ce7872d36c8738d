/** For a move whose failure changes nothing for its caller; the router reports it. */
export async function ignoringFailure(move: Promise<unknown>): Promise<void> {
  await move.catch(() => {})
}
