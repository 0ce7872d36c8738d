import type { Page } from 'playwright-core'

/**
 * The buttons and headings whose text is wider than they are, or is cut off by something around it. With `wholeWords` also
 * those that break a word. The tests' browser knows no syllables, so a word that others would hyphenate counts as broken.
 */
export function cutLabels(page: Page, { wholeWords = false } = {}): Promise<string[]> {
  return page.evaluate((wholeWords) => {
    const tolerance = 2

    function textsIn(element: Element): Node[] {
      const walker = document.createTreeWalker(element, NodeFilter.SHOW_TEXT)
      const texts: Node[] = []
      while (walker.nextNode()) if (walker.currentNode.textContent?.trim()) texts.push(walker.currentNode)
      return texts
    }

    function isCut(text: Node, label: Element): boolean {
      const range = document.createRange()
      range.selectNodeContents(text)
      const { left, right, top, bottom } = range.getBoundingClientRect()
      for (let box = text.parentElement; box; box = box.parentElement) {
        const { overflowX, overflowY, textOverflow, display } = getComputedStyle(box)
        const edge = box.getBoundingClientRect()
        // Beyond the edge of what scrolls a text is only out of view; in a box of one pixel it is for screen readers.
        if (/auto|scroll/.test(overflowX + overflowY) || edge.width <= 1) return false
        const clips = overflowX !== 'visible' && display !== 'inline'
        if (clips && textOverflow === 'ellipsis' && box.scrollWidth > box.clientWidth) return true
        if ((clips || box === label) && (left < edge.left - tolerance || right > edge.right + tolerance)) return true
        // Letters may reach a little out of a tight line.
        if (clips && (top < edge.top - 2 * tolerance || bottom > edge.bottom + 2 * tolerance)) return true
      }
      return left < -tolerance || right > innerWidth + tolerance
    }

    function breaksWord(text: Node): boolean {
      const range = document.createRange()
      return [...(text.textContent ?? '').matchAll(/[\p{L}'’]+/gu)].some(({ index, 0: word }) => {
        range.setStart(text, index)
        range.setEnd(text, index + word.length)
        return new Set([...range.getClientRects()].map(({ top }) => top)).size > 1
      })
    }

    const labels = [...document.querySelectorAll(':is(button, [role=button], h1, h2, h3):not([inert], [inert] *)')]
    // The pages of journeys are transparent, but what is so within them is no label.
    document.body.style.opacity = '1'
    const shown = labels.filter((label) => label.checkVisibility({ opacityProperty: true, visibilityProperty: true }))
    document.body.style.removeProperty('opacity')
    return shown
      .filter((label) => textsIn(label).some((text) => isCut(text, label) || (wholeWords && breaksWord(text))))
      .map((label) => label.textContent?.trim().replace(/\s+/g, ' ') ?? '')
  }, wholeWords)
}
