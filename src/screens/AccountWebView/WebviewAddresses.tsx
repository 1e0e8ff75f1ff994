import { MyAccountWebview } from './MyAccountWebview'

/** The shopper's subscriptions. */
export const WebviewAddresses = () => <MyAccountWebview screen="My Subscriptions" path="subscriptions" />
