export const actionFeedback = (): void => undefined
