import { onBeforeUnmount, onMounted, type Ref } from 'vue'
import { recoverFocus } from '../../overlays/recover-focus'
import { useFrameAfterRender } from './use-frame-after-render'

const margin = 12

const renderedElements = (selector: string) =>
  [...document.querySelectorAll<HTMLElement>(selector)].filter((element) => element.getClientRects().length > 0)

const findActiveField = () => renderedElements('[data-touch-input-field][data-touch-input-active="true"]')[0]

const boxOf = (element: Element) => element.getBoundingClientRect()

function scrollAreasAround(element: Element): Element[] {
  const parent = element.parentElement
  if (!parent) return []
  const outer = scrollAreasAround(parent)
  return /auto|scroll|overlay/.test(getComputedStyle(parent).overflowY) ? [parent, ...outer] : outer
}

/** What a dialog does that is still sliding in, or up to make room for the pad. */
function movementsOfDialogAround(field: Element): Animation[] {
  const animations = field.closest('[role="dialog"]')?.getAnimations({ subtree: true }) ?? []
  return animations.filter(({ effect }) => effect instanceof KeyframeEffect && effect.target?.contains(field))
}

/**
 * How far the page must scroll down (or, negative, up) to show the field above the pad and any dock over it, with the
 * whole group around it if there is room. A scroll area that ends before the pad hides the field just as well.
 */
function shiftIntoView(field: DOMRect, group: DOMRect, pad: DOMRect, area: DOMRect | undefined): number {
  const coverTops = renderedElements('[data-touch-input-occlusion]')
    .filter((element) => ['fixed', 'sticky'].includes(getComputedStyle(element).position))
    .map(boxOf)
    .filter((cover) => cover.left < field.right && cover.right > field.left)
    .map((cover) => cover.top)
  const bandTop = Math.max(window.visualViewport?.offsetTop ?? 0, area?.top ?? 0) + margin
  const bandBottom = Math.min(pad.top, area?.bottom ?? pad.top, ...coverTops) - margin
  const shown = group.height <= bandBottom - bandTop ? group : field
  return shown.bottom > bandBottom ? shown.bottom - bandBottom : Math.min(0, shown.top - bandTop)
}

/**
 * Keeps the field being edited visible above the pad, and hands it the focus of a key that goes with the pad. Returns the
 * trigger for changes that it can't see itself.
 */
export function useActiveFieldInView(pad: Readonly<Ref<HTMLElement | null>>): () => void {
  const schedule = useFrameAfterRender(revealActiveField)
  const areaSizes = new ResizeObserver(schedule)
  const activeMarks = new MutationObserver(schedule)
  let watchedArea: Element | undefined
  let lastField: HTMLElement | undefined

  function watchArea(area: Element | undefined) {
    if (area === watchedArea) return
    areaSizes.disconnect()
    watchedArea = area
    if (area) areaSizes.observe(area)
  }

  function revealActiveField() {
    const field = findActiveField()
    if (!field || !pad.value) return
    lastField = field
    const movements = movementsOfDialogAround(field)
    // Measured on its way up, the field would seem to lie below the pad.
    if (movements.length > 0) {
      void Promise.allSettled(movements.map(({ finished }) => finished)).then(schedule)
      return
    }
    const areas = scrollAreasAround(field)
    watchArea(areas[0])
    const scrolling = areas.filter((area) => area.scrollHeight > area.clientHeight + 1)
    const group = field.closest('[data-touch-input-group]') ?? field
    // From the inside out: where the text is large, a dialog scrolls around its own scrolling list.
    for (const scroller of scrolling.length > 0 ? scrolling : [document.documentElement]) {
      const areaBox = scroller === document.documentElement ? undefined : boxOf(scroller)
      const shift = shiftIntoView(boxOf(field), boxOf(group), boxOf(pad.value), areaBox)
      if (shift !== 0) scroller.scrollBy({ top: shift, behavior: 'instant' })
    }
  }

  onMounted(() => {
    // The pad may be closed again before its first frame.
    lastField = findActiveField()
    window.addEventListener('resize', schedule)
    window.visualViewport?.addEventListener('resize', schedule)
    activeMarks.observe(document.body, { subtree: true, attributeFilter: ['data-touch-input-active'] })
  })

  onBeforeUnmount(() => {
    window.removeEventListener('resize', schedule)
    window.visualViewport?.removeEventListener('resize', schedule)
    activeMarks.disconnect()
    areaSizes.disconnect()
    if (pad.value?.contains(document.activeElement)) void recoverFocus(() => lastField)
  })

  return schedule
}
