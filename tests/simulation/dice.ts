import { seededRandom, wholeBetween } from '../../server/history/seeded-random'

export type Dice = ReturnType<typeof createDice>

export function createDice(seed: number) {
  const random = seededRandom(seed)
  const between = (lowest: number, highest: number) => wholeBetween(random, lowest, highest)

  function weighted<Name extends string>(weights: Partial<Record<Name, number>>): Name {
    const choices = Object.entries<number>(weights as Record<Name, number>)
    let rest = random() * choices.reduce((sum, [, weight]) => sum + weight, 0)
    for (const [name, weight] of choices) {
      rest -= weight
      if (rest < 0) return name as Name
    }
    throw new Error('There is nothing to choose from')
  }

  return {
    random,
    between,
    weighted,
    chance: (share: number) => random() < share,
    seed: () => between(1, 2 ** 31 - 1),
    pick: <Item>(items: readonly Item[]): Item | undefined => items[between(0, items.length - 1)],
  }
}
