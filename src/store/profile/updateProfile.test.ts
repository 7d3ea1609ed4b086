import {files} from '@/platform/files'
import {setToken} from '../http/tokens'
import {updateProfile} from './updateProfile'

const FOREIGN = 'https://pictures.example/one-time'
const picture = new Uint8Array([1, 2, 3])
const fetchMock = jest.fn()

beforeEach(async () => {
  await setToken('secret', 'refresh')
  jest.spyOn(files, 'read').mockResolvedValue(picture as never)
  globalThis.fetch = fetchMock.mockReset()
})

const answerUpload = (status: number) =>
  fetchMock.mockImplementation(async (address: string) =>
    address === FOREIGN
      ? new Response(null, {status})
      : new Response(JSON.stringify({url: FOREIGN}), {status: 200}),
  )
const sent = () =>
  fetchMock.mock.calls.map(([address, {method, body}]) => [
    method,
    address,
    typeof body === 'string' ? JSON.parse(body) : body,
  ])

test.each([
  ['abc.jpg', 'image/jpeg'],
  ['abc.png', 'image/png'],
])(
  '%s goes to its one-time address, without the member’s token, before the profile changes',
  async (name, type) => {
    answerUpload(200)
    await updateProfile({nickName: 'Kit', profileImagePath: `file:///tmp/${name}`})
    expect(sent()).toEqual([
      ['GET', `/users/presignedurl/${name}`, undefined],
      ['PUT', FOREIGN, picture],
      ['PATCH', '/users/profile', {nickName: 'Kit', profileImgKey: `/profile-images/${name}`}],
    ])
    expect(fetchMock.mock.calls[1][1].headers).toEqual({'Content-Type': type})
  },
)

test('a picture that didn’t arrive changes no profile', async () => {
  answerUpload(403)
  await expect(updateProfile({profileImagePath: 'file:///tmp/abc.jpg'})).rejects.toThrow(
    'Error uploading profile picture to presigned url in S3',
  )
  expect(sent().map(([method]) => method)).toEqual(['GET', 'PUT'])
})

test.each([
  [{nickName: 'Kit'}, {nickName: 'Kit'}],
  [
    {nickName: 'Kit', profileImagePath: null},
    {nickName: 'Kit', profileImgKey: null},
  ],
])('%j sends %j and no picture', async (change, body) => {
  answerUpload(200)
  await updateProfile(change)
  expect(sent()).toEqual([['PATCH', '/users/profile', body]])
})
