/** The arguments that each command takes: "n" is a number, "f" one of an arc's flags. */
const commands: Record<string, string | undefined> = {
  m: 'nn',
  l: 'nn',
  h: 'n',
  v: 'n',
  c: 'nnnnnn',
  s: 'nnnn',
  q: 'nnnn',
  t: 'nn',
  a: 'nnnffnn',
  z: '',
}

export const NUMBER = '[+-]?(?:\\d+(?:\\.\\d*)?|\\.\\d+)(?:[eE][+-]?\\d+)?'
const LARGEST_FLOAT = 3.4e38

const number = new RegExp(`(${NUMBER}) *,? *`, 'y')
const flag = /([01]),? */y
const letter = /([a-z]) */iy

/** Tells whether Android can read a path's data. It follows the SVG library's `PathParser.java`. */
export function isReadablePath(data: string): boolean {
  const path = data.replace(/[\t\n\f\r]/g, ' ').replace(/^ +/, '')
  let position = 0
  const read = (token: RegExp) => {
    token.lastIndex = position
    const match = token.exec(path)
    if (match) position = token.lastIndex
    return match?.[1]
  }

  if (path && !/^m/i.test(path)) return false
  let expected: string | undefined
  while (position < path.length) {
    const command = read(letter)
    // Numbers without a letter repeat the last command, which has to be one that takes any.
    if (command) expected = commands[command.toLowerCase()]
    else if (!expected) return false
    if (expected === undefined) return false
    for (const kind of expected) {
      if (!(Math.abs(Number(read(kind === 'f' ? flag : number))) < LARGEST_FLOAT)) return false
    }
  }
  return true
}
