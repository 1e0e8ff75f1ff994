import { readFileSync, writeFileSync } from 'node:fs'
import { backendFiles } from './graphqlFiles'
import { mapOutlines } from './mapOutlines'
import { storyLoader } from './stories'

/** Writes the generated files. With "--check" it only compares them. */
async function generate() {
  const made = {
    ...(await backendFiles()),
    'storybook/storyLoader.ts': storyLoader(),
    'src/platform/map/outlines.generated.ts': mapOutlines(),
  }
  const isCheck = process.argv.includes('--check')
  for (const [file, text] of Object.entries(made)) {
    const isCurrent = readIfThere(file) === text
    if (isCurrent) continue
    if (!isCheck) writeFileSync(file, text)
    else {
      console.error(`${file} is out of date. Run "npm run generate".`)
      process.exitCode = 1
    }
  }
}

function readIfThere(file: string) {
  try {
    return readFileSync(file, 'utf8')
  } catch {
    return undefined
  }
}

generate().catch((error: Error) => {
  console.error(error.message)
  process.exitCode = 1
})
