/*
 * Registers modals that stay shut until a "toggleModal" event names them. The default story has
 * one modal and no opener, while the playground puts two buttons into a footer outside the modals'
 * frame. Only the id in the event connects a button with its modal, so they share no state.
 */
import { group, text } from '@catalogue'
import type { PropsWithChildren } from 'react'
import { ButtonGroup } from '@/components/ButtonGroup/ButtonGroup'
import { StoryFrame } from '@/composer/StoryFrame'
import { ButtonLink } from '../ButtonLink/ButtonLink'
import { Footer } from '../Footer/Footer'
import { Title } from '../Title/Title'
import { Modal } from './Modal'

const WrappedModal = ({ children }: PropsWithChildren) => <StoryFrame>{children}</StoryFrame>

/**
 * The knob can change the id, but `opener` keeps sending the original one, so a renamed modal no
 * longer answers to its button.
 */
const titledModal = (number: number) => (
  <Modal properties={{ id: text(`Modal Key (${number})`, `modal-${number}`) }}>
    <Title properties={{ text: `Modal ${number}` }} />
  </Modal>
)
/**
 * The button for number 2 sends "modal-2", which toggles the second modal and closes the first.
 */
const opener = (number: number) => (
  <ButtonLink
    properties={{
      text: `Modal ${number}`,
      action: { type: 'toggleModal', params: { id: `modal-${number}` } },
    }}
  />
)

group('Composer|Modal')
  .add('default', () => <WrappedModal>{titledModal(1)}</WrappedModal>)
  .add('playground', () => (
    <>
      <WrappedModal>
        {titledModal(1)}
        {titledModal(2)}
      </WrappedModal>
      <Footer>
        <ButtonGroup>
          {opener(1)}
          {opener(2)}
        </ButtonGroup>
      </Footer>
    </>
  ))
