import { onScopeDispose, type Ref } from 'vue'
import { clamp, roundTo } from '@/domain/basics/numbers'
import { muscleFigureViewArea } from '@/widgets/muscles/figure/figure-geometry'
import type { FigurePoint } from './use-mask-editing'

/** Where the pointer is in figure units, held within the figure's view. Null while the drawing has no size. */
function toFigurePoint(drawing: SVGGraphicsElement | null, { clientX, clientY }: MouseEvent): FigurePoint | null {
  const matrix = drawing?.getScreenCTM()
  if (!matrix || matrix.a * matrix.d === matrix.b * matrix.c) return null
  const point = new DOMPoint(clientX, clientY).matrixTransform(matrix.inverse())
  const { x, y, width, height } = muscleFigureViewArea
  return { x: clamp(roundTo(point.x, 1), x, x + width), y: clamp(roundTo(point.y, 1), y, y + height) }
}

/** Tells a click that adds a point from the one that ends the drag of another. */
export function usePointDrag(
  drawing: Readonly<Ref<SVGGraphicsElement | null>>,
  actions: { add: (point: FigurePoint) => void; move: (index: number, point: FigurePoint) => void },
) {
  let dragging: AbortController | undefined
  let hasJustDragged = false

  function startDrag(index: number, from: FigurePoint): void {
    dragging?.abort()
    const drag = new AbortController()
    dragging = drag
    let last = from
    const move = (event: PointerEvent) => {
      const point = toFigurePoint(drawing.value, event)
      if (!point || (point.x === last.x && point.y === last.y)) return
      last = point
      hasJustDragged = true
      actions.move(index, point)
    }
    const end = () => drag.abort()
    window.addEventListener('pointermove', move, { signal: drag.signal })
    window.addEventListener('pointerup', end, { signal: drag.signal })
    window.addEventListener('pointercancel', end, { signal: drag.signal })
  }

  onScopeDispose(() => dragging?.abort())

  return {
    startDrag,
    /** A drag may end where no click follows it, and the next press is a new one. */
    beginPress(): void {
      hasJustDragged = false
    },
    click(event: MouseEvent): void {
      const point = hasJustDragged ? null : toFigurePoint(drawing.value, event)
      hasJustDragged = false
      if (point) actions.add(point)
    },
  }
}
