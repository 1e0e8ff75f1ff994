/*
 * Registers two identical stories that show Footer under a long page. The Footer is a sibling of
 * the ScrollView, not a child, so the text scrolls while the bar stays in place. The link in the
 * bar sends a toggleModal action for the modal, which holds a title, a help text and the same
 * registration form as the bar.
 */
import { group } from '@catalogue'
import { Container } from '../Container/Container'
import { HtmlWidget } from '../Html/HtmlWidget'
import { Modal } from '../Modal/Modal'
import { RewardsRegistration } from '../RewardsRegistration/RewardsRegistration'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { ScrollView } from '../ScrollView/ScrollView'
import { TextLink } from '../TextLink/TextLink'
import { Title } from '../Title/Title'
import { Footer } from './Footer'

// The text is longer than any screen, so that there is content to scroll behind the bar.
const paragraph = `<p>${'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor. '.repeat(25)}</p>`
/**
 * One paragraph holds the sentence 25 times, so the page holds it 75 times.
 */
const page = paragraph.repeat(3)

const joinedInStore = `<p>If you joined Orchard Club in store, link the balance you have with your online account by joining below. Your points carry over automatically, as long as the details you gave in store match those of your online account.</p><p>Any problems? Please get in touch through the Help Centre.</p>`

/**
 * The same element is placed in both the modal and the footer. React mounts each place as its own
 * instance, so component state in one is not shared with the other.
 */
const registration = (
  <RewardsRegistration
    properties={{
      button: { text: 'Join Orchard Club' },
      checkbox: { label: 'I accept the <a>Orchard Club Terms & Conditions</a>' },
    }}
  />
)

/**
 * The id 'modal-1' has to be the same in the Modal and in the link's params, as nothing else here
 * ties the two together.
 */
const WrappedFooter = () => (
  <ScreenWidget name="Storybook Screen" properties={{ backgroundColor: 'White' }}>
    <ScrollView>
      <Container>
        <HtmlWidget properties={{ content: page }} />
      </Container>
    </ScrollView>
    <Modal properties={{ id: 'modal-1' }}>
      <Title properties={{ text: 'Already joined in store?', size: 'h3' }} />
      <HtmlWidget properties={{ content: joinedInStore }} />
      {registration}
    </Modal>
    <Footer>
      {registration}
      <TextLink
        properties={{
          text: 'I already signed up in store',
          action: { type: 'toggleModal', params: { id: 'modal-1' } },
        }}
      />
    </Footer>
  </ScreenWidget>
)

group('Composer|Footer')
  .add('default', () => <WrappedFooter />)
  .add('playground', () => <WrappedFooter />)
