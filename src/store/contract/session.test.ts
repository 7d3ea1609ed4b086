import {getAppConfig} from '../appConfig/actions'
import {changePassword, forgotPassword, saveBiometricKey} from '../session/actions'
import {checkCalls} from './checkCalls'

const passwords = {oldPassword: 'Zunto2026!', newPassword: 'Maple-Canoe-17!'}

checkCalls({
  getAppConfig: {
    prepare: ({world}) => Object.assign(world.config, {SERVICE_OUTAGE: {message: 'Back soon.'}}),
    run: () => getAppConfig(),
    request: 'GET /config',
    stored: ({state}) => expect(state().appConfig.data.SERVICE_OUTAGE?.message).toBe('Back soon.'),
    error: 'failure',
  },
  forgotPassword: {
    run: () => forgotPassword({email: 'claire@zunto.example'}),
    request: 'POST /users/forgot-password/email',
    sends: () => ({email: 'claire@zunto.example'}),
    stored: ({world}) => expect(world.outbox.at(-1)?.to).toBe('claire@zunto.example'),
    error: 'record',
  },
  changePassword: {
    run: () => changePassword(passwords),
    request: 'POST /users/change-password',
    sends: () => passwords,
    stored: ({member}) => expect(member('Claire').password).toBe(passwords.newPassword),
    error: 'record',
  },
  saveBiometricKey: {
    run: () => saveBiometricKey('a-key'),
    request: 'POST /users/biometric-key',
    sends: () => ({biometricKey: 'a-key', deviceId: 'test-device'}),
    stored: ({world, id}) => expect(world.biometricKeys.at(-1)?.memberId).toBe(id('Claire')),
    error: 'failure',
  },
})
