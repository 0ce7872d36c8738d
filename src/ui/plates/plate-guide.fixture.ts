import type { PlateGuide } from './plate-guide'

const plateOf = (weightKg: number, maxCount: number | null = null) => ({
  id: String(weightKg * 1000),
  weightKg,
  label: `${weightKg} kg`,
  secondaryLabel: null,
  relativeSize: Math.sqrt(weightKg / 25),
  maxCount,
})

/** A 20 kg barbell with two 10 kg plates on each end. */
export const barbellGuide: PlateGuide = {
  title: 'How to load the bar',
  buttonLabel: 'Which plates?',
  compactButtonLabel: 'Plates',
  totalLabel: 'Total weight',
  totalValue: '60 kg',
  barSetupId: 'barbell-20',
  barWeightKg: 20,
  barLabel: 'Barbell',
  barValue: '20 kg',
  canSwitchBar: true,
  switchBarLabel: 'Switch bar',
  weightUnit: 'kg',
  weightUnitLabel: 'kg',
  profileWeightUnit: 'lb',
  profileWeightUnitLabel: 'lbs',
  maxPlatesPerEnd: 4,
  singleEnded: false,
  plates: [{ id: '10000', count: 2 }],
  plateOptions: [plateOf(25, 1), plateOf(20), plateOf(15, 0), plateOf(10), plateOf(5), plateOf(2.5), plateOf(1.25)],
  plateLabel: 'This weight cannot be built with the plates at your training location',
  sideLabel: 'Load this on each side',
  visualAsset: 'barbell-mobile.webp',
  visualLayout: 'standard_bar',
  plateVisualAsset: 'plate-mobile.webp',
}
