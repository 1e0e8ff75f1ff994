/** Browsers keep it to themselves; their renderer would always say yes. */
export const followScreenReader = (_listener: (isOn: boolean) => void) => (): void => undefined

/** Browsers know live regions. */
export const announce = (_text: string): void => undefined
