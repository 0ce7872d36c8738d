/*
 * Draws the onboarding artwork and the two own-weight figures, then hands each to svgPicture.
 * Barbells, portraits and stickers are collected under their file names, while the own-weight pair
 * has paths of its own.
 */
import { palette } from '../figure/palette'
import { type MediaSource, svgPicture } from '../media-source'
import { dottedGround, sheet, shine, sketchAt, slab, sticker, tones } from './pen'
import { man, onHip, type Person, personSketch, waving, woman } from './people'
import { asWoman, facingUs, relaxed, staged } from './staging'
import { diary, symbols } from './symbol-sketches'

/** The end of a barbell. It stays in the middle, since phones cut the sides off and wide screens the top. */
function loadedBar(plateCount: number, tone: string): string {
  const plateWidth = 16
  const start = 53 - (plateCount * plateWidth) / 2
  // Plates shrink by 6 outwards. Three of them start at x 29, are 60, 54 and 48 high, and end at
  // 77.
  const plates = Array.from({ length: plateCount }, (_, index) => {
    const height = 42 + plateCount * 6 - index * 6
    const [x, y] = [start + index * plateWidth, 50 - height / 2]
    return slab(x, y, plateWidth, height, palette.weight, 4) + shine(`M${x + 5} ${y + 7}v8`)
  })
  // It begins far enough left to run off the sheet, and its right end lies 8 beyond the last
  // plate.
  const bar = slab(-60, 45.5, 68 + start + plateCount * plateWidth, 9, palette.paper, 3)
  const collar = slab(start - 6, 41, 8, 18, palette.steel)
  return sheet(560, 400, dottedGround(tone, 28), sketchAt([bar, collar, ...plates], 90, 10, 380))
}

const portrait = (person: Person) => sheet(400, 640, sketchAt(personSketch(person, waving(176), onHip), 52, 96, 340))

/**
 * Percentages inside the nested svg refer to that svg, which confines the amber ground to the
 * right half.
 */
const twoGrounds = () =>
  sheet(720, 700, dottedGround(tones.sky), `<svg x="360" width="360" height="700">${dottedGround(tones.amber)}</svg>`)

export function onboardingPictures(): MediaSource[] {
  const drawings = {
    'onboarding-experience-beginner-pt-popart': loadedBar(1, tones.sky),
    'onboarding-experience-intermediate-pt-popart': loadedBar(2, tones.amber),
    'onboarding-experience-advanced-pt-popart': loadedBar(3, tones.violet),
    'onboarding-body-variant-male': portrait(man),
    'onboarding-body-variant-female': portrait(woman),
    'onboarding-body-variant-popart-bg': twoGrounds(),
    log_exercise: sticker(diary(3), 320),
    setup_program: sticker(symbols.calendar, 320),
    browse_exercise: sticker(symbols.magnifier, 320),
  }
  const ownWeight = (drawing: string) => sheet(320, 320, drawing)
  // One spot for both figures keeps the two pictures aligned.
  const ownWeightSpot = { x: 160, y: 302, scale: 1.62 }
  return [
    ...Object.entries(drawings).map(([name, svg]) => svgPicture(`/app-media/ui/${name}.webp`, svg)),
    svgPicture('/img/eq_ownweight.webp', ownWeight(staged(facingUs(relaxed), ownWeightSpot))),
    svgPicture('/img/eq_ownweight_female.webp', ownWeight(staged(asWoman(facingUs(relaxed)), ownWeightSpot))),
  ]
}
