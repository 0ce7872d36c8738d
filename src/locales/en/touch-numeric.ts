export const touchNumeric = {
  useOnThisField: 'Use on this field',
  useOnAllFieldsBelow: 'Use on all fields below',
} as const
