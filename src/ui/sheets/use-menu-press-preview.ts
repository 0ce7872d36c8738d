/*
 * Remembers one pressed option by its section and item id, and lets that section be drawn as if
 * the option were already chosen. `press` sets it; leaving the row, a pointerup anywhere in the
 * window, a change of `isOpen`, the end of the busy state or the option becoming selected drops
 * it.
 */
import { onScopeDispose, shallowRef, watch } from 'vue'
import type { BottomSheetMenuItem } from './bottom-sheet-menu-items'

interface MenuState {
  isOpen: () => boolean
  isBusy: () => boolean
  sections: () => { id: string; items: BottomSheetMenuItem[] }[]
}

/** Shows an option as the chosen one of its section while the finger is still on it. */
export function useMenuPressPreview({ isOpen, isBusy, sections }: MenuState) {
  const pressed = shallowRef<{ sectionId: string; itemId: string } | null>(null)

  function drop() {
    pressed.value = null
  }

  function isPressed(sectionId: string, item: BottomSheetMenuItem): boolean {
    return pressed.value?.sectionId === sectionId && pressed.value.itemId === item.id
  }

  function press(event: PointerEvent, sectionId: string, item: BottomSheetMenuItem) {
    // Only `false` will do: an undefined `selected` marks a plain action, and an option that is
    // already selected has nothing to preview.
    if (event.button === 0 && !item.disabled && item.selected === false) pressed.value = { sectionId, itemId: item.id }
  }

  function leave(sectionId: string, item: BottomSheetMenuItem) {
    if (isPressed(sectionId, item)) drop()
  }

  function showsSelected(sectionId: string, item: BottomSheetMenuItem): boolean {
    if (item.selected === undefined) return false
    // While an option of this section is pressed, the one really selected shows no tick, so two
    // never show at once. Other sections keep their own.
    return pressed.value?.sectionId === sectionId ? isPressed(sectionId, item) : item.selected
  }

  const hasComeTrue = () =>
    sections().some(({ id, items }) => items.some((item) => item.selected && isPressed(id, item)))

  watch(isOpen, drop)
  watch(isBusy, (busy) => busy || drop())
  watch(hasComeTrue, (isSelected) => isSelected && drop())
  window.addEventListener('pointerup', drop)
  onScopeDispose(() => window.removeEventListener('pointerup', drop))

  return { press, leave, drop, isPressed, showsSelected }
}
