/*
 * Runs the sandbox as a server of its own, from the command line or from other code. startSandbox
 * listens and hands back the address, the worlds and a way to stop; main adds the environment's
 * port and host and prints who can sign in.
 */
import {createServer} from 'node:http'
import type {AddressInfo} from 'node:net'
import {makeListener} from './http/listener'
import {phoneOf} from './phones'
import {PASSWORD} from './worlds/makers'
import {Worlds} from './worlds/Worlds'

interface Options {
  /** 0 takes any free port. */
  port?: number
  host?: string
}

/** Starts a sandbox and tells where it is. */
export const startSandbox = async ({port = 8080, host = 'localhost'}: Options = {}) => {
  const worlds = new Worlds()
  const server = createServer(makeListener(worlds))
  await new Promise<void>((resolve, reject) => {
    // Without this a port already in use would leave the promise pending.
    server.once('error', reject)
    server.listen(port, host, resolve)
  })
  // Port 0 becomes a real number only after listening, so it is read back from the server.
  const address = `http://localhost:${(server.address() as AddressInfo).port}`
  const stop = () =>
    new Promise<void>((resolve) => {
      server.close(() => resolve())
      // close alone waits for connections that browsers keep open.
      server.closeAllConnections()
    })
  return {address, worlds, stop}
}

const main = async () => {
  const {address, worlds} = await startSandbox({
    port: Number(process.env.PORT ?? 8080),
    host: process.env.HOST,
  })
  // An unknown phone name throws here, and the process ends with status 1.
  const place = phoneOf(worlds.find()) ? `${address}/__sandbox/phone` : address
  console.log(`Zunto is open at ${place}\nIts sandbox: ${address}/__sandbox/\n`)
  for (const {firstName, userType, email, inviteCode} of worlds.find().members) {
    const access = inviteCode ? `invited, code ${inviteCode}` : `${email}, password ${PASSWORD}`
    console.log(`  ${firstName} (${userType}): ${access}`)
  }
}

// Importing the module starts nothing.
if (require.main === module) {
  main().catch((failure) => {
    console.error(failure.message)
    process.exit(1)
  })
}
