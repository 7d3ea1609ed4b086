// What the test's page lacks of a browser's. A few tests of the browser's forms run without a page.
if (typeof window !== 'undefined') {
  window.matchMedia ??= () => ({matches: false, addEventListener: () => {}, removeEventListener: () => {}})
  Element.prototype.scrollIntoView ??= () => {}
  HTMLDialogElement.prototype.showModal ??= function () {
    this.open = true
  }
  HTMLDialogElement.prototype.close ??= function () {
    this.open = false
  }
}
