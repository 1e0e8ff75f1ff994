/** This is the font of the app's plain texts in a browser, for elements that are styled with CSS beside them. */
export const plainFont = "-apple-system, BlinkMacSystemFont, 'Segoe UI', Roboto, Helvetica, Arial, sans-serif"
