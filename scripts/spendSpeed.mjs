import {FIRST, giveHistory, openFamily} from './homeSpeed.mjs'

/** Counts the frames that come late while the list is flung through: 100 pixels with every frame. */
const scrolling = (page) =>
  page.evaluate(
    () =>
      new Promise((done) => {
        let scroller = [...document.querySelectorAll('[dir=auto]')].find(
          (element) => element.textContent === 'Shop 0',
        )
        while (
          scroller.scrollHeight <= scroller.clientHeight ||
          getComputedStyle(scroller).overflowY !== 'auto'
        )
          scroller = scroller.parentElement
        const gaps = []
        let last = performance.now()
        const look = (now) => {
          gaps.push(now - last)
          last = now
          scroller.scrollTop += 100
          if (gaps.length < 600) requestAnimationFrame(look)
          else done({lateFrames: gaps.filter((gap) => gap > 34).length, longestFrame: Math.max(...gaps)})
        }
        requestAnimationFrame(look)
      }),
  )

/** What the page computed without a break, in the time of its own thread: a busy machine doesn't make it longer. */
const longestTaskIn = (trace) => {
  const {traceEvents} = JSON.parse(trace.toString())
  const pages = traceEvents
    .filter(({name, args}) => name === 'thread_name' && args.name === 'CrRendererMain')
    .map(({pid, tid}) => `${pid} ${tid}`)
  const tasks = traceEvents.filter(
    ({name, pid, tid}) => name.endsWith('RunTask') && pages.includes(`${pid} ${tid}`),
  )
  return Math.max(...tasks.map(({tdur = 0}) => tdur / 1000))
}

/** The rows, told apart by their texts, that a new reaction to one of them draws again. */
const redrawnRows = (page) =>
  page.evaluate(async () => {
    const {store, takeDrawn} = window.reactProbe
    const shopsIn = (element) => element.textContent.match(/Shop \d+/g) ?? []
    const {top} = document.body.getBoundingClientRect()
    const row = [...document.querySelectorAll('[dir=auto]')].find(
      (element) => /^Shop \d+$/.test(element.textContent) && element.getBoundingClientRect().top > top + 400,
    )
    const transactionId = row.textContent.replace('Shop ', 'speed-')
    const reactionId = 'reaction'
    takeDrawn()
    const reactions = {[reactionId]: {reactionId, reaction: '😎'}}
    store().dispatch({type: 'REACTIONS/SET_REACTION_SUCCESS', payload: {reactions}})
    store().dispatch({
      type: 'TRANSACTIONS/SET_TRANSACTION_REACTION_ID',
      payload: {transactionId, reactionId},
    })
    await new Promise((done) => setTimeout(done, 300))
    const rows = new Set()
    for (let element of takeDrawn()) {
      while (element && shopsIn(element).length === 0) element = element.parentElement
      // What holds several rows is the list, which has to look at its new data.
      if (element && shopsIn(element).length === 1) rows.add(shopsIn(element)[0])
    }
    return rows.size
  })

/** One run through a child's 5,000 transactions. */
export const visitSpend = async (page, address) => {
  await openFamily(page, address)
  await giveHistory(page)
  await page.getByRole('button', {name: 'Log In'}).click()
  await page.getByRole('group', {name: FIRST}).waitFor()
  await page.getByRole('tab', {name: 'Spend'}).click()
  await page.getByText('Shop 0', {exact: true}).waitFor()
  await page.waitForTimeout(1500)
  const browser = page.context().browser()
  await browser.startTracing(page, {categories: ['toplevel']})
  const frames = await scrolling(page)
  const longestTask = longestTaskIn(await browser.stopTracing())
  await page.waitForTimeout(1000)
  return {...frames, longestTask, rows: await redrawnRows(page)}
}
