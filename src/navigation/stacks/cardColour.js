const OPAQUE = /^(#([\da-f]{3}){1,2}|rgb\([\d\s,.]+\)|white|black)$/i

/**
 * Stands in for the colour library of the navigation packages. Each card asks whether its background is see-through,
 * and the library takes longer to load than the first screen to be drawn; it still answers everything else.
 */
module.exports = (colour) =>
  new Proxy(
    {},
    {
      get(_, method) {
        if (method === 'alpha' && OPAQUE.test(colour)) return () => 1
        const whole = require('color')(colour)
        return typeof whole[method] === 'function' ? whole[method].bind(whole) : whole[method]
      },
    },
  )
