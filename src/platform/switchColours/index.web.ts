/** The browser's switch has no colour for what it is not told, and a teal knob of its own. */
export const switchColours = (on: string): object => ({
  trackColor: { true: on, false: '#939393' },
  activeThumbColor: '#fafafa',
})
