export const actionFeedback = (): void => undefined
export const successFeedback = (): void => undefined
export const failureFeedback = (): void => undefined
