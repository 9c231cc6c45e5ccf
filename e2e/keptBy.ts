/*
 * Reads the record that a simulator has stored in the browser's IndexedDB, so that a test can
 * check what was kept and not only what is on screen. The name picks both the record and the type
 * of the answer, which is a promise to the compiler that nothing checks at run time.
 */
import type { Page } from 'playwright-core';
import type { WatchMemory } from 'simulator/watch/state';
import type { BackendUser } from '@/core/loggedUser';

interface Kept {
  backend: {
    /**
     * A tuple of one, so accounts[0] is typed as present without a check.
     */
    accounts: [
      {
        user: BackendUser;
        records: {
          oxygen: object;
          exercises: Record<string, { records: { sportPlan?: object } } | null>;
          settings: { document?: Record<string, string> };
          photoFaces?: { faces: Record<string, string | number>[] };
          inbox?: { notifications: { status: string }[] };
          trainingVideos?: Record<string, { seconds_watched: number; training_completed: boolean }>;
        };
      },
    ];
  };
  watch: { memories: Record<string, WatchMemory> };
}

/** What a simulator keeps in the browser. */
export const keptBy = <Name extends keyof Kept>(page: Page, simulator: Name) =>
  page.evaluate<Kept[Name], string>(
    (name) =>
      new Promise((resolve) => {
        const opening = indexedDB.open('simulator');
        opening.onsuccess = () => {
          const reading = opening.result.transaction('kept').objectStore('kept').get(name);
          reading.onsuccess = () => resolve(reading.result);
        };
      }),
    simulator,
  );
