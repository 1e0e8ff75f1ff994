/*
 * Shows the HTML renderer in the catalogue, within a screen that scrolls as a page of the app
 * does. The stories share one wrapper and differ only in the string that they pass: a short
 * fragment, three samples, or a text from the catalogue's `text`.
 */
import { group, text } from '@catalogue'
import { textPage } from '@/theme/pageColumn'
import { Screen } from '../Screen/Screen'
import { ScrollView } from '../ScrollView/ScrollView'
import { Html } from './Html'
import { samples } from './samples'

const WrappedHtml = ({ html }: { html: string }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <ScrollView style={textPage}>
      <Html html={html} />
    </ScrollView>
  </Screen>
)

group('Components|Html')
  .add('default', () => <WrappedHtml html="<p>A text with <b>weight</b> and <a href='shop'>a link</a></p>" />)
  .add('copied from Word', () => <WrappedHtml html={samples.word} />)
  .add('copied from Google Docs', () => <WrappedHtml html={samples.googleDocs} />)
  .add("from a shop's editor", () => <WrappedHtml html={samples.shopEditor} />)
  .add('playground', () => <WrappedHtml html={text('HTML', '<p>I can be changed!</p>')} />)
