/*
 * Ties each film to the path under which the app asks for it. The keys have no ending because two
 * files are made from each: the encoder adds `.mp4`, and the function below adds `-poster.webp`.
 */
import { type MediaSource, svgPicture } from '../media-source'
import { rirScale, rirZero } from './effort-films'
import type { Film } from './film'
import { hero } from './hero-film'
import { cableMachineFilm, pinLoadedMachineFilm, plateLoadedMachineFilm } from './machine-films'
import { bodyweight, welcome } from './onboarding-films'
import { philosophy } from './philosophy-film'
import { muscleScore } from './score-film'

/** By their paths, without the ending. */
export const films: Readonly<Record<string, Film>> = {
  '/app-media/explanations/onboarding-welcome': welcome,
  '/app-media/explanations/bodyweight-scale': bodyweight,
  '/app-media/explanations/onboarding-rir-scale-extended-mobile': rirScale,
  '/app-media/explanations/rir-zero-example': rirZero,
  '/app-media/explanations/tovrik-philosophy': philosophy,
  '/app-media/explanations/onboarding-muscle-growth-score-mobile': muscleScore,
  '/app-media/explanations/explain-cable-machine': cableMachineFilm,
  '/app-media/explanations/explain-leverage-machine': pinLoadedMachineFilm,
  '/app-media/explanations/explain-plate-loaded-machine': plateLoadedMachineFilm,
  '/welcome/welcome-hero': hero,
}

/**
 * A poster is one frame from the same `frameAt` that draws the film, taken at `posterAt`, so a
 * change to the drawing changes both. The result is a list of sources whose pictures are encoded
 * when `render` is called.
 */
export function filmPosters(): MediaSource[] {
  return Object.entries(films).map(([path, film]) => svgPicture(`${path}-poster.webp`, film.frameAt(film.posterAt)))
}
