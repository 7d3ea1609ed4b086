// What the test's page lacks of a browser's.
window.matchMedia ??= () => ({matches: false, addEventListener: () => {}, removeEventListener: () => {}})
