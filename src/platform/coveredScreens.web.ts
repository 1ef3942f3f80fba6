/** The navigators hide a covered screen, header or tab from screen readers alone: the Tab key would still enter it. */
export function keepFocusOffCoveredScreens() {
  new MutationObserver((changes) => {
    for (const { target } of changes) {
      if (target instanceof HTMLElement) target.inert = target.getAttribute('aria-hidden') === 'true';
    }
  }).observe(document.body, { subtree: true, attributeFilter: ['aria-hidden'] });
}
