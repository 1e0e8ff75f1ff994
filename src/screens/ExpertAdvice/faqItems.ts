/*
 * Builds the questions and answers about video consultations as plain data, without any markup. An
 * answer is a single string, or an array with one entry per paragraph; a paragraph that contains a
 * link is itself an array of runs, which are to be joined into one sentence. The caller passes in
 * what a press on the help centre link does, so this code knows nothing about navigation. The
 * texts are looked up while the list is built, so a list made before a change of language keeps
 * the old texts.
 */
import { translateTemplate } from '@/regional/translation'

/**
 * The handler travels with the text, so whoever draws the sentence needs no special case for the
 * help centre. Plain runs are bare strings, which typeof is enough to tell from a link.
 */
type LinkPart = { variant: 'link'; text: string; onPress(): void }

/** A part of a sentence. */
export type Run = string | LinkPart

/** One paragraph, or several, of which some are made of parts. */
export type Answer = string | (string | Run[])[]

export type Question = { id: string; title: string; body: Answer }

/** Returns the frequently asked questions about the video calls, in the current language. */
export function faqItems(onHelpCenter: () => void): Question[] {
  // The same object is used in all the answers that link to the help centre, so they share one
  // text and one handler. It carries no spaces or punctuation; the neighbouring runs supply them,
  // as in "in our " before it and "." after it. Without the Run annotation, variant would widen to
  // string and the object would no longer fit into an answer.
  const helpCentre: Run = { variant: 'link', text: translateTemplate`Help Centre`, onPress: onHelpCenter }
  return [
    {
      id: 'how-long-is-each-video-call',
      title: translateTemplate`How long is each video call?`,
      body: translateTemplate`A video call takes up to 15 minutes.`,
    },
    {
      id: 'what-can-i-get-advice-on',
      title: translateTemplate`What can I get advice on?`,
      body: [
        translateTemplate`Our advisors help you with vitamins and supplements, food and special diets, sports nutrition, natural beauty and general wellbeing. They are no substitute for your doctor: if you are unwell or take medicine, please ask your doctor or pharmacist first.`,
        [
          translateTemplate`Is your question about an order or your account? You will find the answer in our `,
          helpCentre,
          '.',
        ],
      ],
    },
    {
      id: 'i-have-a-question-about-my-orders',
      title: translateTemplate`I have a question about my orders`,
      body: [
        [
          translateTemplate`All about orders, delivery and tracking can be found in our `,
          helpCentre,
          translateTemplate`, as our advisors cannot look into your orders.`,
        ],
        translateTemplate`Is your order on its way? Then the email that told you so holds a link to track your parcel.`,
        translateTemplate`You can also see how far each of your orders is in the app, in your account.`,
        translateTemplate`Is something missing or damaged? Give us a call and we will put it right. You can do so from the Help Centre too.`,
      ],
    },
    {
      id: 'i-have-a-questions-about-my-rewards',
      title: translateTemplate`I have a question about my Orchard Club card`,
      body: [
        [
          translateTemplate`How to collect points and what to spend them on is explained in our `,
          helpCentre,
          '.',
        ],
        translateTemplate`Your card, your points and your rewards are in the app, in your account.`,
      ],
    },
    {
      id: 'i-have-a-questions-about-subscribe-and-save',
      title: translateTemplate`I have a question about Subscribe & Save`,
      body: [
        [translateTemplate`How subscriptions work is explained in our `, helpCentre, '.'],
        translateTemplate`You can see and change your own subscriptions in the app at any time, in your account.`,
      ],
    },
    {
      id: 'what-do-i-need-for-online-consultation',
      title: translateTemplate`What do I need for an online consultation?`,
      body: translateTemplate`A phone, tablet or computer with a camera and a microphone, and a good internet connection. A quiet spot helps too.`,
    },
    {
      id: 'do-i-need-to-download-something',
      title: translateTemplate`Do I need to download something?`,
      body: translateTemplate`No. The video call opens in your browser.`,
    },
    {
      id: 'is-video-calling-secure',
      title: translateTemplate`Is video calling secure?`,
      body: translateTemplate`Yes. The connection is encrypted, and what you talk about stays between you and your advisor.`,
    },
    {
      id: 'what-can-you-expect-after-scheduling',
      title: translateTemplate`What can I expect after I have booked?`,
      body: translateTemplate`You will get an email that confirms your appointment, with an invitation for your calendar and the link to the call. We will also send you a reminder.`,
    },
    {
      id: 'will-i-be-seen-on-the-video-call',
      title: translateTemplate`Will I be seen on the video call?`,
      body: translateTemplate`Only if you want to. You can switch off your camera at any time, and will still see and hear your advisor.`,
    },
    {
      id: 'how-many-appointments-can-i-make',
      title: translateTemplate`How many appointments can I make?`,
      body: translateTemplate`As many as you like. They are all free.`,
    },
    {
      id: 'when-are-the-booking-slots-available',
      title: translateTemplate`When can I book an appointment?`,
      body: translateTemplate`There are time slots from 8am to 8pm, seven days a week.`,
    },
    {
      id: 'can-i-share-my-screen-with-the-health-expert',
      title: translateTemplate`Can I share my screen with the health expert?`,
      body: translateTemplate`Yes, if you join the call on a computer. Choose “Share screen” during the call.`,
    },
    {
      id: 'can-i-purchase-items-whilst-on-video-call',
      title: translateTemplate`Can I purchase items whilst on a video call?`,
      body: translateTemplate`Yes. Your advisor can send you links to the products that you talk about, and you can order them straight away.`,
    },
  ]
}
