import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { backendFiles } from './graphqlFiles'
import { mapOutlines } from './mapOutlines'
import { storyLoader } from './stories'

/** Lists what was generated before. A file that gets no text again has lost its source, and has to go. */
const earlierFiles = (): Record<string, string | undefined> =>
  Object.fromEntries(
    readdirSync('src', { recursive: true, encoding: 'utf8' })
      .filter((file) => file.endsWith('.generated.ts'))
      .map((file) => [`src/${file.replaceAll('\\', '/')}`, undefined]),
  )

/** Writes the generated files. With "--check" it only compares them. */
async function generate() {
  const made = {
    ...earlierFiles(),
    ...(await backendFiles()),
    'storybook/storyLoader.ts': storyLoader(),
    'src/platform/map/outlines.generated.ts': mapOutlines(),
  }
  const isCheck = process.argv.includes('--check')
  for (const [file, text] of Object.entries(made)) {
    const isCurrent = readIfThere(file) === text
    if (isCurrent) continue
    if (isCheck) {
      console.error(`${file} is out of date. Run "npm run generate".`)
      process.exitCode = 1
    } else if (text === undefined) rmSync(file)
    else writeFileSync(file, text)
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
