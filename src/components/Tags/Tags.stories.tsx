import { group, object } from '@catalogue'
import { Colours } from '@/theme/colours'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { Tags, type TagRecord } from './Tags'

const sampleTags: TagRecord[] = [
  { label: 'Weight management', id: '1234', colour: Colours.KELP },
  { label: 'Food', id: '1235', colour: Colours.MINT },
]

const WrappedTags = ({ tags }: { tags: TagRecord[] }) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <Tags tags={tags} />
  </Screen>
)

group('Components|Tags')
  .add('default', () => <WrappedTags tags={sampleTags} />)
  .add('playground', () => <WrappedTags tags={object('tags', sampleTags)} />)
