import type { Page } from 'playwright-core';

/** After a sync the home screen may offer a firmware or ask for a rating at any moment: this user says "later". */
export const putOffPrompts = (page: Page) =>
  // One may still slide away as the next comes: that takes the browser's time, not the app's.
  page.addLocatorHandler(page.getByRole('button', { name: /^(Atualizar|talvez) depois$/ }).last(), (later) =>
    later.click(),
  );
