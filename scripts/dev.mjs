// npm run dev: rebuilds on save. The sandbox behind it, with its accounts and all that was sent, answers this machine
// only, unless HOST says otherwise.
import {spawn} from 'node:child_process'
import {join} from 'node:path'
import {root} from './install.mjs'

const {HOST = 'localhost'} = process.env
const reach = ['localhost', '127.0.0.1', '::1'].includes(HOST) ? '--localhost' : '--lan'
const expo = join(root, 'node_modules/expo/bin/cli')

const server = spawn(process.execPath, [expo, 'start', '--web', reach, ...process.argv.slice(2)], {
  cwd: root,
  stdio: 'inherit',
})
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal))
server.on('exit', (code) => process.exit(code ?? 0))
