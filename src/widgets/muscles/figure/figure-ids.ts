let figureCount = 0

/** The prefix of one figure's masks and clips. Ids reach across the whole page, so no two figures may share one. */
export function nextFigureId(): string {
  return `muscle-person-${++figureCount}`
}
