import { availableParallelism } from 'node:os'
import { defineConfig } from '@playwright/test'
import { chromium, launchArguments } from './scripts/chromium.mjs'

const port = Number(process.env.PORT || 8191)

/** Journeys act as a shopper in a real browser, against the exported app and a sandbox of their own. */
export default defineConfig({
  testDir: 'journeys',
  outputDir: 'build/journeys',
  fullyParallel: true,
  // A forgotten `test.only` would leave out all other journeys.
  forbidOnly: Boolean(process.env.CI),
  // Each journey keeps about two cores busy.
  workers: Math.ceil(availableParallelism() / 2),
  // The machine may be busy with the other checks.
  timeout: 90_000,
  expect: { timeout: 20_000 },
  reporter: 'list',
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    testIdAttribute: 'data-testid',
    // Playwright would also film each journey, which takes a quarter of their time.
    trace: { mode: 'retain-on-failure', screenshots: false },
    launchOptions: { executablePath: chromium(), args: launchArguments },
  },
  // Some terminals name a HOST, which the server must not take, or a proxy, which Playwright would ask for a `url`.
  webServer: { command: 'tsx sandbox/serve.ts', env: { PORT: `${port}`, HOST: '' }, port },
})
