/*
 * Gathers the separately written Dutch text modules into the single `dutch` object that stands for
 * the whole language.
 */
import type { LanguageSource } from '../language-source'
import { arms } from './arms'
import { athletic } from './athletic'
import { core } from './core'
import { equipment } from './equipment'
import { legs } from './legs'
import { pull } from './pull'
import { push } from './push'
import { words } from './words'

/**
 * Shorthand properties tie each key to the name of its import, so renaming an import here also
 * renames the key that readers look up. The keys in `areas` have to agree with the type argument
 * used in the area modules: `core` is typed as `AreaTexts<'core'>` and `legs` as
 * `AreaTexts<'legs'>`. The annotation makes the compiler check the assembled object against
 * `LanguageSource`. The area objects are held by reference, not copied, so changing one at run
 * time would show up for every user of `dutch`.
 */
export const dutch: LanguageSource = {
  words,
  equipment,
  areas: { push, pull, arms, legs, core, athletic },
}
