import barbellImage from './pictures/barbell.svg'
import camberedBarImage from './pictures/cambered-bar.svg'
import ezBarImage from './pictures/ez-bar.svg'
import hexBarImage from './pictures/hex-bar.svg'
import landmineImage from './pictures/landmine.svg'
import plateImage from './pictures/plate.svg'
import smithMachineImage from './pictures/smith-machine.svg'
import tricepsBarImage from './pictures/triceps-bar.svg'

/** By the file names that the equipment catalogue knows them by. */
const images = new Map([
  ['barbell-mobile.webp', barbellImage],
  ['cambered-bar-mobile.webp', camberedBarImage],
  ['ez-bar-mobile.webp', ezBarImage],
  ['hex-bar-mobile.webp', hexBarImage],
  ['landmine-mobile.webp', landmineImage],
  ['plate-mobile.webp', plateImage],
  ['smith-machine-mobile.webp', smithMachineImage],
  ['triceps-bar-mobile.webp', tricepsBarImage],
])

/** The address of a bar's or a plate's picture; empty for an unknown name. */
export function plateGuideImageUrl(assetName: string | null | undefined): string {
  return images.get(assetName ?? '') ?? ''
}
