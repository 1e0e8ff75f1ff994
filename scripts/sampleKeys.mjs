import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'

const id = 'com.fernhall.app'
const project = { project_id: 'sample', project_number: '100000000000', storage_bucket: 'sample.example.com' }
const app = `1:${project.project_number}:android:0000000000000000`

const forAndroid = {
  project_info: project,
  client: [
    {
      client_info: { mobilesdk_app_id: app, android_client_info: { package_name: id } },
      api_key: [{ current_key: 'sample' }],
    },
  ],
  configuration_version: '1',
}
const forPhones = {
  API_KEY: 'sample',
  BUNDLE_ID: id,
  GOOGLE_APP_ID: app.replace('android', 'ios'),
  PROJECT_ID: 'sample',
}
const entries = Object.entries(forPhones).map(([key, value]) => `<key>${key}</key><string>${value}</string>`)

/** Writes an environment "sample" with made-up keys for every service whose library can be installed. */
export function writeSampleKeys(config) {
  const settings = JSON.parse(readFileSync(`${config}/sandbox.json`, 'utf8'))
  const keys = {
    APPS_FLYER_DEV_KEY: 'sample',
    APP_STORE_ID: 'sample',
    CAMPAIGN_HOST: 'links.example.com',
    AUTH0_DOMAIN: 'https://signin.example.com',
    USABILLA_KEY: 'sample',
    REGION_USABILLA_KEY: 'sample',
    REGION_USABILLA_FORM_KEY: 'sample',
    ENABLE_SESSION_REPLAY: 'true',
  }
  writeFileSync(`${config}/sample.json`, JSON.stringify({ ...settings, ...keys }))
  mkdirSync(`${config}/sample`, { recursive: true })
  writeFileSync(`${config}/sample/google-services.json`, JSON.stringify(forAndroid))
  writeFileSync(
    `${config}/sample/GoogleService-Info.plist`,
    `<plist version="1.0"><dict>${entries.join('')}</dict></plist>`,
  )
}
