/**
 * Whether some flow is sliding to another page. A header stands outside the flow and still shows the page that is
 * being left; a press on it during the slide would act on that page, and on the first one leave the whole flow.
 */
let moving = 0

export const isPageMoving = () => moving > 0

export const beginPageMove = () => {
  moving += 1
  let ended = false
  return () => {
    if (!ended) moving -= 1
    ended = true
  }
}
