import { InteractionManager } from 'react-native'

/**
 * Long lists draw what comes into view once the page is idle, which it may not be for as long as somebody scrolls: all
 * would be blank until the end. With a limit for each round of work, in milliseconds, they no longer wait for that.
 */
export const keepListsFilled = (): void => InteractionManager.setDeadline(10)
