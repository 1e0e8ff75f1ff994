/** The browser's switch has no default for a track colour that is left out, and its knob is teal by default. */
export const switchColours = (on: string): object => ({
  trackColor: { true: on, false: '#939393' },
  activeThumbColor: '#fafafa',
})
