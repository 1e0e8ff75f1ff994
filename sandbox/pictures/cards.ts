const WIDTH = 40
const HEIGHT = 30

const drawn = (ground: string, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}" width="${WIDTH}" height="${HEIGHT}"><rect width="${WIDTH}" height="${HEIGHT}" rx="4" fill="${ground}"/>${content}</svg>`

const circles = (left: string, right: string) =>
  `<circle cx="15.5" cy="15" r="8" fill="${left}"/><circle cx="24.5" cy="15" r="8" fill="${right}" fill-opacity=".85"/>`

const word = (text: string, colour: string) =>
  `<text x="20" y="19" fill="${colour}" font-family="Arial, sans-serif" font-size="11" font-style="italic" font-weight="700" text-anchor="middle">${text}</text>`

/** The keys are the brands that card records name. */
export const cardMarks: Record<string, string> = {
  mastercard: drawn('#ffffff', circles('#eb2230', '#f7a01d')),
  maestro: drawn('#ffffff', circles('#3b6fc4', '#eb2230')),
  visa: drawn('#1f3a7d', word('VISA', '#ffffff')),
}
