/*
 * Holds the loaded masks beside a working version of them, and lets a figure editor change the
 * latter. Side and muscle together pick the polygons, and the active index picks one of these.
 * Edits run through one setter that replaces the map of the body shown, which is what makes the
 * shallow refs notice a change.
 */
import { computed, ref, shallowRef, watch } from 'vue'
import type { MuscleMaskMap } from '@/domain/api/account-wire'
import type { FigureSex, FigureSide } from '@/widgets/muscles/figure/figure-geometry'
import { copyMuscleMaskReference } from '@/widgets/muscles/figure/muscle-mask-changes'
import { normalizeMuscleMaskMap } from '@/widgets/muscles/figure/muscle-polygons'

type Polygon = MuscleMaskMap[string][number]
export type FigurePoint = Polygon[number]

/** The polygons of both bodies while they are edited. Nothing leaves the editor before it is saved. */
export function useMaskEditing() {
  const sex = ref<FigureSex>('male')
  const side = ref<FigureSide>('front')
  const muscle = ref('bryst')
  const loaded = shallowRef(copyMuscleMaskReference())
  // Both refs begin with the same object. An edit must therefore build new maps and lists, since a
  // change in place would alter the loaded masks too.
  const working = shallowRef(loaded.value)
  const activeIndex = ref(0)

  const maskKey = computed(() => `${side.value}:${muscle.value}`)
  const polygons = computed(() => working.value[sex.value][maskKey.value] ?? [])
  const activePolygon = computed(() => polygons.value[activeIndex.value] ?? [])

  function setMap(map: MuscleMaskMap): void {
    working.value = { ...working.value, [sex.value]: map }
  }

  function setPolygons(changed: Polygon[]): void {
    setMap({ ...working.value[sex.value], [maskKey.value]: changed })
  }

  function setActivePolygon(points: Polygon): void {
    const others = polygons.value
    // `with` throws on an index outside the list, so a muscle without polygons gets its first one
    // here instead.
    setPolygons(others.length > 0 ? others.with(activeIndex.value, points) : [points])
  }

  // Runs at once, so that code right after a change of side or muscle already finds index 0. A
  // change of body keeps the index as far as the count below allows.
  watch([side, muscle], () => (activeIndex.value = 0), { flush: 'sync' })
  watch(
    () => polygons.value.length,
    (count) => (activeIndex.value = Math.max(0, Math.min(activeIndex.value, count - 1))),
    { flush: 'sync' },
  )

  return {
    sex,
    side,
    muscle,
    loaded,
    working,
    activeIndex,
    polygons,
    activePolygon,
    addPoint: (point: FigurePoint) => setActivePolygon([...activePolygon.value, point]),
    movePoint: (index: number, point: FigurePoint) => setActivePolygon(activePolygon.value.with(index, point)),
    undoPoint: () => setActivePolygon(activePolygon.value.slice(0, -1)),
    addPolygon() {
      setPolygons([...polygons.value, []])
      // Read after the list has grown, so the new, empty polygon becomes the active one.
      activeIndex.value = polygons.value.length - 1
    },
    removePolygon: () => setPolygons(polygons.value.toSpliced(activeIndex.value, 1)),
    clearMuscle() {
      const { [maskKey.value]: _cleared, ...others } = working.value[sex.value]
      // The key itself goes, rather than staying with an empty list.
      setMap(others)
    },
    clearBody: () => setMap({}),
    /** Drops the edits of the body that is shown, and of no other. */
    restoreBody: () => setMap(normalizeMuscleMaskMap(loaded.value[sex.value])),
    /** Begins anew with what the app's figures show. */
    reload() {
      loaded.value = copyMuscleMaskReference()
      working.value = loaded.value
    },
  }
}
