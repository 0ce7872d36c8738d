import { expect, test } from 'vitest'
import { type DrillSearchDocument, matchesDrillNameExactly, scoreDrillNameMatch } from './drill-name-search'
import {
  consistsOfWords,
  containsQuery,
  equalsFoldedName,
  foldedWordsOf,
  foldSearchText,
  toFoldedText,
} from './search-text'

const benchPress: DrillSearchDocument = {
  localizedName: 'Développé couché',
  norwegianName: 'Smal benkpress',
  englishName: 'Narrow bench press',
  baseLabels: ['Flat lift'],
  aliases: ['CG BP', 'Tricep smasher', 'Cable'],
  equipmentNames: ['Cable', 'Olympic barbell', 'Push sled'],
  drillEquipmentNames: ['Olympic barbell', 'Push'],
  groupNames: ['Benching family'],
  muscleNames: ['Upper chest'],
  movementPatternNames: ['Horizontal push'],
}

test.each([
  ['developpe couche', 1000],
  ['smalbenkpress', 980],
  ['Narrow bench-press', 960],
  ['cg bp', 930],
  ['co', 920],
  ['benk', 900],
  ['benchpr', 880],
  ['presses', 880],
  ['smasher', 850],
  ['family', 830],
  ['press narrow', 800],
  ['upper chest', 760],
  ['chest', 740],
  ['chest up', 720],
  ['horizontal push', 710],
  ['push', 700],
  ['push hor', 690],
  ['olympic barbell', 700],
  ['barbell', 680],
  ['barbell oly', 650],
  ['chest barbell', 640],
  ['chest kettlebell', -1],
  // Two letters reach no alias, and nothing inside a word.
  ['cg', -1],
  ['ow', -1],
  // Equipment alone switches the aliases off.
  ['cable', -1],
  ['?!', -1],
  ['жим', -1],
])('"%s" scores %i', (query, score) => {
  expect(scoreDrillNameMatch(benchPress, query)).toBe(score)
})

test('the same query is judged anew against other equipment names', () => {
  const withoutEquipment = { ...benchPress, equipmentNames: undefined }
  expect([benchPress, withoutEquipment].map((document) => matchesDrillNameExactly(document, 'cable'))).toEqual([
    false,
    true,
  ])
})

test.each(['dumbbell row', 'DB row', 'dumbell row'])('"%s" names no dumbbell and no rowing machine', (query) => {
  const row = { ...benchPress, aliases: ['Dumbbell row'], equipmentNames: ['Dumbbells', 'Rowing machine'] }
  expect(scoreDrillNameMatch(row, query)).toBe(930)
})

test.each([
  ['wyciskanie hantli', 'Wyciskanie na ławce', 'Hantle'],
  ['wyciskanie z hantlami', 'Wyciskanie na ławce', 'Hantle'],
  ['benböj med hantlar', 'Knäböj', 'Hantlar'],
])('"%s" finds "%s" with "%s", whose names have another case or word', (query, localizedName, equipment) => {
  const drill = { ...benchPress, localizedName, drillEquipmentNames: [equipment] }
  expect(scoreDrillNameMatch(drill, query)).toBe(640)
})

test('an empty query is no exact match for an empty name', () => {
  expect(matchesDrillNameExactly({ ...benchPress, englishName: '' }, '...')).toBe(false)
})

test('folding makes Norwegian and accented letters plain', () => {
  expect(foldSearchText(' KNEBØY, Ærlig (på tå) über ')).toBe('kneboy aerlig pa ta uber')
  expect(foldSearchText('Łydki, Gesäß, Cœur')).toBe('lydki gesass coeur')
})

const containsFoldedQuery = (text: string, query: string) => containsQuery(toFoldedText(text), toFoldedText(query))

test.each([
  [equalsFoldedName, 'bp', 'b p', false],
  [equalsFoldedName, '', '-', false],
  [containsFoldedQuery, 'T bar row', 't', true],
  [containsFoldedQuery, 'T bar row', 'b', false],
  [containsFoldedQuery, 'T bar row', 't b', true],
  [containsFoldedQuery, 'Straight bar', 't b', false],
  [containsFoldedQuery, 'T bar row', 'tbar', true],
  [containsFoldedQuery, 'Straight bar', 't bar', false],
])('rule %#', (rule, text, query, holds) => {
  expect(rule(text, query)).toBe(holds)
})

test.each([
  ['oly bar', true],
  ['ol', false],
  ['bell', false],
  ['', false],
])('"%s" consists of equipment words: %s', (query, holds) => {
  expect(consistsOfWords(toFoldedText(query), foldedWordsOf(['Olympic barbell']))).toBe(holds)
})
