// Makes the signed manifests of an over-the-air update: see docs/phones.md.
// node scripts/signUpdate.mjs <private key>
import { createHash, randomUUID, sign } from 'node:crypto'
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { basename } from 'node:path'
import { getConfig } from 'expo/config'

const folder = 'build/update'
const key = readFileSync(process.argv[2])
const { exp: expoClient } = getConfig('.', { isPublicConfig: true })
const { fileMetadata } = JSON.parse(readFileSync(`${folder}/metadata.json`, 'utf8'))

const describe = (path) => ({
  // The app finds its pictures by this key, which the bundler has made the name of the file.
  key: basename(path),
  url: new URL(`${expoClient.updates.url}/${path}`).href,
  hash: createHash('sha256')
    .update(readFileSync(`${folder}/${path}`))
    .digest('base64url'),
})

const manifests = `${folder}/${expoClient.version}`
mkdirSync(manifests, { recursive: true })
for (const [system, { bundle, assets }] of Object.entries(fileMetadata)) {
  const manifest = JSON.stringify({
    id: randomUUID(),
    createdAt: new Date().toISOString(),
    runtimeVersion: expoClient.version,
    launchAsset: describe(bundle),
    assets: assets.map(({ path, ext }) => ({ ...describe(path), fileExtension: `.${ext}` })),
    metadata: {},
    extra: { expoClient },
  })
  const signature = sign('sha256', manifest, key).toString('base64')
  writeFileSync(`${manifests}/${system}.json`, manifest)
  writeFileSync(`${manifests}/${system}.signature`, `sig="${signature}", keyid="main", alg="rsa-v1_5-sha256"`)
}
