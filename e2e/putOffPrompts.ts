import type { Page } from 'playwright-core';

/** After a sync the home screen may offer a firmware or ask for a rating at any moment: this user says "later". */
export const putOffPrompts = (page: Page) =>
  page.addLocatorHandler(page.getByRole('button', { name: /^(Atualizar|talvez) depois$/ }), (later) =>
    later.click(),
  );
