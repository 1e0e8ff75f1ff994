/** What the app's plain texts have in a browser, for what is drawn beside them by a style sheet. */
export const plainFont = "-apple-system, BlinkMacSystemFont, 'Segoe UI', Roboto, Helvetica, Arial, sans-serif"
