import { computed, type Ref, ref, watch } from 'vue'
import { keptText } from '@/services/cache/kept-text'
import { translate } from '@/services/i18n/translate'
import type { DeckCore } from '../../core/use-deck-core'
import { commentPartsOf, commentRoomOf, noteWithComments, noteWithoutComment, quickSetComments } from './set-comments'
import type { RepetitionsStage } from './use-repetitions-stage'

/** The comments of the open card, and the sheet that adds to them. */
export function useSetComments(
  core: DeckCore,
  isAllowed: Readonly<Ref<boolean>>,
  { repetitionsPad, isRepetitionPadWanted }: RepetitionsStage,
) {
  const isCommentSheetOpen = ref(false)
  const commentDraft = ref('')
  const chosen = ref<string[]>([])
  let hasPutPadAway = false
  const kept = computed(() => keptText(`set-comment:${core.liveDeckContextKey.value}:${core.cardKey.value}`))

  const note = computed(() => core.activeCard.value?.note ?? '')
  const commentParts = computed(() => commentPartsOf(note.value))
  const draftRoom = computed(() => commentRoomOf(noteWithComments(note.value, chosen.value)))
  const mayWrite = () => isAllowed.value && !core.deckBusy.value
  const noteWithAdditions = () => noteWithComments(note.value, [...chosen.value, commentDraft.value])

  const quickComments = computed(() => {
    const room = commentRoomOf(noteWithAdditions())
    return quickSetComments.map(({ id, key }) => {
      const text = translate(key)
      const isInNote = commentParts.value.includes(text)
      const isChosen = chosen.value.includes(text)
      return { id, text, isPressed: isInNote || isChosen, isLocked: isInNote || (!isChosen && text.length > room) }
    })
  })

  function openCommentSheet() {
    if (!mayWrite()) return
    hasPutPadAway = repetitionsPad.isOpen.value
    if (hasPutPadAway) isRepetitionPadWanted.value = false
    isCommentSheetOpen.value = true
  }

  /** False when the set has gone from under the sheet: what was typed is added once it is open again. */
  function closeCommentSheet(isDone: boolean) {
    if (isDone && hasPutPadAway) isRepetitionPadWanted.value = true
    if (isDone) kept.value.forget()
    hasPutPadAway = false
    isCommentSheetOpen.value = false
    commentDraft.value = ''
    chosen.value = []
  }

  function typeComment(text: string) {
    if (!isAllowed.value) return
    commentDraft.value = text.slice(0, draftRoom.value)
    kept.value.keep(commentDraft.value)
  }

  function toggleQuickComment(text: string) {
    if (!mayWrite() || quickComments.value.some((comment) => comment.text === text && comment.isLocked)) return
    chosen.value = chosen.value.includes(text) ? chosen.value.filter((each) => each !== text) : [...chosen.value, text]
  }

  function addComments() {
    if (!mayWrite()) return
    const added = noteWithAdditions()
    if (added !== note.value) core.updateActiveField('note', added)
    closeCommentSheet(true)
  }

  function removeCommentPart(text: string) {
    if (mayWrite()) core.updateActiveField('note', noteWithoutComment(note.value, text))
  }

  /** The app died while it was typed, or the set had gone from under the sheet. Only "Cancel" gives a comment up. */
  function addKeptComment() {
    const text = kept.value.read()
    if (!text || !mayWrite()) return
    core.updateActiveField('note', noteWithComments(note.value, [text]))
    kept.value.forget()
  }

  watch(
    [isAllowed, core.cardKey, core.liveDeckContextKey],
    () => {
      closeCommentSheet(false)
      addKeptComment()
    },
    { immediate: true },
  )

  return {
    isCommentSheetOpen,
    commentDraft,
    commentParts,
    draftRoom,
    quickComments,
    hasCommentToAdd: computed(() => chosen.value.length > 0 || commentDraft.value.trim() !== ''),
    openCommentSheet,
    closeCommentSheet,
    typeComment,
    toggleQuickComment,
    addComments,
    removeCommentPart,
  }
}
