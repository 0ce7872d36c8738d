/** In centimetres. */
export const heightRange = [100, 230] as const
