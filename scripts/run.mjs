import { spawn, spawnSync } from 'node:child_process'
import { delimiter } from 'node:path'
import { fileURLToPath } from 'node:url'

// This way the commands of packages are found without npx, which would not pass signals on to them.
const commands = fileURLToPath(new URL('../node_modules/.bin', import.meta.url))
process.env.PATH = commands + delimiter + process.env.PATH
// The bundler's telemetry keeps an id in the home folder, and a build would fail if that cannot be written.
process.env.EXPO_NO_TELEMETRY = '1'

/** On Windows only a shell can run npm and the commands of packages. */
const shell = process.platform === 'win32'

const signals = ['SIGINT', 'SIGTERM', 'SIGHUP']
const running = new Set()
let received
/** How long commands may take to end after a signal, in milliseconds. The bundler hears none for up to two minutes. */
let timeToEnd = 2000

/** Ends all commands by force, with the processes that they have started. */
function kill() {
  const family = [...running].map(({ pid }) => pid)
  if (shell) return family.forEach((pid) => spawnSync('taskkill', ['/pid', `${pid}`, '/t', '/f']))
  const { stdout } = spawnSync('ps', ['-A', '-o', 'ppid,pid'], { encoding: 'utf8' })
  const processes = (stdout ?? '').split('\n').map((line) => line.trim().split(/\s+/).map(Number))
  // The list grows while it is gone through.
  for (const parent of family) family.push(...processes.flatMap(([of, id]) => (of === parent ? [id] : [])))
  for (const id of family) {
    try {
      process.kill(id, 'SIGKILL')
    } catch {
      // It has ended meanwhile.
    }
  }
}

function passOn(signal) {
  received = signal
  // All get a Ctrl-C, because Playwright leaves its server behind after other signals. On Windows a terminal's Ctrl-C
  // reaches them anyway, and this would end only their shells.
  if (!shell) running.forEach((child) => child.kill('SIGINT'))
  setTimeout(() => {
    kill()
    // The system takes another second to clear up after the bundler. Nobody needs to wait for that.
    signals.forEach((one) => process.off(one, passOn))
    process.kill(process.pid, signal)
  }, timeToEnd)
}

/**
 * Starts a command and returns its process and how it ended: with a code or by a signal. A signal to this process ends
 * all of its commands, and then this process.
 */
function start(command, args, options) {
  if (!running.size) signals.forEach((signal) => process.on(signal, passOn))
  const child = spawn(command, args, options)
  running.add(child)
  const ended = new Promise((resolve, reject) => {
    child.on('error', reject)
    child.on('close', (code, signal) => {
      running.delete(child)
      if (!running.size) signals.forEach((signal) => process.off(signal, passOn))
      if (!received) resolve(code ?? signal)
      else if (!running.size) process.kill(process.pid, received)
    })
  })
  return { child, ended }
}

/** Runs a package's command and returns its output. When the command fails, the error carries that output. */
export async function run(command, args, env = {}) {
  const { child, ended } = start(command, args, {
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
    shell,
  })
  let output = ''
  child.stdout.on('data', (text) => (output += text))
  child.stderr.on('data', (text) => (output += text))
  const end = await ended
  if (end !== 0) throw new Error(`${output}\n${command} ended with ${end}`)
  return output
}

/** Runs a script in this terminal with the given Node, and then ends this process as the script ended. */
export async function continueWith(node, args) {
  // The script may have commands of its own, and needs time to end them first.
  timeToEnd += 1000
  const end = await start(node, args, { stdio: 'inherit' }).ended
  process.exit(typeof end === 'number' ? end : 1)
}

/** Runs npm, which shows its progress and its errors in this terminal, and tells whether it succeeded. */
export const npm = (args) =>
  start('npm', args, { stdio: ['inherit', 'ignore', 'inherit'], shell }).ended.then(
    (end) => end === 0,
    () => false,
  )
