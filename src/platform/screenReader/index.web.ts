/** Browsers keep it to themselves; their renderer would always say yes. */
export const followScreenReader = (_listener: (isOn: boolean) => void) => (): void => undefined
