/**
 * Checks that settings written into a page as JSON reach Config, and that defaults fill the gaps.
 * Config reads the page while its module is evaluated, so the page must be in place before the
 * module cache is dropped and Config required again.
 */
const loadConfig = (page: string) => {
  document.body.innerHTML = page
  jest.resetModules()
  return require('./Config').Config
}

test('the page brings the settings, over the defaults', () => {
  const page = (settings: object) =>
    `<script id="settings" type="application/json">${JSON.stringify(settings)}</script>`
  // Any text but an empty one turns the preview on, even "false".
  expect(loadConfig(page({ORIGIN: 'https://api.zunto.example', IS_WEB: 'false'}))).toMatchObject({
    ORIGIN: 'https://api.zunto.example',
    isLessonPreview: true,
    MINIMUM_APP_VERSION: '5.0.0',
  })
  expect(loadConfig(page({MINIMUM_APP_VERSION: '6.0.0'})).MINIMUM_APP_VERSION).toBe('6.0.0')
})

test.each(['', '<script id="settings" type="application/json">{oops</script>'])(
  'a page without readable settings leaves the defaults (%p)',
  (page) => {
    expect(loadConfig(page)).toMatchObject({MINIMUM_APP_VERSION: '5.0.0'})
    expect(loadConfig(page).ORIGIN).toBeUndefined()
  },
)
