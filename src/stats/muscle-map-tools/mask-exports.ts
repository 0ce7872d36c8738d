import type { MuscleMaskMap } from '@/domain/api/account-wire'
import { musclePolygonPath } from '@/widgets/muscles/figure/muscle-polygons'
import { optionLabel, sideOptions, toolMuscleLabel } from './tool-labels'

function pathElement(path: string, muscle: string, separator: string): string {
  return [
    '<path',
    `d="${path}"`,
    `:fill="getOverlayColorForLoad(loads.${muscle}, '${muscle}')"`,
    ':fill-opacity="overlayOpacity"',
    'stroke="none"',
  ].join(separator)
}

/** One muscle as an element of a component's template; empty when it has no shape. */
export function componentSnippet(polygons: MuscleMaskMap[string], muscle: string): string {
  const path = musclePolygonPath(polygons)
  return path && `${pathElement(path, muscle, '\n  ')}\n/>`
}

/** Every muscle of one body that has a shape, each under a line that names it. */
export function allMaskSnippets(map: MuscleMaskMap, bodyLabel: string): string {
  return Object.entries(map)
    .map(([maskKey, polygons]) => ({ maskKey, path: musclePolygonPath(polygons) }))
    .filter(({ path }) => path)
    .sort((first, second) => first.maskKey.localeCompare(second.maskKey))
    .map(({ maskKey, path }) => {
      const [side = '', muscle = ''] = maskKey.split(':')
      const name = [bodyLabel, optionLabel(sideOptions, side), toolMuscleLabel(muscle)].join(' · ')
      return `<!-- ${name} -->\n${pathElement(path, muscle, ' ')} />`
    })
    .join('\n\n')
}
