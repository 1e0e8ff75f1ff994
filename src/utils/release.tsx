import type { ComponentType } from 'react'
import { crashReports } from '@/platform/crashReports'
import type { RoutingInstrumentation } from '@/platform/crashReports/types'
import { device } from '@/platform/device'
import { updates } from '@/platform/updates'
import type { UpdateStatus } from '@/platform/updates/types'
import {
  getCodePushAccessKey,
  getEnvironment,
  getSentryDSN,
  isNonDeployedEnvironment,
} from './buildConfiguration'
import { getAppBuildNumber, getAppVersion } from './device'
import { logSink } from './logSink'
import manifest from '@/platform/manifest.json'
import { useOnMount } from './useOnMount'

/** Crash reports name the store package's version until an over-the-air update is running. */
export const initSentry = (): { routingInstrumentation: RoutingInstrumentation } =>
  crashReports.init({
    dsn: getSentryDSN(),
    environment: getEnvironment(),
    // The store package's source maps are uploaded under these two names.
    release: `${device.bundleIdentifier}@${manifest.version}+${getAppBuildNumber()}`,
    dist: getAppBuildNumber(),
  })

/** Makes crash reports name the over-the-air update, which the store package knows nothing about. */
export const setCustomSentryDistAndRelease = (label: string): void =>
  crashReports.nameRelease(label, `${device.bundleIdentifier}@${manifest.version}+codepush:${label}`)

const runningUpdate = () => updates.metadata('running').catch(() => null)

export function useSyncCodePushWithSentry(): void {
  useOnMount(() => {
    void runningUpdate().then((running) => running?.label && setCustomSentryDistAndRelease(running.label))
  })
}

/** Returns a label such as "(L7)" for the latest over-the-air update, even one that waits for a restart, or else "". */
export async function getLatestReleaseLabel(): Promise<string> {
  const latest = (await updates.metadata('pending').catch(() => null)) ?? (await runningUpdate())
  return latest?.label ? `(${latest.label})` : ''
}

/** Returns a text such as "25.4.4 (1234) (L7)". */
export const getAppVersionIdentifier = async (): Promise<string> =>
  `${getAppVersion()} (${getAppBuildNumber()}) ${await getLatestReleaseLabel()}`

const progress: Partial<Record<UpdateStatus, string>> = {
  'checking for an update': 'Checking for update',
  'downloading the update': 'Downloading update',
  'installing the update': 'Installing update',
  'sync in progress': 'Syncing...',
  'up to date': 'Already up to date',
}

async function onUpdateInstalled() {
  const pending = await updates.metadata('pending').catch(() => null)
  if (!pending) return
  const { label, description, appVersion } = pending
  logSink.info('[CodePush] Update installed successfully', {
    codePushReleaseLabel: label,
    description,
    appVersion,
  })
  setCustomSentryDistAndRelease(label)
}

function onStatus(status: UpdateStatus) {
  if (status === 'update installed') void onUpdateInstalled()
  else if (status === 'unknown error') logSink.error('[CodePush] Encountered unknown error')
  else if (progress[status]) logSink.info(`[CodePush] ${progress[status]}`)
}

/** Deployed builds check for an update at each start. It takes effect at the next start. */
export function withCodePush<P extends object>(Component: ComponentType<P>): ComponentType<P> {
  if (isNonDeployedEnvironment()) return Component
  return function WithCodePush(props: P) {
    useOnMount(() => void updates.sync(getCodePushAccessKey(), onStatus))
    return <Component {...props} />
  }
}
