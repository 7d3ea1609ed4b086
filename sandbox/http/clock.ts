/** Makes the page's clock differ from the machine's as much as its world's does. */
export const clockScript = (offset: number) =>
  offset === 0
    ? ''
    : `<script>
Date = new Proxy(Date, {
  construct: (RealDate, values, target) =>
    Reflect.construct(RealDate, values.length ? values : [RealDate.now() + ${offset}], target),
  apply: (RealDate) => new RealDate(RealDate.now() + ${offset}).toString(),
  get: (RealDate, name) => (name === 'now' ? () => RealDate.now() + ${offset} : Reflect.get(RealDate, name)),
})
</script>`
