// npm start: installs what is missing, builds the application and serves it with its sandbox. A phone's name after it
// (sandbox/phones.ts) shows what that phone draws.
import {spawn} from 'node:child_process'
import {join} from 'node:path'
import {installPackages, root} from './install.mjs'
import {buildForBrowser} from './web-build.mjs'

const [phone] = process.argv.slice(2)

installPackages()
buildForBrowser()

const sandbox = spawn(process.execPath, [join(root, 'node_modules/tsx/dist/cli.mjs'), 'sandbox/server.ts'], {
  cwd: root,
  stdio: 'inherit',
  env: phone ? {...process.env, PHONE: phone} : process.env,
})
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => sandbox.kill(signal))
sandbox.on('exit', (code) => process.exit(code ?? 0))
