import { getCurrentInstance, type HTMLAttributes, useAttrs } from 'vue'

/**
 * What every field shares: the caller's class and style go to its column, everything else to the native control,
 * and a label always has an id to point at. Attributes are not reactive, so these are asked at every render.
 */
export function useFieldFrame(idPrefix: string, props: { id?: string; label?: string }) {
  const attrs: HTMLAttributes = useAttrs()
  const ownId = `${idPrefix}${getCurrentInstance()?.uid}`
  return {
    controlId: () => props.id || (props.label ? ownId : undefined),
    columnAttrs: () => ({ class: attrs.class, style: attrs.style }),
    controlAttrs() {
      const { class: _class, style: _style, ...others } = attrs
      return others
    },
  }
}
