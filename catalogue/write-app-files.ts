import { writeFileSync } from 'node:fs'
import { appFiles } from './app-files'
import { buildCatalogue } from './build-catalogue'

const catalogue = buildCatalogue()
for (const { file, content } of appFiles(catalogue)) writeFileSync(file, content)

const { drills, drill_groups: groups } = catalogue.payload
console.log(`Wrote the texts of ${drills.length} exercises in ${groups.length} groups (version ${catalogue.version}).`)
