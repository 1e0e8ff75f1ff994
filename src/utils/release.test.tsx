/*
 * Checks how the label of an over-the-air update reaches the version text, the crash reports and
 * the log. The update service is mocked throughout, so no test depends on a real update.
 */
import { render, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { crashReports } from '@/platform/crashReports'
import { updates } from '@/platform/updates'
import * as configuration from './buildConfiguration'
import { logSink } from './logSink'
import { getAppVersionIdentifier, withCodePush } from './release'

const update = { label: 'L7', description: 'Faster', appVersion: '25.4.4' }
const App = () => <Text>Shop</Text>

it("adds the latest update to the app's version, or nothing if the update service fails", async () => {
  const metadata = jest.spyOn(updates, 'metadata')
  // With nothing pending, the label has to come from the running update.
  metadata.mockImplementation(async (which) => (which === 'running' ? update : null))
  expect(await getAppVersionIdentifier()).toMatch(/\) \(L7\)$/)
  metadata.mockRejectedValue(new Error('offline'))
  // Both lookups fail and count as no update, so the text ends with the space that precedes the
  // empty label.
  expect(await getAppVersionIdentifier()).toMatch(/\) $/)
})

it("looks for updates in deployed builds only, and reports crashes under the update's label", async () => {
  expect(withCodePush(App)).toBe(App)

  // This has to come before the second `withCodePush`, which reads the environment when it wraps
  // the component, not when that renders.
  jest.spyOn(configuration, 'isNonDeployedEnvironment').mockReturnValue(false)
  jest.spyOn(updates, 'metadata').mockResolvedValue(update)
  jest.spyOn(updates, 'sync').mockImplementation(async (_key, onStatus) => {
    onStatus('downloading the update')
    onStatus('update installed')
  })
  const nameRelease = jest.spyOn(crashReports, 'nameRelease').mockReturnValue(undefined)
  const info = jest.spyOn(logSink, 'info').mockReturnValue(undefined)
  const Wrapped = withCodePush(App)
  render(<Wrapped />)

  // The installed status starts a metadata lookup that nobody awaits, so the release is named only
  // some time after the render. The log line is written just before that, so it can be checked
  // right afterwards.
  await waitFor(() =>
    expect(nameRelease).toHaveBeenCalledWith('L7', expect.stringMatching(/@[\d.]+\+codepush:L7$/)),
  )
  expect(info.mock.calls).toEqual([
    ['[CodePush] Downloading update'],
    [
      '[CodePush] Update installed successfully',
      { codePushReleaseLabel: 'L7', description: 'Faster', appVersion: '25.4.4' },
    ],
  ])
})
