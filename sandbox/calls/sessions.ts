import {readConfig} from '../domains/config'
import {signIn} from '../domains/sessions'
import type {OpenCalls} from './calls'

export const openSessionCalls: OpenCalls = {
  'GET /config': ({world}) => readConfig(world),
  'POST /users/login': ({world, body}) => signIn(world, body),
}
